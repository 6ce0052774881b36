import { Component, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItem } from '@ionic/angular/ion-item';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { PageHeader } from '@components/page-header';
import { closeWith } from '@core/navigation/nav-service';
import { TranslatePipe } from '@core/texts/translator';
import { SuccessFailType } from '@models/screen-enums';

interface Choice {
  readonly data: { readonly id: string | number; readonly name: string };
}

/**
 * Tells how something ended, as a page or as a modal. It closes with nothing from its main button, with an id from
 * its choice, and with "dismiss" from its close button.
 */
@Component({
  selector: 'success-fail',
  imports: [IonButton, IonContent, IonItem, IonSelect, IonSelectOption, PageHeader, TranslatePipe],
  templateUrl: './success-fail.html',
  styleUrl: './success-fail.css',
})
export default class SuccessFailComponent {
  readonly type = input<SuccessFailType>();
  readonly title = input<string>();
  readonly header = input<string>();
  /** May hold markup. */
  readonly text = input<string>();
  readonly buttonText = input<string>();
  readonly buttonIcon = input<string>();
  /** "dismiss" closes; a button with another action does nothing. */
  readonly buttonAction = input<string>();
  readonly buttonDeviderText = input<string>();
  readonly buttonSelectText = input<string>();
  readonly buttonSelectIcon = input<string>();
  readonly selectTitle = input<string>();
  readonly selectOptions = input<readonly Choice[]>();
  readonly dismissEnabled = input(false);

  readonly close = closeWith<Choice['data']['id']>();

  protected readonly selectedOption = signal<Choice['data']['id'] | undefined>(undefined);
  protected readonly icons: Readonly<Record<SuccessFailType, string>> = {
    [SuccessFailType.SUCCESS]: 'icon-lm-check-mark',
    [SuccessFailType.FAIL]: 'icon-lm-close',
    [SuccessFailType.LINK]: 'icon-ios-link',
  };

  protected onButtonClickPrimary(): void {
    if (this.buttonAction() === 'dismiss') void this.close();
  }

  protected onButtonClickSelect(): void {
    void this.close(this.selectedOption());
  }
}
