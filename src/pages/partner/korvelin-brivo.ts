import { inject } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';
import { ClientId } from '@models/edition-enums';

/** Two editions have rules of their own on the partner's pages. */
export function isKorvelinBrivo(): boolean {
  const id = inject(ClientResource).getClientId();
  return (
    id === ClientId.STANDORTPARTNER_KORVELIN_BRIVO ||
    id === ClientId.STANDORTPARTNER_KORVELIN_BRIVO_PLAYGROUND
  );
}
