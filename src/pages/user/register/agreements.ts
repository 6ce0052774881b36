/*
 * Builds the list of agreement boxes for a registration and the form controls that belong to them.
 * The edition's sections and agreements are read at once, the privacy policy is awaited, and
 * `arrangeAgreements` merges them with the usual legal boxes. `addAgreements` then has to run on
 * the result before boxes are rendered, since each box looks up its control by agreement type.
 */
import { inject, Injectable } from '@angular/core';
import { FormControl, type FormRecord } from '@angular/forms';
import { ClientResource } from '@core/editions/client-resource';
import { FormValidators } from '@core/forms/form-validators';
import { TermResource } from '@core/session/term-resource';
import { text } from '@core/texts/translator';
import type { AgreementEntry, AgreementSectionEntry } from '@models/client-edition';
import { AgreementSectionType as Section, AgreementType } from '@models/edition-enums';
import { map, type Observable } from 'rxjs';

export type Agreement = Required<AgreementEntry>;

export interface AgreementSection extends AgreementSectionEntry {
  readonly agreements: readonly Agreement[];
}

/** A tick for each type of agreement. */
export type AgreementsForm = FormRecord<FormControl<boolean>>;

const terms: Agreement = {
  type: AgreementType.AGB,
  section: Section.AGBPRIVACYPOLICY,
  text: text('Ich akzeptiere die aktuell gültigen AGB.'),
  required: true,
  order: 1,
};

const privacyPolicy: Agreement = {
  type: AgreementType.PRIVACYPOLICY,
  section: Section.PRIVACYPOLICY,
  text: text('Ich habe die aktuell gültige Datenschutzerklärung zur Kenntnis genommen.'),
  required: true,
  order: 2,
};

/**
 * Any one of these sections in an edition is enough to keep the default legal section from being
 * added.
 */
const legalSections: readonly Section[] = [Section.AGBPRIVACYPOLICY, Section.PRIVACYPOLICY, Section.AGB];

/**
 * A missing order counts as 0 and so comes before positive ones; equal orders keep their sequence,
 * as the sort is stable.
 */
const byOrder = (a: { order?: number }, b: { order?: number }) => (a.order ?? 0) - (b.order ?? 0);

/** The edition's agreements in its sections, completed by those that every registration needs. */
export function arrangeAgreements(
  ownSections: readonly AgreementSectionEntry[],
  ownAgreements: readonly AgreementEntry[],
  hasPrivacyPolicy: boolean,
): AgreementSection[] {
  // An order of 0 counts as missing too, and the position stands in: the second entry with order 0
  // gets 2.
  const own = ownAgreements.map((entry, at): Agreement => ({
    type: entry.type ?? AgreementType.UNDEFINED,
    section: entry.section ?? Section.UNDEFINED,
    text: entry.text,
    required: !!entry.required,
    order: entry.order || at + 1,
  }));
  const usual = hasPrivacyPolicy ? [terms, privacyPolicy] : [terms];
  // An own agreement displaces the usual one of its type, even if it is optional. Own ones stand
  // first, so at equal order they precede the usual.
  let left = [...own, ...usual.filter(({ type }) => !own.some((other) => other.type === type))].sort(byOrder);

  // `toSorted` makes a copy, so the push below leaves the edition's own list alone.
  const entries = ownSections.toSorted(byOrder);
  if (!entries.some(({ type }) => legalSections.includes(type)))
    entries.push({ type: Section.AGBPRIVACYPOLICY, title: text('AGB & Datenschutzerklärung') });

  const sections = entries.map((entry) => {
    const agreements = left.filter(({ section }) => section === entry.type);
    // Taking out by type also drops the same type from later sections: a `tel` box in `advert`
    // removes one meant for another section.
    left = left.filter(({ type }) => !agreements.some((taken) => taken.type === type));
    return { ...entry, agreements };
  });
  // Whatever found no section still has to be shown, such as the terms where an edition has only a
  // privacy policy section.
  return left.length ? [...sections, { type: Section.UNDEFINED, title: '', agreements: left }] : sections;
}

/** Gives the form an empty box for each agreement of the sections. */
export function addAgreements(form: AgreementsForm, sections: readonly AgreementSection[]): void {
  // `setControl` replaces a control of the same name, so a second run clears the ticks.
  for (const { type, required } of sections.flatMap(({ agreements }) => agreements)) {
    const validators = required ? FormValidators.checkboxTrue(type) : null;
    form.setControl(type, new FormControl(false, { nonNullable: true, validators }));
  }
}

/** What a registration asks its user to agree to. */
@Injectable({ providedIn: 'root' })
export class AgreementControlService {
  private readonly clientResource = inject(ClientResource);
  private readonly termResource = inject(TermResource);

  /** Loads the privacy policy, to learn whether there is one. */
  getAgreementSections(): Observable<readonly AgreementSection[]> {
    const sections = this.clientResource.getAgreementSections() ?? [];
    const agreements = this.clientResource.getAgreements() ?? [];
    // A missing policy only leaves out the usual box; the edition's own entries stay.
    return this.termResource
      .getActivePrivacyPolicy()
      .pipe(map((policy) => arrangeAgreements(sections, agreements, !!policy)));
  }
}
