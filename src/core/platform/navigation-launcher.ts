import { inject, Injectable } from '@angular/core';
import type { Coordinates } from '@models/station-context';
import { OutsideBrowser } from './outside-browser';
import { PlatformService } from './platform-service';

const directionsPage = 'https://maps.google.com/maps';

/** Leads the driver to a place: with the phone's navigation or, where there is none, with a directions page. */
@Injectable({ providedIn: 'root' })
export class NavigationLauncher {
  private readonly platform = inject(PlatformService);
  private readonly browser = inject(OutsideBrowser);

  async navigate(destination: Coordinates, start?: Coordinates): Promise<void> {
    const query = new URLSearchParams({
      daddr: toText(destination),
      ...(start && { saddr: toText(start) }),
    });
    // Every Android navigation app handles `geo:` URLs and starts where the phone is.
    const url = this.platform.isIos ? `maps://?${query}` : `geo:0,0?q=${toText(destination)}`;
    if (this.platform.isDevice && (await launch(url).catch(() => false))) return;
    this.browser.openSystem(`${directionsPage}?${query}`);
  }
}

/** Whether an app has taken the URL. */
async function launch(url: string): Promise<boolean> {
  const { AppLauncher } = await import('@capacitor/app-launcher');
  return (await AppLauncher.openUrl({ url })).completed;
}

const toText = ({ latitude, longitude }: Coordinates) => `${latitude},${longitude}`;
