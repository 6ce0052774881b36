import { inject, Injectable } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';
import { PlatformService } from '@core/platform/platform-service';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { ColonPipe } from '@core/texts/colon-pipe';
import { text, Translator } from '@core/texts/translator';

/** An "&" or a "#", as in a link or a firm's name, would end the text. */
const encode = (value: string) => encodeURI(value).replace(/[&#]/g, encodeURIComponent);

/** The mail that brings a code to an employee, in the edition's words. */
@Injectable({ providedIn: 'root' })
export class InvitationMail {
  private readonly edition = inject(ClientResource);
  private readonly clientText = inject(ClientTextPipe);
  private readonly colon = inject(ColonPipe);
  private readonly translator = inject(Translator);
  private readonly isDevice = inject(PlatformService).isDevice;

  /** Without a recipient: the employer chooses one in the mail program. */
  linkFor(code: string): string {
    const { edition, clientText } = this;
    const translate = (key: string) => this.translator.translate(key);
    const subjectEnd = edition.getEmployerInvitationEmailSubjectInvitationCode() ? ` ${code}` : '';
    const subject = translate(edition.getEmployerInvitationEmailSubjectText()) + subjectEnd;
    const url = edition.getEmployerInvitationUrl();
    const paragraphs = [
      translate(edition.getEmployerInvitationEmailBodyText()),
      `${this.colon.transform(clientText.word(text('Einladungscode')))} ${code}`,
      ...(this.isDevice || !url ? [] : [`${clientText.word(text('Link:'))} ${url}`]),
      translate(edition.getEmployerInvitationEmailSignatureText()),
    ];
    return `mailto:?subject=${encode(subject)}&body=${encode(paragraphs.join('\n\n'))}`;
  }
}
