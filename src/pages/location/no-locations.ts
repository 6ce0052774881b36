import { text } from '@core/texts/translator';

/** What list and map tell somebody who is not signed in when they find nothing. */
export const noLocations = text(
  'Es wurden keine passenden Ladepunkte gefunden. Ggfs. müssen Sie sich einloggen, um verfügbare Ladepunkte in diesem Gebiet angezeigt zu bekommen.',
);

/** What site partners read who have no location of their own yet. */
export const ownNoLocation = text('Sie haben noch keinen Standort');
