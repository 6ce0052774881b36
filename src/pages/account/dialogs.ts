/*
 * Builds the account pages' alerts: one with text fields and one whose message is markup. Both get
 * their translated texts, theme class and two buttons from `createAlert`, and both wait until the
 * alert is gone. An entry dialog outlives its submission, so the caller closes it with
 * `closeEntry` once the input has been accepted.
 */
import { inject, Injectable, Injector, SecurityContext } from '@angular/core';
import { DomSanitizer } from '@angular/platform-browser';
import { AlertController } from '@ionic/angular/alert-controller';
import type { AlertButton, AlertInput } from '@ionic/core/components';
import { ClientResource } from '@core/editions/client-resource';
import { OpenExternalUrlService } from '@core/overlays/open-external-url-service';
import { isWebUrl } from '@core/platform/outside-browser';
import { text, Translator } from '@core/texts/translator';

interface Alert {
  readonly title: string;
  readonly message?: string;
  readonly confirm: string;
}

/**
 * `Name` ties the fields to the keys of the values that `submit` receives, so a misspelt field
 * name doesn't compile.
 */
interface Entry<Name extends string> extends Alert {
  readonly fields: readonly { readonly name: Name; readonly label: string; readonly isSecret?: boolean }[];
  /** The dialog stays, with what was typed, until it is cancelled or `closeEntry` is called. */
  readonly submit: (values: Record<Name, string>) => Promise<void>;
}

/** The dialogs that only the account's pages have; the app's usual ones are those of `Overlays`. */
@Injectable({ providedIn: 'root' })
export class Dialogs {
  private readonly alerts = inject(AlertController);
  private readonly clientResource = inject(ClientResource);
  private readonly injector = inject(Injector);
  private readonly sanitizer = inject(DomSanitizer);
  private readonly translator = inject(Translator);

  /**
   * The entry dialog that is open at the moment, for `closeEntry`; undefined makes that call do
   * nothing.
   */
  private entry: HTMLIonAlertElement | undefined;

  /** Asks for a line or two of text. */
  async enter<Name extends string>({ fields, submit, ...texts }: Entry<Name>): Promise<void> {
    const alert = await this.createAlert(
      texts,
      { handler: (values: Record<Name, string>) => submit(values).then(() => false) },
      fields.map(({ name, label, isSecret }) => ({
        name,
        type: isSecret ? 'password' : 'text',
        placeholder: label,
        attributes: { 'aria-label': label, autocomplete: isSecret ? 'new-password' : 'off' },
      })),
    );
    this.entry = alert;
    alert.addEventListener('keydown', ({ key, target }) => {
      // Enter clicks the confirm button instead of calling `submit`, so that Ionic collects the
      // values as it does for a tap. On the buttons themselves Enter keeps its usual effect.
      if (key === 'Enter' && target instanceof HTMLInputElement)
        alert.querySelector<HTMLElement>('.alert-button-role-confirm')?.click();
    });
    await alert.present();
    alert.querySelector('input')?.focus();
    await alert.onDidDismiss();
    this.entry = undefined;
  }

  async closeEntry(): Promise<void> {
    await this.entry?.dismiss();
  }

  /** A question whose message is an edition's own, and may hold a link. */
  async askWithMarkup({ message, ...texts }: Alert): Promise<boolean> {
    // The blank is replaced by the markup below, before the alert is presented.
    const alert = await this.createAlert({ ...texts, message: ' ' });
    const body = alert.querySelector<HTMLElement>('.alert-message')!;
    // Assigning `innerHTML` directly bypasses Angular's template sanitizing, so the sanitizer has
    // to be called by hand.
    body.innerHTML = this.sanitizer.sanitize(SecurityContext.HTML, this.translator.translate(message)) ?? '';
    body.addEventListener('click', (event) => {
      // The click may hit an element inside the link, such as bold text, so the link is looked for
      // upwards.
      const url = (event.target as Element).closest('a')?.href;
      if (!isWebUrl(url)) return;
      event.preventDefault();
      void this.injector.get(OpenExternalUrlService).openExternalUrl(url);
    });
    await alert.present();
    // Cancelling or dismissing the alert in another way gives a different role and counts as a no.
    return (await alert.onDidDismiss()).role === 'confirm';
  }

  private createAlert(
    { title, message, confirm }: Alert,
    button: Partial<AlertButton> = {},
    inputs: AlertInput[] = [],
  ) {
    return this.alerts.create({
      header: this.translator.translate(title),
      message: this.translator.translate(message),
      cssClass: this.clientResource.getCssTheme() ?? '',
      inputs,
      buttons: [this.cancelButton, { text: this.translator.translate(confirm), role: 'confirm', ...button }],
    });
  }

  private get cancelButton() {
    return { text: this.translator.translate(text('Abbrechen')), role: 'cancel' };
  }
}
