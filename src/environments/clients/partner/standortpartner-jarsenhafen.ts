import {
  creditor,
  type EditionFields,
  locationHeaderPath,
  logoPath,
  look,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Überlandwerk Jarsenhafen GmbH', 'Industriestraße 39, 04993 Jarsenhafen', 'DE78ZZZ09999990368'),
  ...businessConsents,
  ...closedOperations,
  title: 'Überlandwerk Jarsenhafen Partner',
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen im Partnerportal des Überlandwerks Jarsenhafen',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.2365, lng: 12.724 },
  markerColors: markerColorsWithRoaming({
    available: '#008d4c',
    occupied: '#2e5caa',
    other: '#d64541',
    faulted: '#d64541',
  }),
  registerIsEnabled: true,
  emailConfirmIsEnabled: false,
  feedbackMailToEmail: 'standortpartner@jarsenhafen.example',
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
