import { afterNextRender, Component, ElementRef, input, viewChild } from '@angular/core';
import { PageHeader } from '@components/page-header';
import { closeWith } from '@core/navigation/nav-service';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { componentOnReady } from '@ionic/core/components';
import type { SummaryGroup } from './summaries';

/** What a registration is about to send, for a last look. */
@Component({
  selector: 'review-register-data',
  imports: [ClientTextPipe, IonButton, IonContent, IonFooter, PageHeader, TranslatePipe],
  templateUrl: './review-register-data.html',
  styleUrl: './review-register-data.css',
})
export default class ReviewRegisterDataComponent {
  readonly groups = input.required<readonly SummaryGroup[]>();

  readonly close = closeWith<{ submit: boolean }>();

  private readonly footer = viewChild.required<IonFooter, ElementRef<HTMLElement>>(IonFooter, {
    read: ElementRef,
  });

  /** Ionic makes every footer a landmark as it renders it, and the wizard beneath has one already. */
  constructor() {
    afterNextRender(() => {
      const footer = this.footer().nativeElement;
      componentOnReady(footer, () => (footer.role = 'none'));
    });
  }
}
