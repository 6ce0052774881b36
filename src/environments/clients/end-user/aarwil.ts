/*
 * Builds the record of one end-user edition from its id; createEdition later lays the build's
 * settings, the id and the wordings over it.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';

/**
 * The spreads come first so that the literal values below win on a key they share.
 * locationHeaderPath is told 'png' here, while other editions leave that argument to its default.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Elektrizitätswerk Aarwil AG', 'Industriestrasse 30, 6099 Aarwil', 'CH82ZZZ09999990199'),
  title: 'Elektrizitätswerk Aarwil',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Aarwil Kundennummer (optional)',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 47.055, lng: 8.3019 },
  mapZoomLevel: 14,
  registerIsEnabled: true,
  registerCountryDefaultId: 190,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.aarwil.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  adhocForward: true,
});
