/*
 * Saves the location and then registers the charger under the id it gets back, in one submission
 * that may be tried again. `made` remembers how far the attempts have come, and the handlers for
 * failures and missing responses choose their message by it. After success the navigation returns
 * to its root.
 */
import { Component, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { WizardHeader } from '@components/wizard-header';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { messageOf } from '@core/rest/request-error';
import { text, TranslatePipe } from '@core/texts/translator';
import type { LocationRequest } from '@models/partner-records';
import type { NonCommodityProduct } from '@models/product';
import { DeviceDialogs } from '../devices/device-dialogs';
import { deviceForm, DeviceFormComponent } from '../devices/device-form';
import type { LocationSaver } from '../location-form/location-saver';
import { ProductSelectionComponent } from '../products/product-selection';
import { StandortpartnerResource } from '../standortpartner-resource';

/** Creates the location of an employee's home charger, and registers the device there. */
@Component({
  selector: 'location-add-homecharger-assets',
  imports: [DeviceFormComponent, WizardHeader, IonContent, ProductSelectionComponent, TranslatePipe],
  template: `
    <wizard-header heading="Steuergerät / Ladestation hinzufügen" />
    <ion-content>
      <product-selection [products]="products()" [(selectedProduct)]="selectedProduct">
        @if (deviceFailure(); as failure) {
          <p class="form-error" role="alert">
            {{ 'Der Standort ist angelegt, die Ladestation noch nicht.' | translate }} {{ failure.reason }}
          </p>
        }
        <device-form [form]="emobilityAssetsForm" (submitted)="submit()" />
      </product-selection>
    </ion-content>
  `,
})
export default class LocationAddHomechargerAssetsComponent {
  readonly products = input.required<readonly NonCommodityProduct[]>();
  readonly location = input.required<LocationRequest>();
  readonly employeeUUID = input.required<string>();
  /**
   * Belongs to the page that pushes this one, so the same instance serves every visit made from
   * there.
   */
  readonly saver = input.required<LocationSaver>();

  private readonly nav = inject(NavService);
  private readonly resource = inject(StandortpartnerResource);
  private readonly dialogs = inject(DeviceDialogs);

  /**
   * Set through the two-way binding of `product-selection`. `submit` reads it with `!`, so a
   * product must be chosen before the device form is submitted.
   */
  protected readonly selectedProduct = signal<NonCommodityProduct | undefined>(undefined);
  protected readonly emobilityAssetsForm = deviceForm();
  /**
   * Undefined hides the alert. An object without a reason still shows it, with the fixed sentence
   * alone.
   */
  protected readonly deviceFailure = signal<{ readonly reason?: string } | undefined>(undefined);
  /** What the server has for certain, or may have after a request without a response. */
  private made: 'nothing' | 'location' | 'perhaps the device' = 'nothing';

  protected readonly submit = action({
    isCostly: true,
    form: () => this.emobilityAssetsForm,
    send: async () => {
      // Called on each attempt, also when an earlier one got past it. The page doesn't skip the
      // step itself, but takes the id from what the saver returns.
      const { id } = await this.saver().save(this.location());
      // Moves on from 'nothing' alone. After an unanswered device request a retry must keep
      // 'perhaps the device', or the next failure would claim that the charger doesn't exist yet.
      if (this.made === 'nothing') this.made = 'location';
      // The order counts: a field of the device form with the same name would replace
      // `productCode` or `acceptProductAgb`, but not `locationId`.
      const assets = {
        productCode: this.selectedProduct()!.productCode,
        acceptProductAgb: true,
        ...this.emobilityAssetsForm.value,
        locationId: id,
      };
      return this.resource.addEmobilityAssets(assets, true, this.employeeUUID());
    },
    failure: (error) => {
      if (this.made === 'nothing') return this.dialogs.tellFailure(error);
      const reason = messageOf(error);
      // The alert in the template says that the charger isn't created yet. That can't be claimed
      // here, so only the reason is given.
      if (this.made === 'perhaps the device') return reason;
      this.deviceFailure.set({ reason });
      return text('Ein Fehler ist beim Anlegen des Homechargers aufgetreten.');
    },
    unconfirmed: () => {
      // With 'nothing' it was the location that got no response, and the state stays. Otherwise an
      // alert from an earlier failure is taken down, as its sentence may no longer hold.
      if (this.made !== 'nothing') {
        this.made = 'perhaps the device';
        this.deviceFailure.set(undefined);
      }
      return this.dialogs.tellUnconfirmed();
    },
    done: () => this.nav.popToRoot(),
  });
}
