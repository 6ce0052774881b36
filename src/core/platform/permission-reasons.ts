/** Marks a source text, as the translator's does. The build tools read this file and can't load Angular. */
const text = (key: string) => key;

/** What iOS shows when it asks for a permission; `npm run native` puts them into the project in every language. */
export const permissionReasons = {
  camera: text('Mit der Kamera scannen Sie den QR-Code am Ladepunkt.'),
  nfc: text('Mit NFC lesen Sie den Chip am Ladepunkt.'),
  location: text('Mit Ihrer Position zeigt die App Ladestationen in Ihrer Nähe.'),
};

export const cameraRefused = text(
  'Bitte erlauben Sie dieser App in den Einstellungen Ihres Geräts die Nutzung der Kamera.',
);

/** What the scanner on an iPhone says where the camera was refused. It has it in English alone. */
export const scannerTexts = {
  'Camera Access Not Enabled': text('Kein Zugriff auf die Kamera'),
  'To continue, please go to the Settings app and enable it.': cameraRefused,
  Settings: text('Einstellungen'),
  OK: text('OK'),
};
