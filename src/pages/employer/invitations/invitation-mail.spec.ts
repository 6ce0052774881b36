/*
 * Checks the mail link by taking it apart again and comparing subject and body as readable text.
 * Each case sets up an edition, a platform and a choice of wordings, builds the link for the code
 * K7 and parses it as a URL.
 */
import { TestBed } from '@angular/core/testing';
import { APP_CONFIGURATION } from '@core/editions/app-configuration';
import { PlatformService } from '@core/platform/platform-service';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import type { ClientEdition } from '@models/client-edition';
import { InvitationMail } from './invitation-mail';

interface Case {
  readonly edition?: Partial<ClientEdition>;
  readonly isDevice?: boolean;
  readonly wordings?: Readonly<Record<string, string>>;
}

/** The mail as a mail program reads it. */
function mailFor({ edition, isDevice = false, wordings = {} }: Case) {
  // Stands in for the edition's wordings: a key without one is returned as it is, so the German
  // label appears by default.
  const clientText = {
    word: (key: string) => wordings[key] ?? key,
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: APP_CONFIGURATION, useValue: { activeClient: { id: 'firm', ...edition } } },
      { provide: PlatformService, useValue: { isDevice } },
      { provide: ClientTextPipe, useValue: clientText },
    ],
  });
  // Parsing splits at "&" and stops the query at "#", so a character left unescaped would show up
  // as a shortened text or an extra key. The comparison covers the whole object and would fail on
  // either.
  return Object.fromEntries(new URL(TestBed.inject(InvitationMail).linkFor('K7')).searchParams);
}

describe('InvitationMail', () => {
  // Empty edition texts still count as paragraphs. An empty body text, "Einladungscode: K7" and an
  // empty signature, joined by blank lines, give the line breaks at both ends. "PIN" gains a
  // colon, while the link label is used exactly as worded.
  it.each<[string, Case, string, string]>([
    ['has the code alone in an edition without texts', {}, '', '\n\nEinladungscode: K7\n\n'],
    [
      'has no link in the installed app',
      { isDevice: true, edition: { employerInvitationUrl: 'https://firm.example' } },
      '',
      '\n\nEinladungscode: K7\n\n',
    ],
    [
      'takes the edition’s labels',
      {
        edition: { employerInvitationUrl: 'https://firm.example' },
        wordings: { Einladungscode: 'PIN', 'Link:': 'Hier entlang' },
      },
      '',
      '\n\nPIN: K7\n\nHier entlang https://firm.example\n\n',
    ],
    [
      'is not cut short by "&" or "#"',
      {
        edition: {
          employerInvitationEmailSubjectText: 'Müller & Söhne #1',
          employerInvitationEmailSubjectInvitationCode: true,
          employerInvitationEmailBodyText: '100% Strom',
          employerInvitationUrl: 'https://firm.example/#/register?a=1&b=2',
          employerInvitationEmailSignatureText: 'Gruß',
        },
      },
      'Müller & Söhne #1 K7',
      '100% Strom\n\nEinladungscode: K7\n\nLink: https://firm.example/#/register?a=1&b=2\n\nGruß',
    ],
  ])('%s', (_, given, subject, body) => {
    expect(mailFor(given)).toEqual({ subject, body });
  });
});
