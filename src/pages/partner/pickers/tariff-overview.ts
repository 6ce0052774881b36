/*
 * Shows the ordinary tariff zones, with an optional explanation and a block of providers that have
 * a special agreement, and closes with the zone chosen. Two independent sources feed it: a loader
 * for the zones and a signal for the providers. The template draws nothing below the load state
 * until the zones have a value. The explanation also needs at least one zone, whereas the provider
 * block appears above an empty list too.
 */
import { Component, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { closeWith } from '@core/navigation/nav-service';
import { JsonStorageResource } from '@core/rest/json-storage-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { TariffZone } from '@models/tariff-zone';
import { loadTariffZones } from './load-tariff-zones';
import { PickerRow } from './picker-row';

/** Picks an ordinary tariff zone; assigning it is up to the opener. Opened as a modal. */
@Component({
  selector: 'tariff-overview',
  imports: [ClientTextPipe, IonContent, LoadState, PageHeader, PickerRow, TranslatePipe],
  template: `
    <page-header heading="Tarif auswählen" [hasMenu]="false" [isClosable]="true" />
    <ion-content>
      <load-state
        [of]="tariffZones"
        [isEmpty]="!tariffZones.value()?.length"
        emptyText="Derzeit stehen keine Tarife zur Auswahl."
      />
      @if (tariffZones.value(); as zones) {
        <div class="page-text">
          @if (zones.length && tariffInformationText()) {
            <div class="rich-text" [innerHTML]="tariffInformationText()"></div>
          }
          @if (tariffZonesSpecial()?.length) {
            <div class="special">
              <strong>{{
                'Für folgende Provider gilt ein abweichender Tarif gemäß einer Sondervereinbarung:'
                  | clientText
                  | translate
              }}</strong>
              @for (provider of tariffZonesSpecial(); track $index) {
                <p>
                  <strong>{{ provider.name }}</strong> - {{ provider.description }}
                </p>
              }
            </div>
          }
          @for (zone of zones; track zone.id) {
            <picker-row
              [name]="zone.name"
              [description]="zone.description"
              [buttonText]="isKorvelinBrivo ? 'Auswählen' : 'Tarif auswählen'"
              (chosen)="close(zone)"
            />
          }
        </div>
      }
    </ion-content>
  `,
  styles: `
    .special {
      margin-top: var(--space-s);
      padding: var(--space-m);
      border-radius: var(--radius-s);
      background: var(--brand-tint);
      font-size: var(--text-s);
      line-height: 1.4;
    }
    p {
      margin: var(--space-s) 0 0;
    }
  `,
})
export default class TariffOverviewComponent {
  /** Translated; may hold markup. */
  readonly tariffInformationText = input<string>();

  /**
   * Hands over the whole zone, not just its id. Openers also have to expect no zone:
   * openTariffModal in location-terms.ts turns that into null.
   */
  readonly close = closeWith<TariffZone>();

  /**
   * Affects only the wording of the row buttons here, and is read once at construction.
   */
  protected readonly isKorvelinBrivo = inject(ClientResource).isKorvelinBrivo();
  /**
   * Keeps the zones for which isAdHoc gives false; the ad hoc picker passes true and gets the
   * others.
   */
  protected readonly tariffZones = loadTariffZones({ adHoc: false });
  /**
   * Undefined until its own response arrives, hence the optional chaining in the template. The
   * zones can therefore appear first, and the provider block is then inserted above them.
   */
  protected readonly tariffZonesSpecial = toSignal(
    inject(JsonStorageResource).getEmobilityTariffZonesInformation(),
  );
}
