/** A group of tariffs that the server assigns to locations. */
export interface TariffZone {
  readonly id: number;
  readonly name: string;
  readonly description: string;
}

export const toTariffZone = (row: Omit<TariffZone, 'description'> & Partial<TariffZone>): TariffZone => ({
  ...row,
  description: row.description || 'Beschreibung fehlt',
});
