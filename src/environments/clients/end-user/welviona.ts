/*
 * Builds a standalone edition record from an id, with creditor data spread in first and the
 * client's own fields written over it. The theme and header logo depend on the id; the remaining
 * values are fixed here.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * With the id welviona, cssTheme becomes theme-welviona and headerLogo assets/img/welviona.png, so
 * a renamed id needs a matching theme and image. The company name passed to companyConsents
 * repeats the creditor name; change both together.
 */
export default (id: string): EditionFields => ({
  ...creditor('Welviona Solar AG', 'Am Stadtgraben 48, 50995 Arntenwinkel', ''),
  title: 'Welviona Solar',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Welviona Solar Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: `assets/img/${id}.png`,
  mapCenter: { lat: 50.8265, lng: 6.9699 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming({
    available: '#26996b',
    occupied: '#1f78c8',
    other: '#e30613',
    faulted: '#e30613',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: true,
  passwordForgottenIsEnabled: true,
  agreements: companyConsents('Welviona Solar AG', 'E-Mail'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.DISABLED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
