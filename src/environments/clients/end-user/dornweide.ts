/*
 * Builds an end-user record that sets its theme and images one by one instead of calling look(id).
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  logoPath,
} from '../../edition-record';

/**
 * The theme and the three images depend on the id: 'abc' gives 'theme-abc'. headerLogoPath is told
 * 'jpg' while logoPath and locationHeaderPath use their defaults, so swapping the header logo for
 * another image type means a change here.
 */
export default (id: string): EditionFields => ({
  ...creditor('Dornweide Energiedienste GmbH', 'Gaswerkstraße 9, 53997 Dornweide', 'DE09ZZZ09999999903'),
  title: 'Stadtwerke Dornweide',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Dornweide Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 50.818204, lng: 7.151376 },
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.ladefeld.example/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'emobil@dornweide.example',
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
});
