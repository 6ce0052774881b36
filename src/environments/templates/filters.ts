import type { LocationFilterSettings } from '../../models/client-edition';
import { ConnectorStandard } from '../../models/connector-enums';

/** Offers only the plugs that cars have. */
export const carFilter: LocationFilterSettings = {
  connectorStandards: [
    ConnectorStandard.DOMESTIC_F,
    ConnectorStandard.CHADEMO,
    ConnectorStandard.IEC_62196_T2,
    ConnectorStandard.IEC_62196_T2_COMBO,
  ],
};

/** Adds tariff zones, a switch for each label with its operators' ids, and one for all other operators. */
export const operatorFilter = (
  operators: Readonly<Record<string, readonly string[]>>,
  othersLabel: string,
): LocationFilterSettings => ({
  ...carFilter,
  useTariffZoneFilter: true,
  operatorFilter: {
    operators: Object.entries({ ...operators, [othersLabel]: ['EVERYTHING_ELSE'] }).map(
      ([label, operatorIds]) => ({ label, operatorIds }),
    ),
  },
});
