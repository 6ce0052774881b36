import { haldenwerkTexts } from '../../families/haldenwerk-texts';

export default haldenwerkTexts;
