/*
 * Builds the record of a test edition of the type B2C_AND_EMPLOYEE, with the shared invitation
 * fields spread in beneath its own values.
 */
import { ClientType, FeedbackMode, KestoType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { invitations } from '../../templates/employer';
import { markerColors, signalPalette } from '../../templates/marker-colors';

/**
 * The palette is copied before available is replaced: the result has '#57a639' for available and
 * signalPalette's colours for the rest, and the shared palette stays as it is for editions that
 * pass it unchanged. The other way round, an available colour in signalPalette would win.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Bleienmoos GmbH', 'Gaswerkstraße 45, 04997 Bleienmoos', 'DE04ZZZ09999990245'),
  ...invitations,
  title: 'Bleienmoos mobil Test',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Bleienmoos Kundennummer',
  mapCenter: { lat: 51.3644, lng: 12.7479 },
  markerColors: markerColors({ ...signalPalette, available: '#57a639' }),
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: true,
  enableExternalId: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'kundenservice@bleienmoos.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  kestoType: KestoType.B2C_AND_EMPLOYEE,
});
