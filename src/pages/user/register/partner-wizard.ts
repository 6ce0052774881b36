/*
 * Holds the form, the bank data and the agreements that the registration steps of a site partner
 * share. The top-level groups of the form are the steps. Signals follow the choice of usage and of
 * a deviating billing address, and an effect enables or disables the dependent controls
 * accordingly. Loaded agreements are sorted into two places in the form, after which the effect
 * runs again.
 */
import { effect, inject } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';
import { followControl } from '@core/forms/follow-control';
import { Loader } from '@core/loading/loader';
import { text } from '@core/texts/translator';
import { AgreementSectionType as Section } from '@models/edition-enums';
import { Usage } from '@models/session-enums';
import { map } from 'rxjs';
import { SepaData } from '../bank/sepa-data';
import { addAgreements, AgreementControlService, type AgreementSection } from './agreements';
import { partnerForm, setEnabled } from './register-forms';

/**
 * A section whose type is neither listed here nor BUSINESS_ACCOUNT lands in neither list of
 * `distribute` and gets no controls from it.
 */
const lastSections: readonly Section[] = [
  Section.ADVERTISEMENT,
  Section.PRIVACYPOLICY,
  Section.AGBPRIVACYPOLICY,
];

/** All that a site partner enters. It outlives the pages of the steps, so that a step back loses nothing. */
export class PartnerWizard {
  /**
   * The fields call inject, so the wizard has to be created in an injection context, for example
   * in a component's field initialiser.
   */
  private readonly agreementControlService = inject(AgreementControlService);

  readonly offersPrivateUse = inject(ClientResource).getLppEnableRegisterAsPrivate();
  readonly sepa = new SepaData();
  /**
   * Needs `sepa` first. The bank form becomes a group of this form as the same object, so both see
   * the same entries.
   */
  readonly form = partnerForm(this.sepa.form);
  /**
   * The order of the keys in partnerForm decides the order of the steps; moving a group there
   * renumbers them.
   */
  readonly steps = Object.values(this.form.controls);

  readonly isBusiness = followControl(
    () => this.form.controls.person.controls.usage,
    ({ value }) => value === Usage.Business,
  );
  readonly hasBillingAddress = followControl(
    () => this.form.controls.billingAddress.controls.isDeviating,
    ({ value }) => value,
  );

  /** Those of a business stand with its address, the others in the last step. */
  readonly agreementSections = new Loader(
    () =>
      this.agreementControlService.getAgreementSections().pipe(map((sections) => this.distribute(sections))),
    { failure: text('Das Formular konnte nicht vollständig geladen werden.') },
  );

  constructor() {
    const { person, companyData, billingAddress } = this.form.controls;
    const { recipient } = billingAddress.controls;
    const { company, dateOfBirth } = recipient.controls.personalData.controls;
    effect(() => {
      // The agreements bring controls, which begin enabled.
      this.agreementSections.value();
      setEnabled(person.controls.personalData.controls.company, this.isBusiness());
      // Disabling the group takes its required VAT number and the business agreements out of
      // validation, which would otherwise hold up a private partner.
      setEnabled(companyData.controls.business, this.isBusiness());
      // Enabling a group enables all its descendants, so the two exceptions below have to follow
      // it.
      setEnabled(recipient, this.hasBillingAddress());
      // Both conditions are needed: enabling a child of a disabled group would make the group
      // count as enabled again.
      setEnabled(company, this.hasBillingAddress() && this.isBusiness());
      dateOfBirth.disable();
    });
  }

  /**
   * Besides sorting the sections, this adds their controls to the form. The privacy flag looks at
   * the last step's sections only.
   */
  private distribute(sections: readonly AgreementSection[]) {
    const business = sections.filter(({ type }) => type === Section.BUSINESS_ACCOUNT);
    const last = sections.filter(({ type }) => lastSections.includes(type));
    addAgreements(this.form.controls.companyData.controls.business.controls.agreements, business);
    addAgreements(this.form.controls.agreements, last);
    return { business, last, hasPrivacyPolicy: last.some(({ type }) => type === Section.PRIVACYPOLICY) };
  }
}
