/** Country, operator and rest of an EVSE id; anything may follow. */
export const EvseIdPattern = /^([A-Z]{2}|\+[0-9]{2,3})\*?([A-Z0-9]{3})\*?E?([A-Z0-9][A-Z0-9*]{0,30})/;

/** Bank, country, location and branch of a business identifier code. */
export const BicPattern = /^[a-z]{4}[a-z]{2}[2-9a-z][0-9a-np-z](?:xxx|[0-9a-wyz][0-9a-z]{2})?$/i;
