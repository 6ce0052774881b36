/*
 * Renders the agreement sections of a registration as checkboxes and, where fitting, buttons that
 * open the legal texts. The sections decide what is shown, while the ticks live in the parent's
 * form, reached through the agreement type. Both inputs therefore have to match: the form needs a
 * control for each agreement before the sections are passed in.
 */
import { Component, computed, inject, input } from '@angular/core';
import { CheckboxField } from '@components/forms/checkbox-field';
import { NavService } from '@core/navigation/nav-service';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';
import { AgreementSectionType, AgreementType } from '@models/edition-enums';
import type { AgreementSection, AgreementsForm } from './agreements';

/** The agreements of a registration, and the ways to the texts that they mean. */
@Component({
  selector: 'app-dynamic-form',
  imports: [CheckboxField, ClientTextPipe, IonButton, TranslatePipe],
  template: `
    @for (section of agreementSections(); track section) {
      @if (section.title && (section.agreements.length || section.subtitle)) {
        <h2 class="form-heading">{{ section.title | clientText | translate }}</h2>
      }
      @for (subtitle of section.subtitle; track $index) {
        <p class="rich-text" [innerHTML]="subtitle | translate"></p>
      }
      @for (agreement of section.agreements; track agreement) {
        <checkbox-field
          [label]="agreement.text"
          [required]="agreement.required"
          [control]="agreementsForm().controls[agreement.type]"
        />
      }
    }
    @if (showActionButtons()) {
      @for (document of documents; track document) {
        <ion-button fill="clear" expand="block" (click)="nav.push('user-terms', { type: document.type })">
          {{ document.label | clientText | translate }}
        </ion-button>
      }
    }
  `,
})
export class AppDynamicFormComponent {
  /**
   * A section's title is shown only if it has agreements or a subtitle, so an empty section leaves
   * no lone heading.
   */
  readonly agreementSections = input.required<readonly AgreementSection[]>();
  /**
   * Filled by `addAgreements`; the component only reads controls from it and adds none.
   */
  readonly agreementsForm = input.required<AgreementsForm>();

  protected readonly nav = inject(NavService);
  protected readonly documents = [
    { type: 'AGB', label: text('AGB anzeigen') },
    { type: text('Datenschutzerklärung'), label: text('Datenschutzerklärung anzeigen') },
  ];
  /**
   * The buttons need the terms box in the combined legal section. If an edition puts its terms box
   * in a section of its own, or asks for the business account agreement in that agreement's
   * section, they stay hidden.
   */
  protected readonly showActionButtons = computed(
    () =>
      this.holds(AgreementSectionType.AGBPRIVACYPOLICY, AgreementType.AGB) &&
      !this.holds(AgreementSectionType.BUSINESS_ACCOUNT, AgreementType.BUSINESS_ACCOUNT),
  );

  /**
   * Both must match together: the agreement counts only inside a section of the given type.
   */
  private holds(section: AgreementSectionType, agreement: AgreementType): boolean {
    return this.agreementSections().some(
      ({ type, agreements }) => type === section && agreements.some(({ type }) => type === agreement),
    );
  }
}
