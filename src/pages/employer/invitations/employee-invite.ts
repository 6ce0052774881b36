/*
 * Lists an employer's invitation codes as cards or as a table and lets the employer pass one on by
 * mail. Picking a code first opens a dialog that shows it; once that is confirmed, the code
 * becomes a mail link and the browser is pointed at it. Nothing is sent from here: the mail
 * program takes over with a prepared draft.
 */
import { DatePipe } from '@angular/common';
import { Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { ListOrTable, type ListView } from '@components/loading/list-or-table';
import { LoadMore } from '@components/loading/load-more';
import { LoadState } from '@components/loading/load-state';
import { PagedTable } from '@components/loading/paged-table';
import { PageHeader } from '@components/page-header';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { RecordCard } from '@components/record-card';
import { PagedList } from '@core/loading/paged-list';
import { NavService } from '@core/navigation/nav-service';
import { Overlays } from '@core/overlays/overlays';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import { FloatingButton } from '@components/floating-button';
import { EmployeeInviteResource } from './employee-invite-resource';
import { InvitationMail } from './invitation-mail';
import { SendCodeDialog } from './send-code-dialog';

/** An employer's invitation codes. A tap on one puts it into a mail. */
@Component({
  selector: 'employee-invite',
  imports: [
    ClientTextPipe,
    DatePipe,
    DefaultValuePipe,
    FloatingButton,
    IonContent,
    ListOrTable,
    LoadMore,
    LoadState,
    PagedTable,
    PageHeader,
    RecordCard,
    TranslatePipe,
  ],
  templateUrl: './employee-invite.html',
  styleUrl: './employee-invite.css',
})
export default class EmployeeInviteComponent {
  private readonly resource = inject(EmployeeInviteResource);
  private readonly overlays = inject(Overlays);
  private readonly mail = inject(InvitationMail);
  /**
   * Protected so that the template can navigate by itself; the class has no navigation method of
   * its own.
   */
  protected readonly nav = inject(NavService);

  protected readonly segment = signal<ListView>('list');
  protected readonly codes = new PagedList(
    (offset, limit) => this.resource.queryCachedEmployerCodes(offset, limit),
    {
      // One more than a page of the table, which then offers the next.
      limit: 11,
      failure: text('Es ist ein Fehler beim Laden der Einladungscodes aufgetreten.'),
      onEveryVisit: true,
    },
  );

  protected async doSendCode(code: string): Promise<void> {
    // The key of the parameter matches the dialog's required input of the same name. The dialog
    // closes with true when confirmed, and any falsy result ends the method without a mail.
    const isAgreed = await this.overlays.openDialog<boolean>(SendCodeDialog, { code }, text('Bestätigung'));
    // A mailto address hands over to the mail program, and the page itself stays loaded.
    if (isAgreed) location.href = this.mail.linkFor(code);
  }
}
