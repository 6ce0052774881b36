/*
 * Shows the user's payment methods and lets them be added, edited and made the default. One loader
 * feeds everything: what is configured is listed, and what is not fills the sheet for adding. Each
 * loaded list also starts a check of the default, which may put a question to the user and ends in
 * the same action as the entry in a method's menu. That action changes the list locally first and
 * then loads it again.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { tap } from 'rxjs';
import { ActionMenu, type MenuEntry } from '@components/action-menu';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { pageIsShown } from '@core/navigation/page-visits';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { PaymentResource } from '@core/payment/payment-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import { canSetAsDefault, isConfigured, type PaymentMethod, PaymentMethodType } from '@models/payment-method';
import { contractLoadFailure } from '../contract-resource';
import { kinds, textsByRole } from './payment-texts';

/** How the user pays or is paid. The data of a method are entered on other pages. */
@Component({
  selector: 'user-payment-overview',
  imports: [ClientTextPipe, IonButton, IonContent, IonFooter, LoadState, PageHeader, TranslatePipe],
  templateUrl: './user-payment-overview.html',
  styleUrls: ['../account.css', './user-payment-overview.css'],
})
export default class UserPaymentOverviewComponent {
  readonly isModal = input(false);

  private readonly clientText = inject(ClientTextPipe);
  private readonly menu = inject(ActionMenu);
  private readonly isShown = pageIsShown();
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly paymentResource = inject(PaymentResource);

  /**
   * Has to stand before `texts`, which reads it while the fields are initialised in order.
   */
  private readonly isEmployee = this.paymentResource.isEmployee();
  protected readonly kinds = kinds;
  /**
   * The partner app is asked about first, so its texts win over those for an employee.
   */
  protected readonly texts = inject(ClientResource).isPartnerApp()
    ? textsByRole.partner
    : textsByRole[this.isEmployee ? 'employee' : 'driver'];

  protected readonly paymentMethods: Loader<readonly PaymentMethod[]> = new Loader(
    () =>
      this.paymentResource
        .queryPaymentMethods()
        .pipe(tap((methods) => void this.checkValidDefaultPaymentMethod(methods))),
    { failure: contractLoadFailure, onEveryVisit: true },
  );
  /**
   * Nothing loaded yet reads as an empty list, so the code below needs no case for it.
   */
  protected readonly methods = computed(() => this.paymentMethods.value() ?? []);
  protected readonly addedPaymentMethods = computed(() => this.methods().filter(isConfigured));
  /**
   * True while the question about the default is open, so that a list loaded meanwhile does not
   * put a second one on top.
   */
  private defaultPaymentHintShown = false;

  private readonly setDefaultPaymentMethod = action({
    mayRepeat: true,
    send: ({ id }: PaymentMethod) => this.paymentResource.setDefaultPaymentMethod(id),
    // Marks the chosen method and unmarks the others: with the ids 1, 2 and 3 and a choice of 2,
    // the flags become false, true, false. The new array also makes a check that is still waiting
    // give up, as it compares arrays by identity.
    apply: (_, { id }) => {
      this.paymentMethods.value.set(this.methods().map((each) => ({ ...each, isDefault: each.id === id })));
      // A list that is still on its way has the former one.
      void this.paymentMethods.reload();
      // That is why it was opened over another page, by now perhaps once more.
      if (this.isModal()) void this.overlays.closeModal('user-payment-overview');
    },
    failure: text('Leider ist ein Fehler beim Speichern des Standard-Zahlungsmittels aufgetreten.'),
  });

  protected addPaymentMethod(): Promise<void> {
    // Each method gives one entry or none. For a driver with a configured Sepa method and an
    // unconfigured credit card and invoice, only the card is offered: Sepa is stored already, and
    // the invoice has no text for adding.
    const entries = this.methods().flatMap((method): MenuEntry[] => {
      const { icon = 'lm-blank', add } = kinds[method.method] ?? {};
      // An employee gets the same label for whatever kind the server sends, even one that `kinds`
      // does not know.
      const label = this.isEmployee ? textsByRole.employee.add : add;
      return label && !isConfigured(method) ? [{ label, icon, run: () => this.paymentHandler(method) }] : [];
    });
    return this.menu.openSheet(textsByRole[this.isEmployee ? 'employee' : 'driver'].add, entries);
  }

  protected showMethodActions(method: PaymentMethod): Promise<void> {
    const entries: MenuEntry[] = [];
    // The text for adding doubles as the sign that a kind has data to enter. An invoice has none
    // and so can't be edited.
    if (kinds[method.method]?.add)
      entries.push({
        label: text('Daten bearbeiten'),
        icon: 'lm-pencil',
        run: () => this.paymentHandler(method),
      });
    if (!method.isDefault) {
      const run = () => this.setDefaultPaymentMethod(method);
      entries.push({ label: text('Als Standard hinterlegen'), icon: 'lm-check-mark', run });
    }
    // The filter drops a missing account, so that no comma is left behind the name of a card.
    const name = [this.clientText.word(method.method), this.accountOf(method)].filter(Boolean).join(', ');
    return this.menu.openSheet(text('Zahlungsmittel'), entries, name);
  }

  /** The end of a bank account's number. */
  protected accountOf({ data }: PaymentMethod): string | undefined {
    // An IBAN that ends in 3000 becomes "IBAN •••• 3000". Without one the result is falsy and
    // falls out of the name above.
    return data?.['iban'] && `IBAN •••• ${data['iban'].slice(-4)}`;
  }

  /** Opens the page on which the method's data are entered. */
  private async paymentHandler(paymentMethod: PaymentMethod): Promise<void> {
    if (paymentMethod.method === PaymentMethodType.Sepa) return this.nav.push('user-payment-sepa');
    if (paymentMethod.method === PaymentMethodType.Datatrans)
      return this.nav.push('user-payment-datatrans', { paymentMethod });
    // Whatever is neither Sepa nor Datatrans gets here and is treated as a credit card, so a new
    // kind with a page of its own needs its branch above.
    const goesOn = await this.overlays.ask({
      title: text('Kreditkarte'),
      message: text(
        'Die Kreditkarte muss mindestens noch 2 Monate gültig sein, um hinterlegt werden zu können.',
      ),
      confirm: text('OK'),
    });
    if (goesOn) await this.nav.push('user-payment-creditcard', { paymentMethod });
  }

  /** Without a default method no start is accepted, whatever else is stored. */
  private async checkValidDefaultPaymentMethod(methods: readonly PaymentMethod[]): Promise<void> {
    const candidates = methods.filter(canSetAsDefault);
    // A failed request becomes undefined, which differs from a clear no: the user is not asked
    // because of a lost connection.
    const isValid = await this.paymentResource.hasValidDefaultPayment().catch(() => undefined);
    // A default may have been chosen meanwhile, or the list loaded again.
    if (methods !== this.methods() || this.setDefaultPaymentMethod.isRunning()) return;
    // All of these must hold for a question: the server has said no, there is something to choose,
    // no such question is open and the page is on screen.
    if (isValid !== false || !candidates.length || this.defaultPaymentHintShown || !this.isShown()) return;
    this.defaultPaymentHintShown = true;
    const chosen = await this.askForDefault(candidates);
    // Released once the user has answered, so the next loaded list may ask again if there is still
    // no valid default.
    this.defaultPaymentHintShown = false;
    if (chosen) await this.setDefaultPaymentMethod(chosen);
  }

  /**
   * Only a single candidate can be accepted with a yes. With several the user is merely told to
   * choose in the list, and the result is undefined, so the caller saves nothing. The caller makes
   * sure that there is at least one.
   */
  private async askForDefault([first, ...others]: readonly PaymentMethod[]): Promise<
    PaymentMethod | undefined
  > {
    const title = text('Standard-Zahlungsmittel');
    if (others.length) {
      const message = text(
        'Sie haben bislang keines Ihrer Zahlungsmittel als Standard-Zahlungsmittel hinterlegt. Bitte wählen Sie ein Standard-Zahlungsmittel.',
      );
      return void (await this.overlays.tell({ title, message, confirm: text('OK') }));
    }
    const message = text(
      'Sie haben ein gültiges Zahlungsmittel hinterlegt. Soll dieses als Standard-Zahlungsmittel genutzt werden?',
    );
    const question = { title, message, confirm: text('Ja'), cancel: text('Nein') };
    // The window over a refused start may still be opening.
    const agrees = await this.overlays.ask(question, this.isModal());
    return agrees ? first : undefined;
  }
}
