import { Component, computed, DestroyRef, effect, inject, input, output, signal } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { ClientResource } from '@core/editions/client-resource';
import { FormValidators } from '@core/forms/form-validators';
import { showErrors } from '@core/forms/reveal-errors';
import { Utilities } from '@core/overlays/utilities';
import { scanCode, scanFailed, ScanFailure } from '@core/platform/code-scanner';
import { type NfcStatus, readTags, watchNfcStatus } from '@core/platform/nfc-reader';
import { PlatformService } from '@core/platform/platform-service';
import { TranslatePipe, Translator } from '@core/texts/translator';
import { NoteType } from '@models/screen-enums';
import { NoteAlertComponent } from './note-alert';
import { SubmitButton } from './forms/submit-button';
import { TextField } from './forms/text-field';

const shortIdLength = 12;

/**
 * Lets the user name a charging point by typing, with the camera or with its tag. It hands on what it got; what that
 * means is for the page around it to find out.
 */
@Component({
  selector: 'evse-input',
  imports: [IonButton, NoteAlertComponent, ReactiveFormsModule, SubmitButton, TextField, TranslatePipe],
  templateUrl: './evse-input.html',
  styleUrl: './evse-input.css',
})
export class EvseInputComponent {
  readonly buttonText = input.required<string>();
  /** Asks for the short id on a sticker instead of an EVSE id. */
  readonly useShortUrl = input(false);
  /** What stands on the sticker before the short id. */
  readonly shortUrl = input(inject(ClientResource).getShortLinkHosts()[0]);
  readonly description = input<string>();

  readonly onManualInput = output<string>();
  readonly onQrScan = output<string>();
  readonly onNfcScan = output<string>();

  private readonly platform = inject(PlatformService);
  private readonly translator = inject(Translator);
  private readonly utilities = inject(Utilities);
  private readonly destroyRef = inject(DestroyRef);

  protected readonly NoteType = NoteType;
  protected readonly deviceAvailable = this.platform.isDevice;
  protected readonly isIos = this.platform.isIos;
  protected readonly nfcEnabled = inject(ClientResource).getNFCIsEnabled();
  protected readonly nfcStatus = signal<NfcStatus>('NO_NFC');
  /** On a device the form waits behind a button. */
  protected readonly inputActive = signal(false);

  protected readonly control = computed(
    () =>
      new FormControl('', {
        nonNullable: true,
        validators: [
          Validators.required,
          this.useShortUrl() ? Validators.maxLength(shortIdLength) : FormValidators.validEvseId,
        ],
      }),
  );
  protected readonly adHocForm = computed(
    () => new FormGroup({ [this.useShortUrl() ? 'urlId' : 'evseId']: this.control() }),
  );

  private stopReading = async () => {};

  constructor() {
    if (this.deviceAvailable) {
      const watch = watchNfcStatus((status) => this.nfcStatus.set(status)).catch(() => undefined);
      this.destroyRef.onDestroy(() => void watch.then((stop) => stop?.()));
    }
    // Apple's devices read a tag only on demand, others for as long as the component lives.
    effect(() => {
      const mayRead = this.nfcStatus() === 'NFC_OK' && !this.isIos;
      void (mayRead ? this.readTags((tag) => this.onNfcScan.emit(tag)) : this.stopReading());
    });
    this.destroyRef.onDestroy(() => void this.stopReading());
  }

  protected emitManualInput(): void {
    showErrors(this.control());
    if (this.adHocForm().valid) this.onManualInput.emit(this.control().value);
  }

  protected async emitQrScan(): Promise<void> {
    try {
      const code = await scanCode((key) => this.translator.translate(key));
      if (code !== undefined) this.onQrScan.emit(code);
    } catch (error) {
      if (!(error instanceof ScanFailure)) throw error;
      this.utilities.displayOutcome(error.message);
    }
  }

  /** Opens the dialog in which Apple's devices read one tag. */
  protected async onBeginSession(): Promise<void> {
    await this.stopReading();
    const hasBegun = await this.readTags((tag) => {
      void this.stopReading();
      this.onNfcScan.emit(tag);
    });
    if (!hasBegun) this.utilities.displayOutcome(scanFailed);
  }

  /** False when the reader did not start. */
  private async readTags(onText: (text: string) => void): Promise<boolean> {
    try {
      this.stopReading = await readTags(onText);
      console.debug('successfully attached ndef listener');
      if (this.destroyRef.destroyed) await this.stopReading();
      return true;
    } catch (error) {
      console.log('error attaching ndef listener', error);
      return false;
    }
  }
}
