import { Component, computed, effect, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { NavService } from '@core/navigation/nav-service';
import { pageIsFirst, pageIsShown } from '@core/navigation/page-visits';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { MenuToggleComponent } from './menu-toggle';

/**
 * The head of every page: menu or way back, title, the page's own buttons as content, and a way to close what is
 * shown as a modal. A toolbar among the content stands below.
 */
@Component({
  selector: 'page-header',
  imports: [IonButton, IonButtons, IonHeader, IonTitle, IonToolbar, MenuToggleComponent, TranslatePipe],
  template: `
    <ion-header [attr.role]="nav === nav.main ? 'banner' : 'none'">
      <ion-toolbar>
        <ion-buttons slot="start">
          @if (hasMenu()) {
            <menu-toggle />
          }
          @if (hasBack() && !isFirstPage()) {
            <ion-button (click)="nav.pop()" [attr.aria-label]="'Zurück' | translate">
              <span class="icon icon-back" aria-hidden="true"></span>
            </ion-button>
          }
        </ion-buttons>
        <ion-title>
          <h1 [attr.aria-describedby]="describedBy()">{{ title() }}</h1>
        </ion-title>
        <ion-buttons slot="end">
          <ng-content />
          @if (isClosable() && nav !== nav.main) {
            <ion-button (click)="nav.close(closeResult())" [attr.aria-label]="'Schließen' | translate">
              <span class="icon icon-lm-close" aria-hidden="true"></span>
            </ion-button>
          }
        </ion-buttons>
      </ion-toolbar>
      <ng-content select="ion-toolbar, list-or-table" />
    </ion-header>
  `,
  styles: `
    :host {
      display: contents;
    }
    /* The title keeps clear of the edge where no button follows it. */
    [slot='end'] {
      min-width: var(--space-s);
    }
    /* Room for the outline, which would be cut off outside. */
    ion-title {
      padding-inline-start: var(--space-s);
    }
    h1 {
      width: fit-content;
      margin: 0;
      /* With more above and below, the line after the last would show its tips. */
      padding: 3px var(--space-s);
      display: -webkit-box;
      -webkit-box-orient: vertical;
      -webkit-line-clamp: 3;
      overflow: hidden;
      overflow-wrap: anywhere;
      hyphens: auto;
      font: inherit;
      line-height: 1.2;
      white-space: normal;
    }
  `,
})
export class PageHeader {
  /** The title, as a German source text. */
  readonly heading = input<string | null>();
  /** Id of a text that matters as much as the title: a screen reader reads both. */
  readonly describedBy = input<string>();
  readonly hasMenu = input(true);
  readonly hasBack = input(true);
  readonly isClosable = input(false);
  /** What the opener of the modal gets from the close button. */
  readonly closeResult = input<unknown>();

  private readonly clientText = inject(ClientTextPipe);
  protected readonly nav = inject(NavService);
  protected readonly isFirstPage = pageIsFirst();
  protected readonly title = computed(() => this.clientText.word(this.heading() ?? ''));
  private readonly isShown = pageIsShown();

  constructor() {
    effect(() => {
      if (this.isShown()) this.nav.title.set(this.title());
    });
  }
}
