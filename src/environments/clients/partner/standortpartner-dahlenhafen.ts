import { orvantaPartner } from '../../families/orvanta-partner';

export default orvantaPartner({
  title: 'Stadtwerke Dahlenhafen',
  company: 'Stadtwerke Dahlenhafen GmbH & Co. KG',
  mapCenter: { lat: 48.6484, lng: 13.6258 },
});
