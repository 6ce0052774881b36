/*
 * Builds the playground edition record from three spreads, look(id), creditor data and the
 * invitation template, followed by the client's own fields, which win over all of them.
 */
import { ClientType, FeedbackMode, KestoType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { invitations } from '../../templates/employer';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * Keep new overrides below the invitations spread, or the template could replace them. Theme and
 * logo follow the id passed in, while the title and creditor stay fixed.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Wieselwinkel GmbH', 'Am Stadtgraben 26, 97991 Wieselwinkel', 'DE07ZZZ09999990288'),
  ...invitations,
  title: 'Stadtwerke Wieselwinkel Playground',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Wieselwinkel Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 50.0473, lng: 10.2301 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming({
    available: '#2ea043',
    occupied: '#1f78c8',
    other: '#878787',
    faulted: '#e30613',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  kestoType: KestoType.B2C_AND_EMPLOYEE,
});
