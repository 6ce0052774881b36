/*
 * Offers the menus and dialogs for a location's controllers, stations and charging points, and
 * keeps the display in step with what they cause. A menu entry starts an action, whose result may
 * open a further choice that starts the next action. Edits announce themselves with
 * 'screen:outdated', on which the expanded charging points close. Commands that a device carries
 * out slowly instead reload the tree and the details repeatedly for a while.
 */
import { DestroyRef, inject, type Signal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { take, takeWhile, timer } from 'rxjs';
import { ActionMenu, type MenuEntry } from '@components/action-menu';
import { AuthenticatorResource } from '@core/authenticators/authenticator-resource';
import { ClientResource } from '@core/editions/client-resource';
import { EventBus } from '@core/events';
import type { Loader, Loading } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { Utilities } from '@core/overlays/utilities';
import { isRefusal, messageOf } from '@core/rest/request-error';
import { text } from '@core/texts/translator';
import type { Authenticator } from '@models/authenticator';
import { ConnectorStatus } from '@models/connector-enums';
import type { EvseModel } from '@models/evse';
import type { LocationModel } from '@models/location';
import { type Controller, evsesOf, type LocationTree, type TreeStation } from '@models/location-tree';
import { SuccessFailType } from '@models/screen-enums';
import { controllerChoice } from '../devices/controller-choice';
import { StandortpartnerResource } from '../standortpartner-resource';
import { stickerSteps } from '../sticker/sticker-steps';
import { toConnectorStatus } from './device-status';

const lookEvery = 5000; // ms
/**
 * The first look comes at once, so 25 of them at 5000 ms span 24 intervals, which is 120 seconds.
 */
const looks = 25;

/**
 * Compares the recognised state, so 'available' and 'AVAILABLE' are the same here.
 */
const isAvailable = ({ status }: EvseModel) => toConnectorStatus(status) === ConnectorStatus.Available;

/** What a partner can do with the devices of a location. Declared as a field of the component that shows them. */
export class TreeActions {
  /**
   * The inject() calls in these fields work only in an injection context, which is why the object
   * has to be created while its component is.
   */
  private readonly authenticatorResource = inject(AuthenticatorResource);
  private readonly clientResource = inject(ClientResource);
  private readonly events = inject(EventBus);
  private readonly menu = inject(ActionMenu);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly resource = inject(StandortpartnerResource);
  private readonly utilities = inject(Utilities);

  private readonly location: Signal<LocationModel>;
  private readonly tree: Loader<LocationTree>;
  private readonly details: Signal<Loading>;
  /**
   * Belongs to the component that creates this object, so its end also stops the looks and the
   * event subscription.
   */
  private readonly destroyRef = inject(DestroyRef);

  /** The charging points whose connectors show, by `uid`. */
  readonly expanded = signal<readonly string[]>([]);

  private readonly restartController = action({
    waiting: text('Wird neu gestartet'),
    // With finally the looks start after a failed request too, and the action still receives the
    // request's own outcome.
    send: ({ id }: Controller) =>
      this.resource.setRestartControllerAction(id).finally(() => this.lookAgain()),
    success: ({ messageLocalized }) => messageLocalized || text('Wird neu gestartet'),
  });

  /**
   * The controllers are fetched first; done then receives them together with the station that the
   * action was started with, and opens the choice.
   */
  private readonly assignController = action<[TreeStation], Controller[]>({
    mayRepeat: true,
    send: () => this.resource.getEmobilityControllers(this.location().id),
    done: (controllers, station) => this.chooseController(station, controllers),
  });

  private readonly pair = action({
    send: (station: TreeStation, controller: Controller) =>
      this.resource.changeEmobilityControllerByStationId(station.id, controller.id),
    success: text('Ihre Ladestation wurde erfolgreich dem Steuergerät zugeordnet.'),
    // The event reaches this object too: the handler set up in the constructor closes the expanded
    // charging points.
    apply: () => this.events.publish('screen:outdated'),
  });

  private readonly offerKeys = action<[EvseModel], Authenticator[]>({
    mayRepeat: true,
    // The first of two steps: the keys are loaded, chooseKey offers them, and the chosen one goes
    // to startCharging.
    send: () => this.authenticatorResource.queryCachedAuthenticators(),
    done: (keys, evse) => this.chooseKey(evse, keys),
    failure: text('Beim Laden der Zugriffsschlüssel ist ein Fehler aufgetreten.'),
  });

  private readonly startCharging = action({
    isCostly: true,
    send: (key: Authenticator, evse: EvseModel) => {
      const sent = this.resource.startEmobilityTransaction(key.id, evse.id);
      // Turns either outcome into a boolean: success gives false, and an error gives what
      // isRefusal says of it. This branch therefore handles the rejection itself.
      const isRefused = sent.then(() => false, isRefusal);
      // After a refusal nothing is awaited, so a single look follows. Success and an error that is
      // no refusal both lead to watching, since in the latter case the start may still have gone
      // through.
      void isRefused.then((isRefused) => this.lookAgain(isRefused ? () => false : this.isStarting(evse)));
      // The original promise is returned, not the derived one, so the action can still tell
      // success from failure and show the right message.
      return sent;
    },
    success: ({ messageLocalized }) => messageLocalized || text('Ladevorgang erfolgreich gestartet.'),
    failure: (error) =>
      messageOf(error) ?? text('Beim Start des Ladevorgangs trat ein allgemeiner Fehler auf.'),
    unconfirmed: text('Der Start wurde nicht bestätigt. Bitte prüfen Sie, ob der Ladevorgang läuft.'),
  });

  /** The details are those that the page shows above the tree. */
  constructor(location: Signal<LocationModel>, tree: Loader<LocationTree>, details: Signal<Loading>) {
    this.location = location;
    this.tree = tree;
    this.details = details;
    // The partner has changed something. What the app loads by itself closes nothing.
    this.destroyRef.onDestroy(this.events.subscribe('screen:outdated', () => this.expanded.set([])));
  }

  /** Shows or hides its connectors. */
  changeStatus({ uid }: EvseModel): void {
    // Builds a new array each time, because a signal does not notice a change inside the old one.
    // With 'a' and 'b' open, toggling 'a' leaves 'b'.
    this.expanded.update((all) => (all.includes(uid) ? all.filter((other) => other !== uid) : [...all, uid]));
  }

  openControllerMenu(controller: Controller, event: Event): Promise<void> {
    const restart: MenuEntry = {
      label: text('Neustarten'),
      icon: 'lm-repeat',
      run: () => this.restartController(controller),
    };
    return this.menu.open(text('Steuergerät'), [restart], event);
  }

  openStationMenu(station: TreeStation, event: Event): Promise<void> {
    const assign: MenuEntry = {
      label: text('Steuergerät zuordnen'),
      icon: 'ios-link',
      run: () => this.assignController(station),
    };
    return this.menu.open(text('Station'), [assign], event);
  }

  openChargePointMenu(evse: EvseModel, event: Event): Promise<void> {
    // An entry whose condition does not hold becomes false and is filtered out below. Reporting a
    // disturbance has no condition, so the menu is not empty.
    const entries: readonly (MenuEntry | false)[] = [
      !this.clientResource.getLppDisableChargingPointChanges() && {
        label: text('Ladepunkt bearbeiten'),
        icon: 'lm-pencil',
        run: () => this.editChargePoint(evse),
      },
      {
        label: text('Störung melden'),
        icon: 'lm-warning',
        run: () => this.overlays.openModal('disturbance-report', { location: this.location(), evse }),
      },
      this.clientResource.getLppEnableStartStopTransaction() &&
        isAvailable(evse) && {
          label: text('Ladevorgang starten'),
          icon: 'lm-play',
          // Whether the point is free was decided when the menu opened and is not checked again on
          // selection.
          run: () => this.offerKeys(evse),
        },
    ];
    return this.menu.open(
      text('Ladepunkt'),
      entries.filter((entry) => !!entry),
      event,
    );
  }

  /** A device takes some time for what it was asked to do, and a refusal tells that it is not as it was shown. */
  private lookAgain(isAwaited = () => true): void {
    // The true in takeWhile lets the look through at which the wait ends, so even a predicate that
    // is false from the start gives one reload. The predicate runs before that look's reload and
    // so judges the tree as earlier loads left it. Data that is still loading is skipped to avoid
    // overlapping requests.
    timer(0, lookEvery)
      .pipe(take(looks), takeWhile(isAwaited, true), takeUntilDestroyed(this.destroyRef))
      .subscribe(() => {
        // What has failed says so until somebody tries again: a notice that came and went would move the tree.
        for (const data of [this.tree, this.details()])
          if (!data.isLoading() && !data.hasFailed()) void data.reload();
      });
  }

  /** Tells until the charging point charges, or is free again because no car has come. */
  private isStarting({ uid }: EvseModel): () => boolean {
    // Remembers across looks whether the point has ever been seen in a state other than free. Each
    // call of isStarting has its own, so one start does not affect the next.
    let hasBegun = false;
    return () => {
      const tree = this.tree.value();
      // Looked up in the tree by uid at every look, as the evse passed in still carries the state
      // from before the start.
      const status = toConnectorStatus(tree && evsesOf(tree).find((evse) => evse.uid === uid)?.status);
      const isFree = status === ConnectorStatus.Available;
      hasBegun ||= !isFree;
      // Available at first means the device has not reacted yet, so waiting goes on. Preparing
      // sets hasBegun and goes on too; Charging then ends the wait, and so does a return to
      // Available.
      return isFree ? !hasBegun : status !== ConnectorStatus.Charging;
    };
  }

  /** Only a free charging point can blink for its sticker. */
  isQrStickerMissing(evse: EvseModel): boolean {
    // Only '0' means that the sticker is missing; an absent value does not.
    return (
      !this.clientResource.getLppDisableAdHocQrSticker() && evse.adhoc_sticker === '0' && isAvailable(evse)
    );
  }

  async openAddQrCodeModal(evse: EvseModel): Promise<void> {
    // Set before the modal opens, because the parameters below do not carry the charging point.
    this.resource.setCurrentEvseData(evse);
    await this.overlays.openModal(
      'multi-step',
      {
        title: text('Aufkleber anbringen'),
        components: stickerSteps,
        lockSwipeToNext: true,
        displayDismissButton: true,
      },
      { compulsory: true },
    );
    // Published however the modal was ended, unlike after editing, where the result decides.
    this.events.publish('screen:outdated');
  }

  /**
   * The edit dialog identifies the point by its uid, whereas starting a charge sends its id.
   */
  private async editChargePoint({ uid: chargePointId }: EvseModel): Promise<void> {
    const { id: locationId } = this.location();
    // The dialog closes with true only after saving; leaving it without a result publishes
    // nothing.
    if (await this.overlays.openModal('chargepoint-edit', { locationId, chargePointId }))
      this.events.publish('screen:outdated');
  }

  private async chooseController(station: TreeStation, controllers: readonly Controller[]): Promise<void> {
    const ending = await this.overlays.openModal('success-fail', {
      type: SuccessFailType.LINK,
      title: text('Steuergerät zuordnen'),
      header: text('Steuergerät zuordnen'),
      text: text(
        'Wählen Sie für die existierende Ladestation ein zugehöriges Steuergerät aus, oder legen Sie ein neues Steuergerät an.',
      ),
      ...controllerChoice(controllers),
      buttonAction: 'dismiss',
      dismissEnabled: true,
    });
    // The ending tells what was chosen: an object is the controller to pair with the station,
    // 'button' leads to the page for adding one, and any other ending changes nothing.
    if (typeof ending === 'object') return this.pair(station, ending);
    if (ending !== 'button') return;
    // The location's country is passed on under the name countryId, along with the station that
    // the new controller is meant for.
    const { id: locationId, operatorId, country: countryId } = this.location();
    await this.nav.push('location-add-assets', { stationId: station.id, locationId, operatorId, countryId });
  }

  private async chooseKey(evse: EvseModel, keys: readonly Authenticator[]): Promise<void> {
    const entries = keys
      .filter(({ disabled }) => !disabled)
      .map((key): MenuEntry => ({
        label: key.name,
        icon: 'lm-key',
        run: () => this.startCharging(key, evse),
      }));
    // Disabled keys are already gone at this point, so a partner who has nothing but disabled ones
    // gets the message instead of an empty sheet.
    if (entries.length) await this.menu.openSheet(text('Auswahl Zugriffsschlüssel'), entries);
    else this.utilities.displayOutcome(text('Sie haben keinen aktiven Zugriffsschlüssel.'));
  }
}
