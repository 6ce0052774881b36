import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { crashReports, type EditionFields, look } from '../../edition-record';
import {
  advertisingSection,
  contactConsents,
  privacyAcceptance,
  termsSection,
} from '../../templates/consents';
import { markerColors } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Energieversorgung Vormenhagen',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Vormenhagen Kundennummer',
  sentry: crashReports('1.3.480'),
  mapCenter: { lat: 48.3676, lng: 10.8995 },
  markerColors: markerColors({
    available: '#3dc07c',
    occupied: '#fca68c',
    other: '#4e4b48',
    faulted: '#f93b18',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  agreements: [privacyAcceptance, ...contactConsents('E-Mail')],
  agreementSections: [termsSection(), advertisingSection({ title: 'Werbeeinwilligung' })],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.vormenhagen.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'kundenservice@vormenhagen.example',
});
