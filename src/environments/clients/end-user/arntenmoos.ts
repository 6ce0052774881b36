/*
 * Builds an end-user record that sets cssTheme and headerLogo itself instead of spreading
 * look(id).
 */
import { ClientType } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';
import { contactConsents, privacyAcceptance } from '../../templates/consents';

/**
 * privacyAcceptance goes in as the shared object, not as a copy, so deepFreeze in assemble.ts
 * freezes it for its other users too. contactConsents gives a list and is therefore spread behind
 * it.
 */
export default (id: string): EditionFields => ({
  ...creditor(
    'Stadtwerke Arntenmoos GmbH & Co. KG',
    'Turbinenweg 28, 50993 Arntenmoos',
    'DE98ZZZ09999990202',
  ),
  title: 'Arntenmoos mobil',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Arntenmoos Vertragskonto',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  mapCenter: { lat: 50.831, lng: 6.9086 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  agreements: [privacyAcceptance, ...contactConsents('E-Mail')],
  dataPrivacyDialogEnabled: true,
});
