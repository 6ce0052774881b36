import { brivoTexts } from '../../families/brivo-texts';

export default brivoTexts;
