import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, contactConsents } from '../../templates/consents';
import { markerColors } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energieversorgung Espenstedt GmbH', 'Hafenstraße 48, 51996 Espenstedt', 'DE28ZZZ09999990298'),
  title: 'Energieversorgung Espenstedt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Espenstedt Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 50.9961, lng: 7.1305 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#76b82a',
    occupied: '#0084c2',
    other: '#b22234',
    faulted: '#b22234',
  }),
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: true,
  agreements: contactConsents('Telefon', 'E-Mail'),
  agreementSections: [advertisingSection({ subtitle: '' })],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'emobil@espenstedt.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
