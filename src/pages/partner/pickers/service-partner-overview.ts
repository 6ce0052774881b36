/*
 * Lists service partners in pages and searches them by name. Typed text becomes partnerName after
 * a pause, and that signal decides which of two paged lists the template reads: the full one or
 * the search results. The load state, the rows and the load-more element all follow the list that
 * is current, and a row closes the modal with its partner.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { debounceTime, filter, map, of } from 'rxjs';
import { TextField } from '@components/forms/text-field';
import { LoadMore } from '@components/loading/load-more';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { PagedList } from '@core/loading/paged-list';
import { closeWith } from '@core/navigation/nav-service';
import { text } from '@core/texts/translator';
import type { ServicePartner } from '@models/partner-records';
import { ServicePartnerResource } from '../service-partner-resource';
import { PickerRow } from './picker-row';

const typingPause = 500; // ms
const shortestSearch = 4; // letters

/** Picks the firm that services a location. Opened as a modal. */
@Component({
  selector: 'service-partner-overview',
  imports: [IonContent, LoadMore, LoadState, PageHeader, PickerRow, TextField],
  template: `
    <page-header heading="Servicepartner auswählen" [hasMenu]="false" [isClosable]="true" />
    <ion-content>
      <div class="page-text">
        <text-field label="Suche" [control]="search" />
        <load-state
          [of]="servicePartners()"
          [isEmpty]="!servicePartners().items().length"
          emptyText="Derzeit stehen keine Servicepartner zur Auswahl."
        />
        @if (servicePartners().items().length) {
          <div class="rich-text" [innerHTML]="servicePartnerInformationText() ?? ''"></div>
        }
        @for (partner of servicePartners().items(); track partner.id) {
          <picker-row [name]="partner.name" (chosen)="close(partner)" />
        }
        <load-more [of]="servicePartners()" />
      </div>
    </ion-content>
  `,
})
export default class ServicePartnerOverviewComponent {
  /** Translated; may hold markup. */
  readonly servicePartnerInformationText = input<string>();

  private readonly servicePartnerResource = inject(ServicePartnerResource);

  readonly close = closeWith<ServicePartner>();

  protected readonly search = new FormControl('', { nonNullable: true });
  /**
   * Trimming comes before the length test, so " abc " counts as 3 letters and is dropped, while
   * "abcd" passes. A dropped text leaves the previous name in force and its list on screen. An
   * empty text passes, which is what leads back to the full list.
   */
  private readonly partnerName = toSignal(
    this.search.valueChanges.pipe(
      debounceTime(typingPause),
      map((typed) => typed.trim()),
      filter((name) => !name || name.length >= shortestSearch),
    ),
    { initialValue: '' },
  );

  /**
   * Has to stay above the two lists, since field initializers run in order and both read it. The
   * same goes for partnerName, which is handed to the second list.
   */
  private readonly options = {
    limit: 10,
    endsWithShortBatch: true,
    failure: text('Die ServicePartner konnten nicht geladen werden.'),
  };
  /** Stays beside the results of a search, so that it is there again when the search is emptied. */
  private readonly all = new PagedList<ServicePartner>(
    (offset, limit) => this.servicePartnerResource.getEmobilityServicePartners(offset, limit),
    this.options,
  );
  private readonly found = new PagedList<ServicePartner>(
    (offset, limit) => {
      // Read anew for each batch, so the request carries the current name. An empty name yields an
      // empty batch without a request, as the full list is shown then.
      const name = this.partnerName();
      return name
        ? this.servicePartnerResource.getEmobilityServicePartnersByPartnerName(offset, limit, name)
        : of([]);
    },
    { ...this.options, dependsOn: this.partnerName },
  );
  /**
   * The initial '' is falsy, so the modal opens with the full list.
   */
  protected readonly servicePartners = computed(() => (this.partnerName() ? this.found : this.all));
}
