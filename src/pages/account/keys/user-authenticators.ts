/*
 * Lists access keys and lets the user rename, lock, order and activate them. The inputs choose
 * between three uses: the user's own keys, those of an employee, and a picker that passes on the
 * chosen key. Dialogs collect what the user types and hand it to actions, which send it and then
 * load the shared list again, mostly after a refusal as well. To give a key to an employee, the
 * page opens itself a second time as a picker in a modal.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ColonPipe } from '@core/texts/colon-pipe';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { EMPTY, map, type Observable } from 'rxjs';
import type { MenuEntry } from '@components/action-menu';
import { FloatingActions } from '@components/floating-actions';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { SquareIconButtonComponent } from '@components/square-icon-button';
import { AuthenticatorResource, orderUnconfirmed } from '@core/authenticators/authenticator-resource';
import { ClientResource } from '@core/editions/client-resource';
import { EmployeeListResource } from '@core/employees/employee-list-resource';
import { Loader } from '@core/loading/loader';
import { action } from '@core/overlays/action';
import { OpenExternalUrlService } from '@core/overlays/open-external-url-service';
import { Overlays } from '@core/overlays/overlays';
import { JsonStorageResource } from '@core/rest/json-storage-resource';
import { messageOf } from '@core/rest/request-error';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import type { Authenticator } from '@models/authenticator';
import { ActivateRfidMode, OrderRfidMode } from '@models/edition-enums';
import type { Employee } from '@models/employee';
import { type CloseDialog, KeyDialog, type KeyQuestion } from './key-dialog';
import { isManaged, KeyRow } from './key-row';

/**
 * Under another mode the entry for ordering is left out. Typed as plain strings, so that
 * includes() takes whatever string the edition's setting holds.
 */
const orderModes: readonly string[] = [OrderRfidMode.ALWAYS, OrderRfidMode.NOT_ON_REGISTRATION];

/** The user's access keys; for an employer also those of an employee, and the choice of one to hand on. */
@Component({
  selector: 'user-authenticators',
  imports: [
    ClientTextPipe,
    ColonPipe,
    FloatingActions,
    IonButton,
    IonContent,
    IonFooter,
    KeyRow,
    LoadState,
    PageHeader,
    SquareIconButtonComponent,
    TranslatePipe,
  ],
  templateUrl: './user-authenticators.html',
  styleUrl: '../account.css',
})
export default class UserAuthenticatorsComponent {
  /** Shows the keys of `employee`. */
  readonly editEmployeeAuthenticator = input(false);
  /**
   * Must be set wherever editEmployeeAuthenticator is true, since the loader and the activation
   * for an employee read it without a check.
   */
  readonly employee = input<Employee>();
  /** Makes the page a picker among the user's own keys, and gets the id of the chosen one. */
  readonly activationFunction = input<(id: string) => unknown>();

  private readonly clientResource = inject(ClientResource);
  private readonly clientText = inject(ClientTextPipe);
  private readonly employeeResource = inject(EmployeeListResource);
  private readonly jsonStorage = inject(JsonStorageResource);
  private readonly overlays = inject(Overlays);
  private readonly resource = inject(AuthenticatorResource);
  protected readonly externalUrls = inject(OpenExternalUrlService);

  /**
   * Has to stand above manualUrl: fields are set in order, and the initialiser of manualUrl calls
   * a method that reads this mode and the injected services.
   */
  private readonly activation = this.clientResource.getActivateRfidIsEnabled();
  protected readonly isManaged = isManaged;
  /**
   * Undefined until the address has come, and for good where the method returns EMPTY.
   */
  protected readonly manualUrl = toSignal(this.getAccessKeyImportManualUrl());

  /**
   * The inputs are read inside the function, because they are not yet set while the fields are
   * being initialised. An employee's keys are asked for by uuid.
   */
  protected readonly authenticators = new Loader(
    () =>
      this.editEmployeeAuthenticator()
        ? this.employeeResource.queryEmployeeAuthenticator(this.employee()!.uuid)
        : this.resource.queryCachedAuthenticators(),
    {
      failure: text('Leider ist ein Fehler beim Laden der Zugriffsschlüssel aufgetreten.'),
      onEveryVisit: true,
    },
  );

  /**
   * For an employee only the activation can be offered, as ordering is for the user's own keys.
   * With ordering and activation both enabled, the user's own page gets two entries, the
   * employee's page one and the picker none.
   */
  protected readonly fabOptions = computed(() => {
    const options: MenuEntry[] = [];
    if (this.activationFunction()) return options;
    const isForEmployee = this.editEmployeeAuthenticator();
    if (!isForEmployee && orderModes.includes(this.clientResource.getOrderRfidIsEnabled()))
      options.push({ label: text('RFID-Karte bestellen'), icon: 'lm-cart', run: () => this.orderRFID() });
    if (this.activation !== ActivateRfidMode.DISABLED) {
      // For an employee the key is picked from the user's own keys; otherwise its imprint is typed
      // into a dialog.
      const run = () => (isForEmployee ? this.assignRFID() : this.activateRFID());
      options.push({ label: text('RFID-Karte aktivieren'), icon: 'lm-power', run });
    }
    return options;
  });

  private readonly rename = action({
    mayRepeat: true,
    // The sending itself has no use for `_close`. It is a parameter so that the action passes it
    // on to `done`, which gets the result first and then the arguments: id, name, close.
    send: (id: string, name: string, _close: CloseDialog) =>
      this.resource.changeEmobilityAuthenticatorName(id, name),
    success: text('Ihr Zugriffsschlüssel wurde umbenannt.'),
    // Loads the list again so that it shows the new name. Here and below, `void` marks a promise
    // that is deliberately not awaited.
    apply: () => void this.authenticators.reload(),
    done: (_, __, ___, close) => close(),
    failure: () => this.reloadAndSay(text('Ihr Zugriffsschlüssel konnte nicht umbenannt werden.')),
  });

  /**
   * Asks first, with the name of the key as subtitle, and then disables it by its id.
   */
  protected readonly lockRFID = action({
    confirm: ({ name }) =>
      this.overlays.ask({
        title: text('Zugriffsschlüssel sperren'),
        subtitle: name,
        message: text('Sind Sie sicher, dass Sie den Zugriffsschlüssel sperren wollen?'),
        confirm: text('Sperren'),
      }),
    send: ({ id }: Authenticator) => this.resource.disableEmobilityAuthenticator(id),
    success: text('Ihr Zugriffsschlüssel wurde gesperrt.'),
    // Replaces the locked key with a copy instead of changing it, since signals notice a new
    // object but not a changed field. A list that has not been loaded stays undefined.
    apply: (_, key) => {
      // Holds even where the list can't be loaded again.
      this.authenticators.value.update((keys) =>
        keys?.map((each) => (each.id === key.id ? { ...each, disabled: true } : each)),
      );
      void this.authenticators.reload();
    },
    failure: () => this.reloadAndSay(text('Ihr Zugriffsschlüssel konnte nicht gesperrt werden.')),
  });

  private readonly order = action({
    isCostly: true,
    // This question has no submit, so a yes closes the dialog with true.
    confirm: () =>
      this.ask({
        title: text('Bestellung bestätigen'),
        message: this.clientText.transform(
          text('Die RFID-Karte wird an Ihre Adresse gesendet. Bitte überprüfen Sie, ob diese aktuell ist.'),
        ),
        confirm: this.clientText.transform(text('Bestellen')),
      }),
    send: () => this.resource.requestEmobilityAuthenticator(),
    success: text('Ihre Bestellung war erfolgreich.'),
    failure: text('Bei Ihrer Bestellung ist ein Fehler aufgetreten.'),
    unconfirmed: orderUnconfirmed,
  });

  private readonly activate = action({
    // Without a password field the argument is undefined, and the request then has no `password`
    // property at all. A field that was shown but left empty is still sent, because the test is
    // for undefined and not for an empty text.
    send: (overPrint: string, password: string | undefined, _close: CloseDialog) =>
      this.resource.addEmobilityAuthenticator({ overPrint, ...(password !== undefined && { password }) }),
    // The server's own wording goes first; if it is missing or empty, the app's text is shown.
    success: ({ messageLocalized }) => messageLocalized || text('Ihre RFID-Karte wurde aktiviert.'),
    apply: () => void this.authenticators.reload(),
    done: (_, __, ___, close) => close(),
    failure: (error) => this.reloadAndSay(messageOf(error)),
  });

  /**
   * Runs when a key is chosen in the picker, yet belongs to the page beneath it: `employee` and
   * the reloaded list are those of that page. The request takes the employee's id, unlike the
   * query of the list. Once done, it closes the picker by the name under which assignRFID opened
   * it.
   */
  private readonly activateAuthenticatorForEmployee = action({
    send: (id: string) => this.employeeResource.activateEmployeeAuthenticator(this.employee()!.id, id),
    apply: () => void this.authenticators.reload(),
    done: () => this.overlays.closeModal('user-authenticators'),
    failure: (error) => this.reloadAndSay(messageOf(error)),
  });

  /**
   * As the question has a submit, the dialog stays open while the name is sent. Only the action's
   * `done` closes it, so after a refusal the typed name is still there.
   */
  protected editRFID({ id }: Authenticator): Promise<boolean> {
    return this.ask({
      title: text('Zugriffsschlüssel umbenennen'),
      fields: [{ name: 'name', label: text('Name des Zugriffsschlüssels') }],
      confirm: text('Speichern'),
      submit: ({ name }, close) => this.rename(id, name, close),
    });
  }

  /**
   * An edition with an order page of its own sends the user there, without the app's question and
   * without its request.
   */
  private orderRFID(): Promise<void> {
    const url = this.clientResource.getExternalRfidOrderUrl();
    return url ? this.externalUrls.openUrl(url) : this.order();
  }

  private activateRFID(): Promise<boolean> {
    // Editions word these in the user's language.
    const overPrint = {
      name: 'overPrint',
      label: this.clientText.wordTranslated(text('Aufdruck des Zugriffsschlüssel')),
    } as const;
    // `as const` keeps the name as the literal 'password' instead of any string, which the type
    // argument of ask() below demands.
    const password = {
      name: 'password',
      label: this.clientText.wordTranslated(text('Passwort des Zugriffsschlüssel')),
      isSecret: true,
    } as const;
    return this.ask<'overPrint' | 'password'>({
      title: this.clientText.wordTranslated(text('RFID-Karte aktivieren')),
      message: this.clientResource.getDescriptionActivateRfid(),
      fields: this.activation === ActivateRfidMode.WITH_PASSWORD ? [overPrint, password] : [overPrint],
      confirm: text('Aktivieren'),
      // In the mode without a password no such field exists, so `password` is undefined here
      // although its type says string. That is why the action accepts undefined.
      submit: ({ overPrint, password }, close) => this.activate(overPrint, password, close),
    });
  }

  /**
   * Hands the action itself to the picker as its activationFunction, which also empties the
   * picker's list of entries.
   */
  private async assignRFID(): Promise<void> {
    await this.overlays.openModal('user-authenticators', {
      activationFunction: this.activateAuthenticatorForEmployee,
    });
  }

  private async ask<Name extends string>(question: KeyQuestion<Name>): Promise<boolean> {
    // The double negation turns a dialog closed without a value into false. A submit closes it
    // through close(), which passes no value, so the result tells yes from no only for questions
    // without a submit.
    return !!(await this.overlays.openDialog(KeyDialog, { question }, question.title));
  }

  /** After a refusal the keys may no longer be as the list shows them. */
  private reloadAndSay(message: string | undefined): string | undefined {
    // Returns the message unchanged, so that an action can use this call directly as the result of
    // its `failure`.
    void this.authenticators.reload();
    return message;
  }

  private getAccessKeyImportManualUrl(): Observable<string | undefined> {
    // Both tests come before the storage is read, so the request is made only for editions that
    // can have a manual to show.
    if (this.activation === ActivateRfidMode.DISABLED) return EMPTY;
    if (!this.clientResource.isKorvelinBrivo()) return EMPTY;
    return this.jsonStorage
      .getKeyValue()
      .pipe(
        map(({ accessKeyImportManualUrl: url }) => (!url || /^https?:/i.test(url) ? url : `http://${url}`)),
      );
  }
}
