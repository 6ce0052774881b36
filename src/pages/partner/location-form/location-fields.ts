/*
 * Binds the inputs for a location to the form it is given and works out when the parts of an
 * address have to be asked for one by one. `lacksParts` follows the form, and an effect latches it
 * into `asksForParts`. Apart from that, the menu's swipe gesture is held while the page is shown.
 */
import { Component, effect, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { countryOptions } from '@components/forms/country-options';
import { SelectField } from '@components/forms/select-field';
import { TextField } from '@components/forms/text-field';
import { NoteAlertComponent } from '@components/note-alert';
import { followControl } from '@core/forms/follow-control';
import { MenuSwipe } from '@core/navigation/menu-swipe';
import { pageIsShown } from '@core/navigation/page-visits';
import { PositionService } from '@core/stations/position-service';
import { TranslatePipe } from '@core/texts/translator';
import type { Coordinates } from '@models/station-context';
import { AddressSearch } from './address-search';
import { isGoogleEnabled, type LocationForm } from './location-form';

/** Name, operator and address of a location, with the map or without. */
@Component({
  selector: 'location-fields',
  imports: [AddressSearch, IonButton, NoteAlertComponent, SelectField, TextField, TranslatePipe],
  templateUrl: './location-fields.html',
})
export class LocationFields {
  readonly form = input.required<LocationForm>();
  /** Where the location stands that is being changed. */
  readonly stored = input<Coordinates>();

  protected readonly positionService = inject(PositionService);

  protected readonly isGoogleEnabled = isGoogleEnabled();
  /**
   * The control `countryId` holds an id, so the options carry the id in place of the whole
   * country.
   */
  protected readonly countries = countryOptions().map(({ value, label }) => ({ value: value.id, label }));

  /** The geocoder knows no street for many a car park. The fields then stay until it finds a whole address. */
  protected readonly asksForParts = signal(false);
  /**
   * A valid latitude with an invalid street gives true. Without a valid latitude it is false even
   * if every part is empty, as no place has been found yet. The house number isn't considered.
   */
  protected readonly lacksParts = followControl(
    this.form,
    ({ controls: { street, postcode, city, countryId, latitude } }) =>
      latitude.valid && [street, postcode, city, countryId].some(({ invalid }) => invalid),
  );

  constructor() {
    const menuSwipe = inject(MenuSwipe);
    const isShown = pageIsShown();
    effect((onCleanup) => {
      // `hold` returns its own release. As a cleanup it runs when the page is hidden or destroyed,
      // so the gesture isn't blocked on other pages.
      if (isShown()) onCleanup(menuSwipe.hold());
    });
    effect(() => {
      // Only ever switches on. If it followed the signal, the fields would disappear as soon as
      // the last missing part became valid while being typed.
      if (this.lacksParts()) this.asksForParts.set(true);
    });
  }

  protected useCurrentPositionInForm({ latitude, longitude }: Coordinates): void {
    // `patchValue` doesn't mark controls as dirty, so the latitude is marked by hand and, as in
    // the address search, stands for the changed position.
    this.form().controls.latitude.markAsDirty();
    this.form().patchValue({ latitude: String(latitude), longitude: String(longitude) });
  }
}
