/*
 * Leads the user through the edition's introduction slides and records that the introduction is
 * finished. Each step forward moves the slide show on until the last slide, where it ends the
 * wizard instead. Ending shows a toast, waits a moment, stores the flag and then announces the
 * end, unless the user has gone elsewhere.
 */
import { Component, computed, inject, signal, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { PageHeader } from '@components/page-header';
import { SlideShow } from '@components/slide-show';
import { ClientResource } from '@core/editions/client-resource';
import { EventBus } from '@core/events';
import { UserPlace } from '@core/navigation/user-place';
import { Utilities } from '@core/overlays/utilities';
import { AppStorage, introductionFinishedKey } from '@core/storage/app-storage';
import { text, TranslatePipe } from '@core/texts/translator';

const farewell = 1500; // ms

/** Explains the app to those who are new to it. */
@Component({
  selector: 'introduction-wizard',
  imports: [IonButton, IonContent, IonFooter, PageHeader, SlideShow, TranslatePipe],
  templateUrl: './introduction-wizard.html',
  styleUrl: './introduction-wizard.css',
})
export default class IntroductionWizardComponent {
  private readonly storage = inject(AppStorage);
  private readonly events = inject(EventBus);
  private readonly place = inject(UserPlace);
  private readonly utilities = inject(Utilities);
  private readonly slideShow = viewChild.required(SlideShow);

  protected readonly wizardSlides = inject(ClientResource).getIntroductionWizard()?.slides ?? [];
  protected readonly currentSlide = signal(0);
  /**
   * With three slides index 2 is the last. Without slides 0 >= -1 holds, so the next step ends the
   * wizard at once.
   */
  protected readonly isOnLastSlide = computed(() => this.currentSlide() >= this.wizardSlides.length - 1);

  protected goToSlide(index: number): void {
    this.slideShow().slideTo(index);
  }

  protected showNextSlide(): void {
    if (this.isOnLastSlide()) this.endWizard();
    else this.goToSlide(this.currentSlide() + 1);
  }

  protected endWizard(): void {
    this.utilities.displayToastEvenPageChange(
      text('Sie können diese Einführung später erneut über das Menü aufrufen'),
      { identifier: 'wizarddismissed', duration: 4000 },
    );
    // Called before the wait, because its answer is needed after the delay and the write. The flag
    // is stored either way; only the event depends on the user still being here.
    const hasStayed = this.place.watch();
    setTimeout(async () => {
      await this.storage.set(introductionFinishedKey, true);
      if (hasStayed()) this.events.publish('introductionWizard:finished');
    }, farewell);
  }
}
