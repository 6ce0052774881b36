import { inject, Injectable } from '@angular/core';
import { nameOf } from '@models/enumeration';
import { WidgetMode } from '@models/screen-enums';
import { ClientResource } from './client-resource';

const defaultZoom = 6;

/** Whether the app runs as a widget inside another web page, and as which. */
@Injectable({ providedIn: 'root' })
export class Modular {
  private readonly clientResource = inject(ClientResource);

  isModular = false;
  widget: WidgetMode | null = null;
  mapZoomLevel = defaultZoom;

  setModular(isModular: boolean, widget: WidgetMode | null = null, zoom?: number): void {
    this.isModular = isModular;
    this.widget = widget;
    this.mapZoomLevel = zoom || defaultZoom;
  }

  get isRegisterWidget(): boolean {
    return this.widget === WidgetMode.REGISTER || this.widget === WidgetMode.REGISTERIBAN;
  }

  getWidget(): WidgetMode | null {
    return this.widget;
  }

  /** Reads the kind of widget and its zoom from the page's URL, which names the edition too. */
  checkModular(query = location.search): void {
    const parameters = new URLSearchParams(query);
    const widget = parameters.get('widget');
    if (parameters.get('mandant') !== this.clientResource.activeClient?.id || !nameOf(WidgetMode, widget))
      return;
    this.setModular(true, widget as WidgetMode, parseInt(parameters.get('mapzoomlevel') ?? '', 10));
  }
}
