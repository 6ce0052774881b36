import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../models/edition-enums';
import { type EditionFields, type EditionRecord, headerLogoPath, logoPath } from '../edition-record';

type PartnerFields = Partial<EditionFields> & { readonly title: string };

/** A site-partner edition; `fields` replace or add to what all of them have. */
export const partner =
  (fields: PartnerFields): EditionRecord =>
  (id) => ({
    clientType: ClientType.STANDORTPARTNER,
    registerIsEnabled: true,
    brandName: 'Externe Kundennummer',
    dataPrivacyDialogEnabled: true,
    cssTheme: `theme-${id}`,
    headerLogo: headerLogoPath(id),
    logo: logoPath(id),
    mapZoomLevel: 10,
    orderRfidIsEnabled: OrderRfidMode.DISABLED,
    activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
    feedbackIsEnabled: FeedbackMode.ENABLED,
    ...fields,
  });

/** A site partner who looks at the locations while somebody else runs them. */
export const closedPartner = (fields: PartnerFields): EditionRecord =>
  partner({
    registerIsEnabled: false,
    lppDisableNewLocation: true,
    lppDisableTariffChange: true,
    lppDisableNewChargingStations: true,
    lppDisableChargingPointChanges: true,
    lppDisableAdHocQrSticker: true,
    ...fields,
  });

/** Lends API root and key to a network app while its user has not yet picked an edition. */
export const partnerNetwork: EditionRecord = () => ({
  title: '',
  brandName: '',
  clientType: ClientType.STANDORTPARTNER,
  registerIsEnabled: false,
  dataPrivacyDialogEnabled: true,
});
