import { ActivateRfidMode, AgreementSectionType, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, welcomeImagePath } from '../../edition-record';
import { businessConfirmation, businessSection, privacyAcceptance, privacySection } from '../../templates/consents';

export default (id: string): EditionFields => ({
...creditor('Stadtwerke Fennenhude GmbH', 'Werkstraße 8, 86991 Fennenhude', 'DE48ZZZ09999990423'),
title: 'Fennenhude Standortpartner',
clientType: ClientType.STANDORTPARTNER,
brandName: 'Stadtwerke Fennenhude Stromkundennummer',
cssTheme: 'theme-sp-fennenhude',
headerLogo: `assets/img/${id}.png`,
welcomeImage: welcomeImagePath(id),
welcomeText: 'Willkommen in der Standortpartner-App von Stadtwerke Fennenhude',
locationHeader: locationHeaderPath(id, 'png'),
locationHeaderRoaming: locationHeaderPath(`${id}-roaming`),
mapCenter: { lat: 48.4048, lng: 10.8290 },
mapZoomLevel: 10,
relativeMarkerSize: 0.7,
registerIsEnabled: true,
registerCountryDefaultId: 48,
registerDayOfBirthIsEnabled: false,
emailConfirmIsEnabled: true,
passwordForgottenIsEnabled: false,
agreements: [{ ...privacyAcceptance, section: AgreementSectionType.PRIVACYPOLICY }, businessConfirmation],
agreementSections: [privacySection('Privacy Policy'), businessSection()],
dataPrivacyDialogEnabled: true,
faqUrl: 'https://www.fennenhude.example/elektromobilitaet',
feedbackIsEnabled: FeedbackMode.ENABLED,
orderRfidIsEnabled: OrderRfidMode.DISABLED,
activateRfidIsEnabled: ActivateRfidMode.DISABLED,
lppDisableNewLocation: true,
lppDisableTicketMenu: true,
lppEnableStartStopTransaction: false,
});
