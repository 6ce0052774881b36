import type { LocationModel } from '@models/location';

/** What the details page is told of a location that is on screen already. */
export const detailsOf = (location: LocationModel) => ({
  location,
  countryId: location.country,
  operatorId: location.operator?.id ?? location.operatorId,
  locationId: location.id,
});
