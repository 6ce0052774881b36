import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { PopoverInfoComponent } from '@components/popover-info';

/** What a phone shows in place of a popover with an explanation. Opened as a modal. */
@Component({
  selector: 'information-popover-selector',
  imports: [IonContent, PageHeader, PopoverInfoComponent],
  template: `
    <page-header [heading]="title()" [hasMenu]="false" [isClosable]="true" />
    <ion-content><popover-info [popoverInfo]="message()" /></ion-content>
  `,
})
export default class InformationPopoverSelectorComponent {
  readonly title = input.required<string>();
  /** May hold markup. */
  readonly message = input.required<string>();
}
