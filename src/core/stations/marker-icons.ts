import { inject, Injectable } from '@angular/core';
import { RoamingIconPosition, VehicleIcon } from '@models/edition-enums';
import type { LocationModel } from '@models/location';
import { VehicleType } from '@models/location-enums';
import { DefaultMarkerColors, MarkerSvgFragments, type Rgb } from '@models/marker-svg';
import { ClientResource } from '../editions/client-resource';

const { markerStyle, pinBody, circleBody, busIcon, shipIcon, pedelecIcon } = MarkerSvgFragments;

const drawings: Readonly<Record<string, string | undefined>> = {
  [VehicleIcon.BUS]: busIcon,
  [VehicleIcon.SHIP]: shipIcon,
  [VehicleIcon.PEDELEC]: pedelecIcon,
};

const vehicleIcons: Readonly<Record<VehicleType, VehicleIcon | 'multiple'>> = {
  [VehicleType.Car]: VehicleIcon.CAR,
  [VehicleType.Omnibus]: VehicleIcon.BUS,
  [VehicleType.Ship]: VehicleIcon.SHIP,
  [VehicleType.Pedelec]: VehicleIcon.PEDELEC,
  [VehicleType.Hub]: 'multiple',
};

export const getColoRgbString = ({ r, g, b }: Rgb) => `rgb(${r}, ${g}, ${b})`;

/** Draws the images of locations. There are a few dozen for all of them, so each is made once. */
@Injectable({ providedIn: 'root' })
export class MarkerIcons {
  private readonly clientResource = inject(ClientResource);
  private readonly colors: Readonly<Record<string, Rgb | null | undefined>> =
    this.clientResource.getClientMarkerColors();
  private readonly images = new Map<string, string>();

  getLocationIcon({ overallType, color, roaming, operatorIdReal }: LocationModel, isMarker: boolean): string {
    // A network's own locations are no strangers to its members.
    const isForeign = roaming && operatorIdReal !== this.clientResource.config.ownOperatorId;
    const vehicle = (overallType && vehicleIcons[overallType]) ?? 'multiple';
    return this.getIconSvg(vehicle, color, isForeign, isMarker);
  }

  /**
   * An image's URL: a pin, or a disc.
   * @param vehicle "car", "bus", "ship" or "pedelec"; all else is the edition's car
   * @param colorKey a key of the marker colours, in any case
   */
  getIconSvg(vehicle: string, colorKey: string, roaming: boolean, isMarker: boolean): string {
    const key = `${vehicle} ${colorKey} ${roaming} ${isMarker}`;
    let image = this.images.get(key);
    if (!image) {
      const svg = this.draw(vehicle, colorKey.toLowerCase(), roaming, isMarker);
      image = `data:image/svg+xml;base64,${btoa(svg)}`;
      this.images.set(key, image);
    }
    return image;
  }

  private draw(vehicle: string, colorKey: string, roaming: boolean, isMarker: boolean): string {
    const viewBox = isMarker ? '0 0 61.4 81.9' : '0 0 61.4 61.4';
    return [
      `<svg width="127" height="151" version="1.1" id="Ebene_1" xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">`,
      markerStyle(getColoRgbString(this.colorOf(colorKey, roaming))),
      isMarker ? pinBody : circleBody,
      ...this.symbols(drawings[vehicle] ?? this.clientResource.getClientMarkerCarIcon(), roaming, isMarker),
      '</svg>',
    ].join('');
  }

  private symbols(vehicle: string, roaming: boolean, isMarker: boolean): string[] {
    const position = this.clientResource.getClientMarkerRoamingIconPosition();
    const isInstead = position === RoamingIconPosition.INSTEAD_OF_CAR_ICON;
    const isBelow = position === RoamingIconPosition.BELOW_CAR_ICON && isMarker;
    const symbol =
      roaming && (isInstead || isBelow) && this.clientResource.getMarkerRoamingSymbol()
        ? [this.clientResource.getClientMarkerRoamingIcon(isInstead)]
        : [];
    return roaming && isInstead ? symbol : [vehicle, ...symbol];
  }

  /** An edition's own colours name four states; the others look as they do everywhere. */
  private colorOf(key: string, roaming: boolean): Rgb {
    const name = key === 'outoforder' ? 'faulted' : key;
    return (
      (roaming && this.colors[`${name}Roaming`]) ||
      this.colors[name] ||
      (DefaultMarkerColors as Readonly<Record<string, Rgb>>)[name] ||
      DefaultMarkerColors.other
    );
  }
}
