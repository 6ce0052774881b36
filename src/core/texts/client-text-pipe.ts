import { inject, Injectable, Pipe, type PipeTransform } from '@angular/core';
import { ClientResource } from '../editions/client-resource';
import { PlatformService } from '../platform/platform-service';
import { Translator } from './translator';

/** Replaces a text by the active edition's own wording. It stands before the translation, which the wording needs too. */
@Injectable({ providedIn: 'root' })
@Pipe({ name: 'clientText' })
export class ClientTextPipe implements PipeTransform {
  private readonly clientResource = inject(ClientResource);
  private readonly translator = inject(Translator);
  private readonly platformName = inject(PlatformService).isDevice ? 'App' : 'WebApp';

  transform(text: string): string {
    return this.find(text) || text;
  }

  /** For code, what `| clientText | translate` is for templates. */
  word(key: string): string {
    return this.translator.translate(this.transform(key));
  }

  /** For the few texts that editions may also word in the user's language. */
  wordTranslated(key: string): string {
    return this.hasText(key) ? this.word(key) : this.transform(this.translator.translate(key));
  }

  hasText(text: string): boolean {
    return !!this.find(text);
  }

  private find(text: string): string | undefined {
    return this.clientResource.activeClient?.texts?.[this.platformName][text];
  }
}
