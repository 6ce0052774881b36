/*
 * Builds the fields of a site partner edition that defines both its marker colours and the legend
 * captions explaining them. Consents are combined from a business confirmation and contact
 * consents.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { advertisingSection, businessConfirmation, contactConsents } from '../../templates/consents';
import { legendRows } from '../../templates/legends';
import { markerColors } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * Colours and captions use the same four state keys, so a state renamed or added in one belongs in
 * the other. contactConsents returns a list, and spreading it keeps agreements flat; without the
 * dots it would nest an array inside.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Überlandwerk Elmsenhude GmbH', 'Lindenallee 6, 50997 Elmsenhude', 'DE23ZZZ09999990388'),
  ...closedOperations,
  title: 'Überlandwerk Elmsenhude Partner',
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
  passwordForgottenIsEnabled: true,
  agreements: [businessConfirmation, ...contactConsents('E-Mail')],
  agreementSections: [advertisingSection()],
  feedbackMailToEmail: 'emobil@elmsenhude.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: false,
});
