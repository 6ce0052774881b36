import { everywhere } from '../../templates/texts';

export default everywhere({
  'Hinweis zum Roaming-Tarifwechsel':
    'Den Roaming-Tarif legen Sie mit dem Standort fest. Eine Änderung ist zum Ersten des folgenden Monats möglich: Bitte wenden Sie sich dafür an brivo@korvelin.example.',
  'Standort anlegen': 'Messestandort anlegen',
  'Homecharger anlegen': 'Wallbox anlegen',
});
