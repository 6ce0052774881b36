import { tavekTexts } from '../../families/tavek-texts';

export default tavekTexts;
