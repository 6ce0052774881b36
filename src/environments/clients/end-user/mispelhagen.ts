/*
 * Builds the settings of the Stadtwerke Mispelhagen edition from its creditor and its own fields,
 * without look.
 */
import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, logoPath } from '../../edition-record';
import { fullLegend } from '../../templates/legends';
import { markerColors } from '../../templates/marker-colors';

/**
 * The theme name is a literal and does not follow the id, unlike both logo paths. externalIdRegEx
 * takes three letters and then exactly four or seven digits: abc1234 and abc1234567 match,
 * abc12345 does not.
 */
export default (id: string): EditionFields => ({
  ...creditor('Stadtwerke Mispelhagen GmbH', 'Hauptstraße 1, 50990 Mispelhagen', 'DE86ZZZ09999990321'),
  title: 'Stadtwerke Mispelhagen',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  cssTheme: 'theme-mispelhagen-emobil',
  headerLogo: headerLogoPath(id),
  logo: logoPath(id),
  mapZoomLevel: 15,
  markerColors: markerColors({
    available: '#76b82a',
    occupied: '#00549f',
    other: '#707880',
    faulted: '#d64541',
  }),
  legendEntrys: fullLegend('Mispelhagen'),
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  enableExternalId: false,
  externalIdRegEx: /^([a-zA-Z]{3})(\d{4}$|\d{7}$)/,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
});
