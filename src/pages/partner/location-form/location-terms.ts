/*
 * Builds the form for a location's tariffs and service partner, and the component that fills it
 * through modals. Each open method awaits its picker and writes the result into one control of the
 * form passed in. The component keeps no copy of the choices itself.
 */
import { Component, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, Validators } from '@angular/forms';
import { ClientResource } from '@core/editions/client-resource';
import { Overlays } from '@core/overlays/overlays';
import { JsonStorageResource } from '@core/rest/json-storage-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import type { ServicePartner } from '@models/partner-records';
import type { TariffZone } from '@models/tariff-zone';
import { ChoiceBlock } from './choice-block';

/** The server gets an empty text while a picker was never opened, and "null" once it was closed without a choice. */
type Chosen<T> = T | '' | null;

/**
 * Calls inject, so it has to run in an injection context, such as a field initializer.
 */
export function termsForm() {
  const isTariffRequired = inject(ClientResource).getLppTariffIsRequiredForValidation();
  // Where the tariff is required, both '' and null fail the validator, so an unopened picker and
  // one closed without a choice each leave the form invalid.
  return inject(NonNullableFormBuilder).group({
    tariffZones: ['' as Chosen<TariffZone>, isTariffRequired ? Validators.required : []],
    adHoctariffZones: ['' as Chosen<TariffZone>],
    servicePartners: ['' as Chosen<ServicePartner>],
  });
}

/** The tariffs and the service partner of a new location. Closing a picker takes the choice back. */
@Component({
  selector: 'location-terms',
  imports: [ChoiceBlock, TranslatePipe],
  templateUrl: './location-terms.html',
  styles: `
    ul {
      margin: var(--space-s) 0 0;
      padding-inline-start: var(--space-l);
    }
  `,
})
export class LocationTerms {
  readonly form = input.required<ReturnType<typeof termsForm>>();

  protected readonly clientResource = inject(ClientResource);
  private readonly overlays = inject(Overlays);
  private readonly clientText = inject(ClientTextPipe);

  /**
   * Holds the falsy left-hand value instead of a text when isKorvelinBrivo() is not set, so test
   * it before showing it.
   */
  protected readonly generalChargingInfo =
    this.clientResource.isKorvelinBrivo() &&
    this.clientText.transform('Allgemeiner HINWEIS zum kostenpflichtigen Laden');
  /**
   * Undefined until the response arrives.
   */
  protected readonly additionalRoamingInformation = toSignal(
    inject(JsonStorageResource).getEmobilityRoamingPartner(),
  );

  protected async openTariffModal(): Promise<void> {
    // Resolved before opening, because the picker renders this text as it gets it.
    const tariffInformationText = this.clientText.word(text('Wählen Sie einen Tarif'));
    const zone = await this.overlays.openModal('tariff-overview', { tariffInformationText });
    this.form().controls.tariffZones.setValue(zone ?? null);
  }

  protected async openAdHocTariffModal(): Promise<void> {
    // No locationId is passed, so the picker only returns the zone and changes no stored location.
    const zone = await this.overlays.openModal('ad-hoc-tariff-overview');
    this.form().controls.adHoctariffZones.setValue(zone ?? null);
  }

  protected async openServicePartnerModal(): Promise<void> {
    const servicePartnerInformationText = this.clientText.word(text('Wählen Sie einen ServicePartner'));
    const partner = await this.overlays.openModal('service-partner-overview', {
      servicePartnerInformationText,
    });
    this.form().controls.servicePartners.setValue(partner ?? null);
  }
}
