/*
 * Takes a partner from product to a paired station and controller. First the products are loaded
 * and turned into an offer, which says whether the devices are new. Then `submit` registers what
 * the form describes, and `goOn` decides from the returned ids what remains: nothing, pairing with
 * a known half, choosing a controller, or opening this page again for the other device. Steps
 * after registration run as actions of their own, so repeating one does not register the device
 * again.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, effect, inject, input, signal, untracked } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { of } from 'rxjs';
import { LoadState } from '@components/loading/load-state';
import { NoteAlertComponent } from '@components/note-alert';
import { WizardHeader } from '@components/wizard-header';
import { ClientResource } from '@core/editions/client-resource';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { UserPlace } from '@core/navigation/user-place';
import { action } from '@core/overlays/action';
import { AddAssetsService, type ProductOffer } from '@core/products/add-assets-service';
import { ProductResource } from '@core/products/product-resource';
import { text, TranslatePipe } from '@core/texts/translator';
import type { Controller } from '@models/location-tree';
import type { NonCommodityProduct } from '@models/product';
import { ProductSelectionComponent } from '../products/product-selection';
import { type CreatedAssets, StandortpartnerResource } from '../standortpartner-resource';
import { DeviceDialogs } from './device-dialogs';
import { deviceForm, DeviceFormComponent } from './device-form';
import { StationCatalogue } from './station-catalogue';

/** Registers a station and its controller at a location, in either order, and pairs the two. */
@Component({
  selector: 'location-add-assets',
  imports: [
    DeviceFormComponent,
    WizardHeader,
    IonButton,
    IonContent,
    LoadState,
    NgTemplateOutlet,
    NoteAlertComponent,
    ProductSelectionComponent,
    StationCatalogue,
    TranslatePipe,
  ],
  templateUrl: './location-add-assets.html',
})
export default class LocationAddAssetsComponent {
  readonly locationId = input.required<number | string>();
  /** Without products the page finds them itself, and with them the kind of station. */
  readonly products = input<readonly NonCommodityProduct[]>();
  readonly isNewAsset = input(true);
  /** The half of a pair that exists: it waits for the other, which comes without a product. */
  readonly stationId = input<string>();
  readonly controllerId = input<string>();
  /** These two only complete the page's URL. */
  readonly countryId = input<string>();
  readonly operatorId = input<string>();

  private readonly resource = inject(StandortpartnerResource);
  private readonly addAssetsService = inject(AddAssetsService);
  private readonly productResource = inject(ProductResource);
  private readonly dialogs = inject(DeviceDialogs);
  private readonly nav = inject(NavService);
  private readonly place = inject(UserPlace);

  protected readonly showManufacturesSelection =
    inject(ClientResource).getLppEnableNewChargingStationsFromModelList();
  /**
   * Either id in the inputs means that one device exists and this page adds its partner.
   */
  protected readonly isSecondHalf = computed(() => !!(this.stationId() ?? this.controllerId()));
  /**
   * An empty array and undefined differ here. The second half yields [], which counts as given and
   * needs no product; undefined means that the page has to look for products itself.
   */
  private readonly given = computed(() => (this.isSecondHalf() ? [] : this.products()));
  /**
   * Given products are wrapped in `of`, so both sources reach the effect in the constructor by the
   * same path.
   */
  protected readonly available = new Loader<readonly NonCommodityProduct[]>(() => {
    const products = this.given();
    return products ? of(products) : this.productResource.getProcessedEmobilityAssetsProducts();
  });
  protected readonly offer = signal<ProductOffer | undefined>(undefined);
  protected readonly selectedProduct = signal<NonCommodityProduct | undefined>(undefined);
  protected readonly emobilityAssetsForm = deviceForm();

  /** What is left to do for a device that is registered. The form is gone meanwhile: it would register it again. */
  protected readonly unfinished = signal<(() => Promise<void>) | undefined>(undefined);

  protected readonly submit = action({
    isCostly: true,
    form: () => this.emobilityAssetsForm,
    // Without a product, as in the second half, code and consent go out as empty strings.
    // `getRawValue` includes disabled controls, so the kit numbers are sent too, empty if never
    // enabled. `offer` must be set by then, which `makeOffer` does.
    send: () => {
      const product = this.selectedProduct();
      const assets = {
        productCode: product?.productCode ?? '',
        acceptProductAgb: product ? true : '',
        ...this.emobilityAssetsForm.getRawValue(),
        locationId: this.locationId(),
      };
      return this.resource.addEmobilityAssets(assets, this.offer()!.isNew);
    },
    failure: (error) => this.dialogs.tellFailure(error),
    unconfirmed: () => this.dialogs.tellUnconfirmed(),
    done: (created) => this.goOn(created),
  });

  /**
   * Sends the same request as `assign` but ends with the dialog for a finished pair. It serves the
   * case where this page was opened for the second half.
   */
  private readonly pair = action({
    send: (stationId: string, controllerId: string) =>
      this.resource.changeEmobilityControllerByStationId(stationId, controllerId),
    done: () => this.finish(),
  });

  /**
   * Used when a station was registered and no controller is known. The location's controllers are
   * fetched afresh, then the partner picks one or goes on to add a new one.
   */
  private readonly chooseController = action<[stationId: string], Controller[]>({
    mayRepeat: true,
    send: () => this.resource.getEmobilityControllers(this.locationId()),
    done: async (controllers, stationId) => {
      const controllerId = await this.dialogs.askForController(controllers);
      // Without a chosen id, the page is replaced by one that holds the station's id and waits for
      // its controller.
      await (controllerId ? this.assign(stationId, controllerId) : this.waitForOtherHalf({ stationId }));
    },
  });

  private readonly assign = action({
    send: (stationId: string, controllerId: string) =>
      this.resource.changeEmobilityControllerByStationId(stationId, controllerId),
    success: text('Ihre Ladestation wurde erfolgreich dem Steuergerät zugeordnet.'),
    failure: text('Beim Zuordnen Ihrer Ladestation zum Steuergerät ist ein Fehler aufgetreten.'),
    done: () => this.nav.pop(),
  });

  constructor() {
    // Only the loaded products should trigger this. `makeOffer` reads further signals before its
    // first await, and without `untracked` they would become dependencies and could start it
    // again.
    effect(() => {
      const products = this.available.value();
      if (products) untracked(() => void this.makeOffer(products));
    });
  }

  private async makeOffer(products: readonly NonCommodityProduct[]): Promise<void> {
    // Taken before the await, because the partner may leave while the question is open. Without an
    // offer the page closes itself, but a `pop` after leaving would close a different page.
    const isThere = this.place.watch();
    const offer = this.given()
      ? { isNew: this.isNewAsset(), products }
      : await this.addAssetsService.getProducts(products);
    if (!offer) return isThere() ? this.nav.pop() : undefined;
    // Devices that are not new also need the numbers of the retrofit kit, which start disabled.
    // Enabling the form makes them required.
    if (!offer.isNew) this.emobilityAssetsForm.enable();
    this.offer.set(offer);
  }

  private async goOn(created: CreatedAssets): Promise<unknown> {
    // An answer that names neither device proves nothing was made, nor the opposite, so it is
    // treated as unconfirmed.
    if (!created.stationId && !created.controllerId) return this.dialogs.tellUnconfirmed();
    if (created.stationId && created.controllerId) return this.finish();
    // The inputs fill in the half that the answer lacks. If the page was opened with controllerId
    // 'c7' and the answer brings only stationId 's3', the result is 's3' and 'c7', and the two are
    // paired.
    const { stationId = this.stationId(), controllerId = this.controllerId() } = created;
    if (!stationId) {
      // Only a controller exists so far. The new page opens first, and the dialog then explains
      // the next step on top of it.
      await this.waitForOtherHalf({ controllerId });
      return this.dialogs.tellControllerCreated();
    }
    // Stored before it runs, so that if pairing or choosing fails, the same step can be started
    // again with the ids already obtained.
    const rest = () => (controllerId ? this.pair(stationId, controllerId) : this.chooseController(stationId));
    this.unfinished.set(rest);
    return rest();
  }

  /** In a page of its own, which a reload opens again. */
  private waitForOtherHalf(half: CreatedAssets): Promise<void> {
    // The id in `half` makes the new page a second half. `isNewAsset` goes along because no
    // products are looked up there, and it alone then decides whether the kit numbers are asked
    // for.
    return this.nav.replace(['location-add-assets'], 'location-add-assets', {
      ...half,
      isNewAsset: this.offer()!.isNew,
      countryId: this.countryId(),
      operatorId: this.operatorId(),
      locationId: this.locationId(),
    });
  }

  private async finish(): Promise<void> {
    await this.dialogs.tellPaired();
    await this.nav.pop();
  }
}
