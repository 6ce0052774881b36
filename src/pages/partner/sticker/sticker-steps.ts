/*
 * Four steps bind a QR sticker to a charging point: make the point blink, find it, attach the
 * sticker and confirm its short id. They take no inputs; the point comes from
 * `StandortpartnerResource`, where it has to be set before the first step is created.
 * `MultiStepService` moves the slides on. The first step sends a request along the way, the next
 * two just move on, and the last sends the short id and closes.
 */
import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { EvseInputComponent } from '@components/evse-input';
import { ClientResource } from '@core/editions/client-resource';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { MultiStepService } from '@core/overlays/multi-step-service';
import { text, TranslatePipe } from '@core/texts/translator';
import { StandortpartnerResource } from '../standortpartner-resource';
import { MultiStepIndicatorComponent } from './multi-step-indicator';
import { StickerDrawing } from './sticker-drawing';

/**
 * Has no step indicator, as the counted steps begin with the next one.
 */
@Component({
  selector: 'add-qr-sticker-start',
  imports: [IonButton, TranslatePipe],
  template: `
    <div class="middle">
      <span class="icon icon-lm-scan-now-circle" aria-hidden="true"></span>
      <h2 class="headline">{{ 'QR-Code-Aufkleber anbringen' | translate }}</h2>
      <p>
        {{
          'Mit den folgenden Schritten, bringen Sie den beiliegenden QR-Code-Aufkleber an einem Ladepunkt an und registrieren diesen.'
            | translate
        }}
      </p>
      <p class="hint">{{ evse.id }}</p>
    </div>
    <ion-button expand="block" (click)="next()">{{ 'Starten' | translate }}</ion-button>
  `,
  styleUrl: './sticker-steps.css',
})
class StartStep {
  private readonly resource = inject(StandortpartnerResource);
  private readonly multiStepService = inject(MultiStepService);

  /**
   * Read once on creation. The `!` relies on an earlier `setCurrentEvseData`, and the template
   * needs `evse.id` at once.
   */
  protected readonly evse = this.resource.getCurrentEvseData()!;
  /**
   * The slide changes in `done`, as the next step speaks of a blinking point and this request
   * starts the blinking.
   */
  protected readonly next = action({
    send: () => this.resource.registerEmobilitySticker(this.evse.uid),
    done: () => this.multiStepService.nextSlide(),
  });
}

/**
 * Step 1 of 3. The blinking was requested by the step before, so the button just moves on.
 */
@Component({
  selector: 'add-qr-sticker-find',
  imports: [IonButton, MultiStepIndicatorComponent, StickerDrawing, TranslatePipe],
  template: `
    <multi-step-indicator [step]="1" [count]="3" />
    <div class="middle">
      <p>
        {{
          'Einer der installierten Ladepunkte beginnt nun abwechselnd blau und rot zu blinken.' | translate
        }}
      </p>
      <sticker-drawing />
      <p>{{ 'Bestätigen Sie sobald Sie den blinkenden Ladepunkt gefunden haben.' | translate }}</p>
    </div>
    <ion-button expand="block" (click)="multiStepService.nextSlide()">{{
      'Ladepunkt gefunden' | translate
    }}</ion-button>
  `,
  styleUrl: './sticker-steps.css',
})
class FindStep {
  protected readonly multiStepService = inject(MultiStepService);
}

/**
 * Step 2 of 3. Nothing is sent here; the sticker isn't bound to the point before the short id is
 * confirmed.
 */
@Component({
  selector: 'add-qr-sticker-attach',
  imports: [IonButton, MultiStepIndicatorComponent, StickerDrawing, TranslatePipe],
  template: `
    <multi-step-indicator [step]="2" [count]="3" />
    <div class="middle">
      <sticker-drawing [hasCode]="true" />
      <p>{{ 'Bitte kleben Sie nun den Aufkleber an die Station.' | translate }}</p>
    </div>
    <ion-button expand="block" (click)="multiStepService.nextSlide()">{{
      'Aufkleber ist angebracht' | translate
    }}</ion-button>
  `,
  styleUrl: './sticker-steps.css',
})
class AttachStep {
  protected readonly multiStepService = inject(MultiStepService);
}

/**
 * Step 3 of 3. Typed input goes straight to `registerSticker`, while links from a QR code or NFC
 * tag pass through `registerLink` first.
 */
@Component({
  selector: 'add-qr-sticker-confirm',
  imports: [EvseInputComponent, MultiStepIndicatorComponent, TranslatePipe],
  template: `
    <multi-step-indicator [step]="3" [count]="3" />
    <p>{{ 'Vervollständigen Sie die Kurz-Url., die auf dem Aufkleber zu finden ist.' | translate }}</p>
    <evse-input
      buttonText="Abschließen"
      description="Achten Sie dabei auf Groß- und Kleinschreibung"
      [useShortUrl]="true"
      [shortUrl]="shortUrl"
      (onManualInput)="registerSticker($event)"
      (onQrScan)="registerLink($event)"
      (onNfcScan)="registerLink($event)"
    />
  `,
  styleUrl: './sticker-steps.css',
})
class ConfirmStep {
  private readonly resource = inject(StandortpartnerResource);
  private readonly multiStepService = inject(MultiStepService);
  private readonly nav = inject(NavService);

  /**
   * The first short link host and a slash, as the start of the address that the user completes.
   */
  protected readonly shortUrl = `${inject(ClientResource).getShortLinkHosts()[0]}/`;
  protected readonly registerSticker = action({
    send: (shortId: string) => this.resource.confirmEmobilitySticker(shortId),
    // A message in the response wins over the default text.
    success: ({ messageLocalized }) => messageLocalized || text('Der Aufkleber wurde registriert.'),
    done: () => this.nav.close(),
  });

  /** A phone reads any tag that comes near, also while an earlier step shows. */
  protected async registerLink(link: string): Promise<void> {
    // No next slide means that this last step is showing; a link read earlier is dropped. The
    // short id is what follows the last slash: 'host/AbC12' gives 'AbC12'. Without a slash
    // `lastIndexOf` returns -1, so the slice starts at 0 and takes the whole text.
    if (!this.multiStepService.hasNextSlide())
      await this.registerSticker(link.slice(link.lastIndexOf('/') + 1));
  }
}

/** Bind a QR sticker to the charging point that `StandortpartnerResource` holds. */
export const stickerSteps = [StartStep, FindStep, AttachStep, ConfirmStep];
