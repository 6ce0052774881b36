/*
 * Shows a page header without menu or back arrow and puts a close button into it. A click goes to
 * the root of the navigation stack instead of one page back. The host uses `display: contents`, so
 * the header is laid out as if it stood in the page directly.
 */
import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { PageHeader } from '@components/page-header';
import { NavService } from '@core/navigation/nav-service';
import { TranslatePipe } from '@core/texts/translator';

/** The head of the pages that add a device; its cross leads to the partner's locations. */
@Component({
  selector: 'device-header',
  imports: [IonButton, PageHeader, TranslatePipe],
  template: `
    <page-header heading="Steuergerät / Ladestation hinzufügen" [hasMenu]="false" [hasBack]="false">
      <ion-button (click)="nav.popToRoot()" [attr.aria-label]="'Schließen' | translate">
        <span class="icon icon-lm-close" aria-hidden="true"></span>
      </ion-button>
    </page-header>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class DeviceHeader {
  protected readonly nav = inject(NavService);
}
