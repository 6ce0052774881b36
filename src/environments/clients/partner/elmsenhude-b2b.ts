import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { advertisingSection, businessConfirmation, contactConsents } from '../../templates/consents';
import { legendRows } from '../../templates/legends';
import { markerColors } from '../../templates/marker-colors';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Überlandwerk Elmsenhude GmbH', 'Lindenallee 6, 50997 Elmsenhude', 'DE23ZZZ09999990388'),
  ...closedOperations,
  title: 'Überlandwerk Elmsenhude Partner',
  clientType: ClientType.STANDORTPARTNER,
  welcomeImage: '',
  mapCenter: { lat: 50.8309, lng: 6.9045 },
  mapZoomLevel: 12,
  markerColors: markerColors({
    available: '#2ea043',
    occupied: '#3c82d2',
    other: '#707880',
    faulted: '#e30613',
  }),
  legendEntrys: legendRows({
    available: 'VERFÜGBAR',
    occupied: 'BELEGT',
    other: 'UNBEKANNT',
    faulted: 'FEHLERHAFT',
  }),
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  passwordForgottenIsEnabled: true,
  agreements: [businessConfirmation, ...contactConsents('E-Mail')],
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'emobil@elmsenhude.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: false,
});
