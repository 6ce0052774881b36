/*
 * Assembles the edition record of an end-user app from three sources: look(id), the creditor
 * details and the fixed values below. The agreement part consists of a single terms section.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { termsSection } from '../../templates/consents';
import { markerColors } from '../../templates/marker-colors';

/**
 * The order of the spreads matters: where look and creditor return the same key, creditor wins,
 * and the plain fields win over both. The other and faulted states share one colour value, so a
 * change meant for both has to be made twice.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Orliona Energie AG', 'Hauptstraße 23, 50996 Yssenstedt', 'DE91ZZZ09999990231'),
  title: 'Orliona Energie',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Orliona Energie Kundennummer',
  logo: logoPath(id, 'jpg'),
  mapCenter: { lat: 50.9566, lng: 6.6358 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#93b140',
    occupied: '#3498db',
    other: '#e67e22',
    faulted: '#e67e22',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: true,
  enableExternalId: false,
  agreementSections: [termsSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'kundenservice@orliona.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
