import { Component, computed, DestroyRef, ElementRef, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { ConnectorInfoComponent } from '@components/connector-info';
import { ClientResource } from '@core/editions/client-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { LocationModel } from '@models/location';

/**
 * What a driver decides with. A tap anywhere on it, also on "Auswählen", is for whoever shows it. Messages and floating
 * buttons stand above it: `--panel-room` is the part of the screen that it takes.
 */
@Component({
  selector: 'location-panel',
  imports: [ClientTextPipe, ConnectorInfoComponent, IonButton, TranslatePipe],
  templateUrl: './location-panel.html',
  styleUrl: './location-panel.css',
})
export class LocationPanel {
  readonly location = input.required<LocationModel>();

  protected readonly isForDrivers = !inject(ClientResource).isPartnerApp();
  /** Charging points with a plug that the user's filter lets through. */
  protected readonly points = computed(() =>
    this.location().evses.filter(({ filteredConnectors }) => filteredConnectors.length),
  );
  protected readonly freePoints = computed(() =>
    this.points().filter(({ filteredConnectors }) => filteredConnectors.some(({ available }) => available)),
  );

  constructor() {
    const panel = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    const { style } = document.documentElement;
    const observer = new ResizeObserver(() => {
      const { top } = panel.querySelector('.disc')!.getBoundingClientRect();
      style.setProperty('--panel-room', `${innerHeight - top}px`);
    });
    observer.observe(panel);
    inject(DestroyRef).onDestroy(() => {
      observer.disconnect();
      style.removeProperty('--panel-room');
    });
  }

  protected navigate(event: Event): void {
    event.stopPropagation();
    void this.location().startNavigation();
  }
}
