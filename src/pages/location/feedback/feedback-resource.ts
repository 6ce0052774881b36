import { Injectable } from '@angular/core';
import { RestResource } from '@core/rest/rest-resource';
import { text } from '@core/texts/translator';
import type { DisturbanceType } from '@models/location-enums';

export const messageUnconfirmed = text(
  'Der Server hat den Empfang Ihrer Nachricht nicht bestätigt. Möglicherweise ist sie trotzdem angekommen.',
);

/** Carries messages to those who run the charging network. */
@Injectable({ providedIn: 'root' })
export class FeedbackResource extends RestResource {
  submitEmobilityFeedback(subject: string, comment: string) {
    return this.submit('submitEmobilityFeedback', { subject, comment });
  }

  /** `evseId` is the `uid` of a charging point; without one the report is about the whole location. */
  submitEmobilityError(type: DisturbanceType, comment: string, locationId: number, evseId: string | null) {
    return this.submit('submitEmobilityError', { type, comment, locationId, chargePointId: evseId ?? '' });
  }

  private submit(operation: string, query: Readonly<Record<string, string | number>>) {
    return this.call(operation, { context: 'contract', query, form: {} });
  }
}
