import { ConnectorStandard, ConnectorType, CurrentType } from './connector-enums';
import type { SourceText } from './source-text';
import type { TariffZone } from './tariff-zone';

export interface ConnectorEntry {
  readonly standard: ConnectorStandard;
  readonly type: ConnectorType;
  readonly currentType: CurrentType;
  readonly checked: boolean;
}

/** Operators that the filter treats as one; "EVERYTHING_ELSE" stands for all that no group names. */
export interface OperatorGroup {
  readonly label: SourceText;
  readonly operatorIds: readonly string[];
}

/** Which locations the user wants to see; also the form in which the choice is stored. */
export interface LocationFilterValues {
  readonly twentyFourSeven: boolean;
  readonly availableNow: boolean;
  /** Also locations of other networks. */
  readonly roaming: boolean;
  readonly connectors: readonly ConnectorEntry[];
  /** kW */
  readonly power: { readonly lower: number; readonly upper: number };
  readonly tariffZones: readonly { readonly tariff: TariffZone; readonly checked: boolean }[];
  readonly operators: readonly { readonly operator: OperatorGroup; readonly checked: boolean }[];
}

const connector = (
  standard: ConnectorStandard,
  type: ConnectorType = ConnectorType.Socket,
  currentType: CurrentType = CurrentType.AC,
): ConnectorEntry => ({ standard, type, currentType, checked: true });

/** Every standard, in the order in which the filter offers them. */
export const DefaultConnectorFilters: readonly ConnectorEntry[] = [
  connector(ConnectorStandard.CHADEMO, ConnectorType.Cable, CurrentType.DC),
  connector(ConnectorStandard.DOMESTIC_F),
  connector(ConnectorStandard.IEC_62196_T2, ConnectorType.Combo),
  connector(ConnectorStandard.IEC_62196_T2_COMBO, ConnectorType.Cable, CurrentType.DC),
  connector(ConnectorStandard.IEC_80005_3),
  connector(ConnectorStandard.IEC_60309_2_single_16),
  connector(ConnectorStandard.IEC_60309_2_three_16),
  connector(ConnectorStandard.IEC_60309_2_three_32),
  connector(ConnectorStandard.IEC_60309_2_three_64),
  connector(ConnectorStandard.IEC_60309_2_three_128),
];
