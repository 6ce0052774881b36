/*
 * Collects the user's choices on outside services and stores them together on acceptance. They
 * live in signals, and nothing is saved until acceptConsent runs. That method writes the in-app
 * browser permission to the settings and the rest to the consent store, then closes the dialog.
 * Terms and imprint open outside the app if the edition names an address for them, else as a
 * modal.
 */
import { Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { ConsentSwitch } from '@components/consent-switch';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { NavService } from '@core/navigation/nav-service';
import { Overlays } from '@core/overlays/overlays';
import { OutsideBrowser } from '@core/platform/outside-browser';
import { ConsentStore } from '@core/session/consent-store';
import { SettingsStore } from '@core/settings/settings-store';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { ConsentType } from '@models/consent-type';

/** Asks at the first start which services of others the app may use; every choice is free. */
@Component({
  selector: 'privacy-consent',
  imports: [
    ClientTextPipe,
    ConsentSwitch,
    IonButton,
    IonCheckbox,
    IonContent,
    IonFooter,
    PageHeader,
    TranslatePipe,
  ],
  templateUrl: './privacy-consent.html',
  styleUrl: './privacy-consent.css',
})
export default class PrivacyConsentComponent {
  private readonly clientResource = inject(ClientResource);
  private readonly consentStore = inject(ConsentStore);
  private readonly settingsStore = inject(SettingsStore);
  private readonly overlays = inject(Overlays);
  private readonly nav = inject(NavService);
  private readonly browser = inject(OutsideBrowser);

  /**
   * The template reaches only members of the class, so the enum is made one.
   */
  protected readonly ConsentType = ConsentType;
  protected readonly isSentryActive = this.clientResource.activeClient?.sentry?.sentryIsActive === true;
  protected readonly isInAppBrowserConsentEnabled = this.clientResource.getInAppBrowserConsentEnabled();

  protected readonly allowsGoogle = signal(this.consentStore.hasGoogleConsent() === true);
  /**
   * Starts off whatever was stored before, unlike the Google and browser choices.
   */
  protected readonly allowsSentry = signal(false);
  protected readonly allowsInAppBrowser = signal(this.settingsStore.settings().allowInAppBrowser);
  protected readonly privacyPolicyRead = signal(false);

  /** Stores what is switched on or, with `all`, every consent that the dialog asks for. */
  protected async acceptConsent(all = false): Promise<void> {
    // An edition that does not ask about the in-app browser leaves that setting untouched.
    if (this.isInAppBrowserConsentEnabled) {
      this.settingsStore.saveSettings({ allowInAppBrowser: all || this.allowsInAppBrowser() });
    }
    // The required consent is set even if all switches are off. privacyPolicyRead is passed on as
    // it is and not raised by all. Without active Sentry the spread adds nothing, so
    // extended_sentry is absent rather than false.
    this.consentStore.setConsent({
      required: true,
      google: all || this.allowsGoogle(),
      privacyPolicyRead: this.privacyPolicyRead(),
      ...(this.isSentryActive && { extended_sentry: all || this.allowsSentry() }),
    });
    await this.nav.close();
  }

  protected openTerms(): void {
    const url = this.clientResource.getDataPrivacyUrl();
    if (url) this.browser.openSystem(url);
    else void this.overlays.openModal('user-terms', { showDismiss: true });
  }

  protected openImprint(): void {
    const url = this.clientResource.getImprintUrl();
    if (url) this.browser.openSystem(url);
    else void this.overlays.openModal('user-imprint', { showDismiss: true });
  }
}
