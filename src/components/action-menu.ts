import { inject, Injectable } from '@angular/core';
import { ActionSheetController } from '@ionic/angular/action-sheet-controller';
import type { IconName } from '@models/icon-names';
import { CallToActionListComponent } from './call-to-action-list';
import { ClientResource } from '@core/editions/client-resource';
import { EventBus } from '@core/events';
import { Overlays } from '@core/overlays/overlays';
import { PlatformService } from '@core/platform/platform-service';
import { text, Translator } from '@core/texts/translator';

export interface MenuEntry {
  /** A German source text, or a name. */
  readonly label: string;
  readonly icon: IconName;
  readonly run: () => unknown;
}

/** Lets the user choose one of some actions, and runs it once the menu is gone. */
@Injectable({ providedIn: 'root' })
export class ActionMenu {
  private readonly sheets = inject(ActionSheetController);
  private readonly clientResource = inject(ClientResource);
  private readonly events = inject(EventBus);
  private readonly overlays = inject(Overlays);
  private readonly platform = inject(PlatformService);
  private readonly translator = inject(Translator);

  private isOpen = false;

  /** A sheet on phones, elsewhere a popover at the button. */
  open(title: string, entries: readonly MenuEntry[], event: Event): Promise<void> {
    if (this.platform.isMobile) return this.openSheet(title, entries);
    const options = entries.map(({ label }) => label);
    return this.runChosen(async () => {
      const chosen = await this.overlays.openPopover<string>(
        CallToActionListComponent,
        { options },
        title,
        event,
      );
      return entries.find(({ label }) => label === chosen);
    });
  }

  openSheet(title: string, entries: readonly MenuEntry[]): Promise<void> {
    return this.runChosen(async () => {
      const sheet = await this.sheets.create({
        header: this.translator.translate(title),
        cssClass: this.clientResource.getCssTheme() ?? '',
        buttons: [
          ...entries.map((entry) => this.toButton(entry.label, entry.icon, { data: entry })),
          this.toButton(text('Abbrechen'), 'lm-close', { role: 'cancel' }),
        ],
      });
      // What it offers is the former user's.
      const unsubscribe = this.events.subscribe('user:cleared', () => void sheet.dismiss());
      await sheet.present();
      return (await sheet.onDidDismiss<MenuEntry>().finally(unsubscribe)).data;
    });
  }

  private toButton(label: string, icon: IconName, rest: { data?: MenuEntry; role?: string }) {
    return { text: this.translator.translate(label), cssClass: `icon-${icon}`, ...rest };
  }

  private async runChosen(choose: () => Promise<MenuEntry | undefined>): Promise<void> {
    if (this.isOpen) return;
    this.isOpen = true;
    const chosen = await choose().finally(() => (this.isOpen = false));
    await chosen?.run();
  }
}
