export interface TariffZone {
  readonly id: string;
  readonly name: string;
  readonly description: string;
}

export const toTariffZone = (row: Omit<TariffZone, 'description'> & Partial<TariffZone>): TariffZone => ({
  ...row,
  description: row.description || 'Beschreibung fehlt',
});
