/*
 * Builds the edition record of one end-user app from the id passed in. The id goes to look and
 * logoPath, four state colours go through markerColors, and the remaining values are fixed here.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, logoPath, look } from '../../edition-record';
import { markerColors } from '../../templates/marker-colors';

/**
 * look(id) is spread first, so a field written below it replaces one of the same name. Moving the
 * spread to the end would reverse that.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Orlika Autostrom',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Orlika Energie Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 48.3563, lng: 10.9768 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#62a73b',
    occupied: '#2e5caa',
    other: '#f09100',
    faulted: '#d64541',
  }),
  relativeMarkerSize: 0.8,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.voltessa.example/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@orlika.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  employerInvitationCodesEnabled: true,
  employerInvitationUrl: 'https://orlika.laden.example',
});
