import { text } from '@core/texts/translator';
import type { Controller } from '@models/location-tree';

/** The part of a `success-fail` dialog that offers a location's controllers, where it has any, and a new one. */
export const controllerChoice = (controllers: readonly Controller[]) => ({
  ...(controllers.length && {
    selectTitle: text('Steuergerät: '),
    selectOptions: controllers,
    buttonSelectText: text('Bestehendes Steuergerät nutzen'),
    buttonSelectIcon: 'lm-repeat' as const,
    buttonDeviderText: text('Das richtige Steuergerät ist nicht gelistet?'),
  }),
  buttonText: text('Neues Steuergerät hinzufügen'),
  buttonIcon: 'lm-plus' as const,
});
