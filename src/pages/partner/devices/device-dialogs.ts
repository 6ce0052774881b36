/*
 * Opens the `success-fail` modal in its variants for registering stations and controllers. Two
 * private methods fix the type and the button's action for success and for failure, and the public
 * ones add the texts. Success dialogs are awaited, so callers can navigate after them, and one of
 * them also returns a choice. Failure dialogs resolve with false, which lets them serve directly
 * as an action's `failure` or `unconfirmed` handler.
 */
import { inject, Injectable } from '@angular/core';
import type { PageParameters } from '@core/navigation/page-table';
import { Overlays } from '@core/overlays/overlays';
import { messageOf } from '@core/rest/request-error';
import { text } from '@core/texts/translator';
import type { Controller } from '@models/location-tree';
import { SuccessFailType } from '@models/screen-enums';
import { controllerChoice } from './controller-choice';

/** What the partner is told after registering a device. */
@Injectable({ providedIn: 'root' })
export class DeviceDialogs {
  private readonly overlays = inject(Overlays);

  /**
   * LocationAddAssetsComponent opens the page for the second device first and then calls this, so
   * the button merely has to dismiss the dialog, although its label promises the next step.
   */
  async tellControllerCreated(): Promise<void> {
    await this.tellSuccess({
      title: text('Steuergerät erfolgreich angelegt'),
      header: text('Steuergerät erfolgreich angelegt'),
      text: text(
        'Legen Sie im nächsten Schritt durch Eingabe der Seriennummer und PIN eine Ladestation an, welche diesem Steuergerät zugeordnet werden soll.<br><br>Beachten Sie: Es kann nachfolgend bis zu 30 Minuten dauern, bis die Ladestation eine Verbindung aufbaut und Sie mit den weiteren Schritten fortfahren können.',
      ),
      buttonText: text('Ladestation hinzufügen'),
    });
  }

  /** Resolves with the id of the chosen controller; with nothing when a new one is to be added. */
  async askForController(controllers: readonly Controller[]): Promise<string | undefined> {
    // The choice among existing controllers is spread in only when the list has entries. With an
    // empty list the dialog offers just the button for a new controller.
    const ending = await this.tellSuccess({
      title: text('Ladestation erfolgreich angelegt'),
      header: text('Ladestation erfolgreich angelegt'),
      text: text(
        'Wählen Sie für die angelegte Ladestation ein zugehöriges Steuergerät aus, oder legen Sie ein neues Steuergerät an. Bitte beachten Sie, dass es einige Zeit dauern kann, bis die Ladestation verfügbar ist.',
      ),
      ...controllerChoice(controllers),
    });
    // Choosing a controller ends the modal with that object. The plain button ends it with
    // something that is not an object, which becomes undefined here.
    return typeof ending === 'object' ? ending.id : undefined;
  }

  /**
   * The button only dismisses. Going back to the location is the caller's part, after awaiting
   * this.
   */
  async tellPaired(): Promise<void> {
    await this.tellSuccess({
      title: text('Steuergerät erfolgreich angelegt'),
      header: text('Ladestation mit Steuergerät erfolgreich angelegt'),
      text: text(
        'Ihre Ladestation wurde erfolgreich angelegt und ist einem Steuergerät zugeordnet. <br><br>Beachten Sie: Es kann nun bis zu 30 Minuten dauern, bis die Ladestation eine Verbindung aufbaut und Sie mit den weiteren Schritten fortfahren können.',
      ),
      buttonText: text('Zurück zum Standort'),
    });
  }

  /** The device was not made. Stands in for an action's toast, as does the next. */
  tellFailure(error: unknown): Promise<false> {
    // The message carried by the error is preferred, and the general text is used only when there
    // is none.
    return this.tellError(
      text('Das Hinzufügen des Steuergerätes oder der Ladestation ist fehlgeschlagen.'),
      messageOf(error) ?? text('Leider ist ein Fehler aufgetreten.'),
    );
  }

  /** The server may have made the device, and booked its product. */
  tellUnconfirmed(): Promise<false> {
    return this.tellError(
      text('Das Hinzufügen wurde nicht bestätigt.'),
      text(
        'Möglicherweise wurde das Gerät trotzdem angelegt. Bitte prüfen Sie das in den Details des Standorts.',
      ),
    );
  }

  private async tellError(header: string, message: string): Promise<false> {
    // The button leads back to the form, so what was typed can be corrected and sent again.
    await this.overlays.openModal('success-fail', {
      type: SuccessFailType.FAIL,
      title: text('Es ist ein Fehler aufgetreten'),
      header,
      text: message,
      buttonText: text('Zurück zum Formular'),
      buttonAction: 'dismiss',
    });
    return false;
  }

  /**
   * `type` and `buttonAction` come after the spread, so they win over the same keys in
   * `parameters`. The modal's result is returned for askForController, while the other callers
   * ignore it.
   */
  private tellSuccess(parameters: PageParameters<'success-fail'>) {
    return this.overlays.openModal(
      'success-fail',
      { ...parameters, type: SuccessFailType.SUCCESS, buttonAction: 'dismiss' },
      { compulsory: true },
    );
  }
}
