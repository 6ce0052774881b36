import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { businessConfirmation, businessSection, privacySection } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Überlandwerk Kormenbrück GmbH', 'Gaswerkstraße 11, 40998 Kormenbrück', 'DE73ZZZ09999990361'),
  ...closedOperations,
  title: 'Überlandwerk Kormenbrück Partner',
  brandName: 'Kormenbrück Kundennummer (optional)',
  logo: logoPath(id),
  welcomeText: 'Herzlich Willkommen beim Überlandwerk Kormenbrück!',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.1066, lng: 6.941 },
  markerColors: markerColorsWithRoaming({
    available: '#62a73b',
    occupied: '#00549f',
    other: '#f09100',
    faulted: '#e30613',
  }),
  registerIsEnabled: true,
  emailConfirmIsEnabled: true,
  agreements: [businessConfirmation],
  agreementSections: [privacySection('Datenschutzbestimmungen'), businessSection()],
  feedbackMailToEmail: 'standortpartner@kormenbrueck.example',
  andCharge: true,
});
