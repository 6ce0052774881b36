/*
 * Offers the kinds of charging station as large buttons and closes the modal with the AssetType of
 * the one pressed. The template loops over kinds, so a further choice takes one more entry there
 * and no new markup. Nothing is loaded or saved here; acting on the answer is left to the opener.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { closeWith } from '@core/navigation/nav-service';
import { text, TranslatePipe } from '@core/texts/translator';
import { AssetType } from '@models/location-enums';

/** Asks whether a charging station is new or is retrofitted. Opened as a modal. */
@Component({
  selector: 'asset-type-selection',
  imports: [IonContent, PageHeader, TranslatePipe],
  template: `
    <page-header heading="Welche Ladesäule möchten Sie hinzufügen?" [hasMenu]="false" [isClosable]="true" />
    <ion-content>
      <div class="page-form">
        @for (kind of kinds; track kind.type) {
          <button type="button" (click)="close(kind.type)">
            <span>
              <strong>{{ kind.name | translate }}</strong>
              <span class="hint" [innerHTML]="kind.explanation | translate"></span>
            </span>
            <span class="icon icon-lm-forward" aria-hidden="true"></span>
          </button>
        }
      </div>
    </ion-content>
  `,
  styles: `
    button {
      display: flex;
      justify-content: space-between;
      align-items: center;
      gap: var(--space-m);
      width: 100%;
      margin-bottom: var(--space-m);
      padding: var(--space-m);
      border: 2px solid var(--brand-strong);
      border-radius: var(--radius-m);
      background: none;
      color: var(--brand-strong);
      font: inherit;
      line-height: 1.4;
      text-align: start;
    }
    button:hover {
      background: var(--brand-tint);
    }
    strong {
      display: block;
      font-size: var(--text-l);
    }
  `,
  host: { class: 'single-question' },
})
export default class AssetTypeSelection {
  /**
   * The result is the bare enum value, without the name or explanation shown beside it.
   */
  readonly close = closeWith<AssetType>();

  /**
   * The order here is the order on screen. Each type has to be unique, as it is both the track key
   * of the loop and the value returned. Explanations are set as HTML after translation, so their
   * line breaks work, while a tag in a name would show as plain characters.
   */
  protected readonly kinds = [
    {
      type: AssetType.NEW,
      name: text('Neue Ladesäule'),
      explanation: text('Ladesäule mit brivo erworben,<br>z.B. 5402718SWMA'),
    },
    {
      type: AssetType.EXISTING,
      name: text('Vorhandene Ladesäule'),
      explanation: text('Erworbenes Nachrüstpaket oder Ostrivane,<br>z.B. 5402718SW'),
    },
  ];
}
