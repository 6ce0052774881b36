import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import {
  advertisingSection,
  channelConsents,
  consentLead,
  privacySection,
  termsSection,
} from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Stieglenzell GmbH', 'Alte Poststraße 4, 04991 Stieglenzell', 'DE67ZZZ09999990275'),
  title: 'Stadtwerke Stieglenzell',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Stieglenzell Kundennummer',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.2991, lng: 12.213 },
  registerIsEnabled: true,
  registerTelephoneIsEnabled: false,
  agreements: channelConsents('E-Mail'),
  agreementSections: [
    privacySection('Hinweise zur Verarbeitung personenbezogener Daten beim Laden'),
    termsSection('AGB und Datenschutzerklärung'),
    advertisingSection({ subtitle: consentLead('Stadtwerke Stieglenzell GmbH') }),
  ],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
