/*
 * Shows the fields of a SepaData that the parent owns, together with the mandate text that suits
 * the active edition. The form state and the IBAN check live in that object, so this component
 * holds no account data itself. Edition, creditor and mandate are worked out once, when the
 * component is created.
 */
import { Component, inject, input } from '@angular/core';
import { DateField } from '@components/forms/date-field';
import { TextField } from '@components/forms/text-field';
import { ClientResource } from '@core/editions/client-resource';
import { Modular } from '@core/editions/modular';
import { UserResource } from '@core/session/user-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { ClientId } from '@models/edition-enums';
import { FailedCheck } from '../server-check';
import type { SepaData } from './sepa-data';

const mandate = [text('SEPA_NOTE_2'), text('SEPA_NOTE_3'), text('SEPA_NOTE_4')];

const dutchMandate = [
  'Door deze gegevens in te vullen geeft u toestemming aan {{company}} om doorlopende incasso-opdrachten te sturen naar uw bank, en aan uw bank om doorlopend een bedrag van uw rekening af te schrijven overeenkomstig de opdracht van {{company}}.',
  'Als u het niet eens bent met een afschrijving, kunt u deze laten terugboeken. Neem hiervoor binnen 8 weken na afschrijving contact op met uw bank. Vraag uw bank naar de voorwaarden.',
];

/** The fields of a bank account, and the mandate for direct debits from it. */
@Component({
  selector: 'sepa-form',
  imports: [ClientTextPipe, DateField, FailedCheck, IonSpinner, TextField, TranslatePipe],
  templateUrl: './sepa-form.html',
  styleUrl: './sepa-form.css',
})
export class SepaFormComponent {
  readonly data = input.required<SepaData>();
  readonly heading = input('');
  readonly asksDate = input(false);

  private readonly edition = inject(ClientResource).getActiveClient();

  protected readonly isModular = inject(Modular).isModular;
  protected readonly isEmployee = inject(UserResource).isEmployee();
  /**
   * "||" also passes over an empty sepaCompany, so the title then stands in as creditor. Without
   * an edition both values are undefined.
   */
  protected readonly creditor = {
    company: this.edition?.sepaCompany || this.edition?.title,
    address: this.edition?.sepaAddress,
  };
  /**
   * One edition has its own two paragraphs. Elsewhere the mandate has four: an opening that
   * depends on whether a creditor address is known, then the three shared ones.
   */
  protected readonly mandate =
    this.edition?.id === ClientId.STANDORTPARTNER_TAVEK
      ? dutchMandate
      : [this.creditor.address ? text('SEPA_NOTE_1') : text('SEPA_NOTE_1_WITHOUT_ADDRESS'), ...mandate];

  /** Who enters the field of a stored IBAN mostly wants to type another, which then replaces it. */
  protected selectIban({ target }: Event): void {
    // Only after the focus does WebKit put the cursor where the tap was.
    setTimeout(() => {
      // Typing makes the control dirty and leaving the field makes it touched, so the whole IBAN
      // is selected only on the first visit. Later taps put the cursor where the user wants to
      // correct something.
      const { pristine, untouched } = this.data().form.controls.iban;
      if (pristine && untouched) (target as HTMLInputElement).select();
    });
  }
}
