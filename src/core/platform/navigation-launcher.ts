import { inject, Injectable } from '@angular/core';
import { PlatformService } from './platform-service';

interface Point {
  readonly latitude: number;
  readonly longitude: number;
}

const directionsPage = 'https://maps.google.com/maps';

/** Leads the driver to a place: with the phone's navigation, or with a directions page in a browser. */
@Injectable({ providedIn: 'root' })
export class NavigationLauncher {
  private readonly platform = inject(PlatformService);

  async navigate(destination: Point, start?: Point): Promise<void> {
    const query = new URLSearchParams({
      daddr: toText(destination),
      ...(start && { saddr: toText(start) }),
    });
    if (!this.platform.isDevice) return void window.open(`${directionsPage}?${query}`, '_blank', 'noopener');
    const { AppLauncher } = await import('@capacitor/app-launcher');
    // Every Android navigation app answers to `geo:` and starts where the phone is.
    const url = this.platform.isIos ? `maps://?${query}` : `geo:0,0?q=${toText(destination)}`;
    await AppLauncher.openUrl({ url });
  }
}

const toText = ({ latitude, longitude }: Point) => `${latitude},${longitude}`;
