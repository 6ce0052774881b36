import { flottaraTexts } from '../../families/flottara-texts';

export default flottaraTexts;
