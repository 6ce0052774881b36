import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { advertisingSection, channelConsents, voluntaryLead } from '../../templates/consents';
import { markerColorsWithRoaming, signalPalette } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Vellenreuth GmbH', 'Industriestraße 60, 97999 Vellenreuth', 'DE85ZZZ09999990242'),
  title: 'Stadtwerke Vellenreuth',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 49.9947, lng: 9.5667 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming(signalPalette),
  registerIsEnabled: true,
  registerTelephoneIsEnabled: true,
  externalIdRegEx: /^$|^\d{9}$/,
  agreements: channelConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [
    advertisingSection({
      subtitle: voluntaryLead,
    }),
  ],
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@vellenreuth.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
