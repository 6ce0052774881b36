/*
 * Presents a result and offers a main button and a choice from a list. The opener sets everything
 * through inputs. Both handlers end it through close, whose value tells the opener which way was
 * taken: the chosen option or 'button'.
 */
import { Component, computed, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { SelectField } from '@components/forms/select-field';
import { PageHeader } from '@components/page-header';
import { closeWith } from '@core/navigation/nav-service';
import { TranslatePipe } from '@core/texts/translator';
import type { IconName } from '@models/icon-names';
import { SuccessFailType } from '@models/screen-enums';

interface Choice {
  readonly id: string;
  readonly name: string;
}

/** The chosen option or the main button; nothing when the modal was dismissed. */
type Ending = Choice | 'button';

/** Tells how something ended, as a page or as a modal. */
@Component({
  selector: 'success-fail',
  imports: [IonButton, IonContent, PageHeader, SelectField, TranslatePipe],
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
  readonly buttonIcon = input<IconName>();
  /** "dismiss" closes; a button with another action does nothing. */
  readonly buttonAction = input<string>();
  readonly buttonDeviderText = input<string>();
  readonly buttonSelectText = input<string>();
  readonly buttonSelectIcon = input<IconName>();
  readonly selectTitle = input<string>();
  readonly selectOptions = input<readonly Choice[]>();
  readonly dismissEnabled = input(false);

  readonly close = closeWith<Ending>();

  /**
   * An option with id 7 and name Depot is labelled "7 : Depot". The whole option is the value, so
   * the opener gets the object back and not just its id. Without selectOptions the result is
   * undefined.
   */
  protected readonly options = computed(() =>
    this.selectOptions()?.map((value) => ({ value, label: `${value.id} : ${value.name}` })),
  );
  protected readonly choice = new FormControl<Choice | null>(null);
  /**
   * Must stand below choice, which it reads. It is undefined until the first change, since
   * valueChanges does not send the initial null.
   */
  protected readonly selectedOption = toSignal(this.choice.valueChanges);
  protected readonly icons: Readonly<Record<SuccessFailType, IconName>> = {
    [SuccessFailType.SUCCESS]: 'lm-check-mark',
    [SuccessFailType.FAIL]: 'lm-close',
    [SuccessFailType.LINK]: 'ios-link',
  };

  protected onButtonClickPrimary(): void {
    if (this.buttonAction() === 'dismiss') void this.close('button');
  }

  protected onButtonClickSelect(): void {
    // An empty field may hold null, which is turned into undefined; to the opener that is the same
    // as a dismissal.
    void this.close(this.selectedOption() ?? undefined);
  }
}
