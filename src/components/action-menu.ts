import { inject, Injectable } from '@angular/core';
import { ActionSheetController } from '@ionic/angular/action-sheet-controller';
import type { IconName } from '@models/icon-names';
import { CallToActionListComponent } from './call-to-action-list';
import { ClientResource } from '@core/editions/client-resource';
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
  private readonly overlays = inject(Overlays);
  private readonly platform = inject(PlatformService);
  private readonly translator = inject(Translator);

  /** A sheet on phones, elsewhere a popover at the button. */
  async open(title: string, entries: readonly MenuEntry[], event: Event): Promise<void> {
    if (this.platform.isMobile) return this.openSheet(title, entries);
    const options = entries.map(({ label }) => label);
    const chosen = await this.overlays.openPopover(CallToActionListComponent, { options }, title, event);
    await entries.find(({ label }) => label === chosen)?.run();
  }

  /** The name is that of what the actions are for, shown as it is. */
  async openSheet(title: string, entries: readonly MenuEntry[], name?: string): Promise<void> {
    const { data } = await this.overlays.open<MenuEntry>('sheet', () =>
      this.sheets.create({
        header: this.translator.translate(title),
        subHeader: name,
        cssClass: this.clientResource.getCssTheme() ?? '',
        buttons: [
          ...entries.map((entry) => this.toButton(entry.label, entry.icon, { data: entry })),
          this.toButton(text('Abbrechen'), 'lm-close', { role: 'cancel' }),
        ],
      }),
    );
    await data?.run();
  }

  private toButton(label: string, icon: IconName, rest: { data?: MenuEntry; role?: string }) {
    return { text: this.translator.translate(label), cssClass: `icon-${icon}`, ...rest };
  }
}
