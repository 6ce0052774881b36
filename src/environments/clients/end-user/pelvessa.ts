/*
 * Builds an end-user edition record from an id and adds links to the operator's website: one
 * single menu item and a group with one entry for ordering a charging card.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

/**
 * The address for ordering a card is written twice, in the menu group and in externalRfidOrderUrl.
 * Both have to change together, or the two ways to order would lead to different pages.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Pelvessa GmbH', 'Mühlweg 5, 97997 Pellenhagen', 'DE37ZZZ09999990330'),
  title: 'Pelvessa',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Pelvessa Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 49.8679, lng: 10.2223 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.5,
  registerIsEnabled: true,
  faqUrl: 'https://www.pelvessa.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  optionalMenuItem: {
    title: 'Marktplatz',
    url: 'https://www.pelvessa.example/marktplatz',
    icon: 'lm-marketplace',
  },
  optionalMenuItemsGroup: [
    {
      label: 'Ladekarte bestellen',
      icon: 'lm-blank',
      showIsAuthenticated: true,
      externalUrl: 'https://www.pelvessa.example/ladekarte',
    },
  ],
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  externalRfidOrderUrl: 'https://www.pelvessa.example/ladekarte',
  adhocForward: true,
});
