import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  locationHeaderPath,
  logoPath,
  look,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Energieversorgung Alverhagen GmbH', 'Ringstraße 8, 86990 Alverhagen', 'DE03ZZZ09999990360'),
  ...businessConsents,
  ...closedOperations,
  title: 'Alverhagen Partnerportal',
  brandName: 'Alverhagen Stromkundennummer',
  logo: logoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei der Energieversorgung Alverhagen',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 48.2706, lng: 10.8823 },
  registerIsEnabled: true,
  feedbackMailToEmail: 'service@alverhagen.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppEnableStartStopTransaction: true,
});
