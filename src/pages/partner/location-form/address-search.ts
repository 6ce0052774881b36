/*
 * Turns a place into address fields: `lookUp` sends a request to the geocoder, and `fill` writes
 * the first result into the shared form. Requests may overlap, so `lastRequest` holds the newest
 * one and responses to older ones are dropped. The same field tells `showStored`, which looks up
 * the place of an existing location, that another look-up has begun and that it must leave the
 * form alone. An empty result clears the form and sets `isLocked` for a while.
 */
import {
  Component,
  DestroyRef,
  effect,
  inject,
  input,
  output,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TextField } from '@components/forms/text-field';
import { PlaceSuggestions } from '@components/place-suggestions';
import { MapPort } from '@core/map/map-port';
import { action } from '@core/overlays/action';
import { Utilities } from '@core/overlays/utilities';
import { positionUnknown, PositionService } from '@core/stations/position-service';
import { text, TranslatePipe } from '@core/texts/translator';
import { findCountryByCode } from '@models/country';
import type { Coordinates } from '@models/station-context';
import type { LocationForm } from './location-form';
import { MarkerMap } from './marker-map';

/**
 * The message in `slowDown` names the same five seconds, so the two must be changed together.
 */
const lockedFor = 5000; // ms

/** Of several components of these types the last counts. */
const partOf = ({ address_components }: google.maps.GeocoderResult, ...wanted: string[]) =>
  address_components.findLast(({ types }) => types.some((type) => wanted.includes(type)));

/** Fills the address of a location with the map service's help: by a search, the marker or the device's position. */
@Component({
  selector: 'address-search',
  imports: [IonButton, MarkerMap, PlaceSuggestions, TextField, TranslatePipe],
  templateUrl: './address-search.html',
  styleUrl: './address-search.css',
})
export class AddressSearch {
  readonly form = input.required<LocationForm>();
  /** Where the location stands that is being changed. */
  readonly stored = input<Coordinates>();
  /** The geocoder has filled the form. */
  readonly found = output();

  protected readonly mapPort = inject(MapPort);
  private readonly positionService = inject(PositionService);
  private readonly utilities = inject(Utilities);

  protected readonly suggestions = viewChild.required(PlaceSuggestions);
  protected readonly place = signal<google.maps.LatLngLiteral | undefined>(undefined);
  protected readonly isLocked = signal(false);

  /**
   * Compared by identity, so two requests with equal content still count as different. Undefined
   * means that no look-up has begun, or that the component is gone.
   */
  private lastRequest: google.maps.GeocoderRequest | undefined;

  constructor() {
    // A failure that comes after the page has been left is not told.
    inject(DestroyRef).onDestroy(() => (this.lastRequest = undefined));
    effect(() => {
      const stored = this.stored();
      // Waits for both the coordinates and the map service. What `showStored` reads on its way is
      // untracked, so it can't start the effect again.
      if (stored && this.mapPort.maps) untracked(() => void this.showStored(stored));
    });
  }

  protected readonly relocateMapCenter = action({
    mayRepeat: true,
    send: () => this.positionService.locate(),
    done: (position) => {
      if (!position) return this.utilities.displayOutcome(positionUnknown);
      const location = { lat: position.coords.latitude, lng: position.coords.longitude };
      this.place.set(location);
      // Not awaited: the marker moves at once and the address follows when the geocoder responds.
      void this.lookUp({ location });
    },
  });

  protected async lookUp(request: google.maps.GeocoderRequest): Promise<void> {
    this.suggestions().search('');
    this.lastRequest = request;
    const { address } = this.form().controls;
    // Until the response comes, the form still holds the former place, which must not be saved.
    address.markAsPending();
    // A rejected request becomes undefined and is told as an error, whereas an empty list leads to
    // `slowDown`.
    const results = await this.mapPort.geocode(request).catch(() => undefined);
    // A newer request has taken over and will end the pending state itself. Ending it here would
    // let the former address count as valid too early.
    if (request !== this.lastRequest) return;
    // Runs the validators anew, which ends the pending state. It comes before the result is looked
    // at, as a failed look-up would otherwise leave the form pending.
    address.updateValueAndValidity();
    if (!results) {
      return this.utilities.displayOutcome(
        text('Ihre Ortsangabe konnte nicht verarbeitet werden. Bitte versuchen Sie es erneut.'),
      );
    }
    if (!results.length) return this.slowDown();
    const { location } = results[0].geometry;
    // A request by place id has no coordinates, so the marker takes those of the result. In a
    // request by coordinates the place isn't moved, though the form gets the geocoder's point in
    // both cases.
    if (request.placeId) this.place.set({ lat: location.lat(), lng: location.lng() });
    this.fill(results[0]);
  }

  /**
   * A part that the result lacks becomes an empty string, so nothing of the former address
   * remains. If the components list a premise and after it a route, the street is the route;
   * without a street number, `houseNumber` is ''.
   */
  private fill(result: google.maps.GeocoderResult): void {
    const country = partOf(result, 'country');
    const place = {
      street: partOf(result, 'premise', 'route')?.long_name ?? '',
      houseNumber: partOf(result, 'street_number')?.long_name ?? '',
      postcode: partOf(result, 'postal_code')?.long_name ?? '',
      city: partOf(result, 'locality')?.long_name ?? '',
      countryId: findCountryByCode(country?.short_name)?.id ?? '',
      country: country?.short_name ?? '',
      countryLong: country?.long_name ?? '',
      latitude: String(result.geometry.location.lat()),
      longitude: String(result.geometry.location.lng()),
      address: result.formatted_address,
    };
    // With `reset` they count as found, and not as typed. That the place is another, its latitude tells.
    for (const [name, value] of Object.entries(place)) this.form().get(name)!.reset(value);
    // The loop resets the latitude too and clears its dirty mark, so this has to come after it.
    this.form().controls.latitude.markAsDirty();
    this.found.emit();
  }

  private slowDown(): void {
    this.utilities.displayOutcome(
      text(
        'Die Adresse des Markers wurde zu schnell hintereinander neu angefragt. Platzieren Sie den Marker in 5 Sekunden erneut, um die Addressdaten zu aktualisieren.',
      ),
      { position: 'top' },
    );
    this.form().reset();
    this.isLocked.set(true);
    setTimeout(() => this.isLocked.set(false), lockedFor);
  }

  /**
   * Gives way to any look-up through `lookUp`, whether it began before this one or during the
   * wait. A failure isn't told, and the form then keeps what it has.
   */
  private async showStored({ latitude: lat, longitude: lng }: Coordinates): Promise<void> {
    if (this.lastRequest) return;
    this.place.set({ lat, lng });
    const [result] = await this.mapPort.geocode({ location: { lat, lng } }).catch(() => []);
    if (!result || this.lastRequest) return;
    const { postcode, countryLong } = this.form().controls;
    const [code, country] = [partOf(result, 'postal_code'), partOf(result, 'country')];
    if (country) countryLong.setValue(country.long_name);
    // A stored postcode may be the partner's correction of the geocoder's.
    if (postcode.value || !code) return;
    postcode.setValue(code.long_name);
    // `setValue` leaves a control pristine, so the added postcode is marked by hand to count as a
    // change. The country's name above gets no such mark.
    postcode.markAsDirty();
  }
}
