import { everywhere } from '../../templates/texts';

export default everywhere({
  'Hinweis zum Roaming-Tarifwechsel':
    'Den Roaming-Tarif legen Sie beim Anlegen des Standorts fest. Eine Änderung gilt ab dem Ersten des folgenden Monats: Bitte wenden Sie sich dafür an brivo@korvelin.example.',
  'Standort anlegen': 'Teststandort anlegen',
  'Homecharger anlegen': 'Wallbox anlegen',
});
