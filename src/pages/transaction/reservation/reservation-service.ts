import { Injectable } from '@angular/core';
import { isRecord } from '@core/rest/envelope';
import { RestResource } from '@core/rest/rest-resource';

@Injectable({ providedIn: 'root' })
export class ReservationService extends RestResource {
  /** Holds a charging point for a key until a local time, "yyyy-MM-dd HH:mm:ss". */
  startEmobilityReservation(chargePointEvse: string, authenticatorId: string, reservationDate: string) {
    return this.call('startEmobilityReservation', {
      context: 'contract',
      form: { chargePointEvse, authenticatorId, reservationDate },
      read: ({ data, messageLocalized }) => ({
        messageLocalized,
        // A reservation that has been made stands, also where the server doesn't say for how long.
        reservationEndDate:
          isRecord(data) && typeof data.reservationEndDate === 'string'
            ? data.reservationEndDate
            : reservationDate,
      }),
    });
  }
}
