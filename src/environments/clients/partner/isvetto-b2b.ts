import { FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  welcomeImagePath,
} from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { shortLegend } from '../../templates/legends';
import { markerColors } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Isvetto Solar AG', 'Am Stadtgraben 48, 97992 Kerbenhafen', 'DE91ZZZ09999990425'),
  ...closedOperations,
  title: 'Isvetto Partnerportal',
  brandName: 'Isvetto Solar Stromkundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('isvetto'),
  welcomeImage: welcomeImagePath(id),
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 49.6605, lng: 10.0707 },
  markerColors: markerColors({
    available: '#26996b',
    occupied: '#1f78c8',
    other: '#d64541',
    faulted: '#d64541',
  }),
  relativeMarkerSize: 1,
  legendEntrys: shortLegend('NON-ROAMING', 'ROAMING'),
  registerIsEnabled: false,
  emailConfirmIsEnabled: true,
  agreementSections: [privacySection()],
  faqUrl: 'https://www.isvetto.example/faq',
  showChargeNowInSideMenu: false,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'service@isvetto.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  lppDisableTicketMenu: false,
});
