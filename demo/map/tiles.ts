/** The drawn ground: tiles that come from workers and move with the camera. */
import type { Camera } from './camera.ts';
import { type Look, type Tile, tileSize, tileWidth } from './draw.ts';
import { distance, type Spot, widen } from './ground.ts';
import { beside } from './script.ts';
import type { Order } from './worker.ts';

/** The bundled worker, put in by the back end. */
declare const workerScript: string;

interface Job extends Order {
  readonly isWanted: () => boolean;
  readonly deliver: (image: ImageBitmap) => void;
}

/** Two workers draw for all maps of the page. */
class Painters {
  private readonly jobs: Job[] = [];
  private readonly idle: Worker[];

  constructor() {
    const address = URL.createObjectURL(new Blob([workerScript], { type: 'text/javascript' }));
    this.idle = [1, 2].map(() => new Worker(address));
    this.idle.forEach((painter) => painter.postMessage(beside('atlas')));
  }

  paint(job: Job): void {
    this.jobs.push(job);
    this.next();
  }

  private next(): void {
    while (this.jobs.length && this.idle.length) {
      const { isWanted, deliver, ...order } = this.jobs.shift()!;
      if (!isWanted()) continue;
      const painter = this.idle.pop()!;
      painter.onmessage = ({ data }: MessageEvent<ImageBitmap>) => {
        deliver(data);
        this.idle.push(painter);
        this.next();
      };
      painter.postMessage(order);
    }
  }
}

const painters = new Painters();

/** All tiles of one zoom and look. */
interface Layer {
  readonly pane: HTMLElement;
  readonly zoom: number;
  readonly look: Look;
  /** Column and row of the tile at the pane's upper left corner. */
  readonly corner: Spot;
  readonly tiles: Map<string, { readonly canvas: HTMLCanvasElement; isReady: boolean }>;
}

export class Ground {
  readonly element = document.createElement('div');
  /** Gives a new look to everything; the old one stays until the new one is drawn. */
  look: Look;
  /** The last one is what is wanted, those below fill its gaps. */
  private layers: Layer[] = [];

  private readonly onTile: () => void;

  constructor(look: Look, onTile: () => void) {
    this.look = look;
    this.onTile = onTile;
  }

  show(camera: Camera): void {
    const zoom = Math.round(camera.goal.zoom);
    const width = tileWidth(zoom);
    const box = camera.boxOf(camera.goal);
    const [left, top, right, bottom] = widen(box, width / 4).map((edge) => Math.floor(edge / width));

    const layer = this.layerFor(zoom, [left, top]);
    const wanted: Tile[] = [];
    for (let column = left; column <= right; column++) {
      for (let row = top; row <= bottom; row++) wanted.push({ zoom, column, row });
    }
    const away = ({ column, row }: Tile) =>
      distance([(column + 0.5) * width, (row + 0.5) * width], camera.goal.center);
    wanted.toSorted((a, b) => away(a) - away(b)).forEach((tile) => this.order(layer, tile));

    for (const [key, { canvas }] of layer.tiles) {
      const [column, row] = key.split(' ').map(Number);
      if (column >= left - 1 && column <= right + 1 && row >= top - 1 && row <= bottom + 1) continue;
      canvas.remove();
      layer.tiles.delete(key);
    }
    const isComplete = wanted.every((tile) => layer.tiles.get(keyOf(tile))?.isReady);
    this.layers = this.layers.filter((other) => {
      const isUseful =
        other === layer || (!isComplete && [...other.tiles.values()].some(({ isReady }) => isReady));
      if (!isUseful) other.pane.remove();
      return isUseful;
    });
    for (const { pane, zoom, corner } of this.layers) {
      const growth = 2 ** (camera.view.zoom - zoom);
      const [x, y] = camera.toScreen([corner[0] * tileWidth(zoom), corner[1] * tileWidth(zoom)]);
      pane.style.transform =
        growth === 1
          ? `translate(${Math.round(x)}px, ${Math.round(y)}px)`
          : `translate(${x}px, ${y}px) scale(${growth})`;
    }
  }

  private layerFor(zoom: number, corner: Spot): Layer {
    const top = this.layers.at(-1);
    if (top?.zoom === zoom && top.look === this.look) return top;
    let layer = this.layers.find((other) => other.zoom === zoom && other.look === this.look);
    if (!layer) {
      const pane = document.createElement('div');
      pane.style.cssText = 'position: absolute; transform-origin: 0 0; will-change: transform';
      layer = { pane, zoom, look: this.look, corner, tiles: new Map() };
    }
    this.layers = [...this.layers.filter((other) => other !== layer), layer];
    this.element.append(layer.pane);
    return layer;
  }

  private order(layer: Layer, tile: Tile): void {
    const key = keyOf(tile);
    if (layer.tiles.has(key)) return;
    const density = Math.min(2, Math.ceil(devicePixelRatio));
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = tileSize * density;
    canvas.style.cssText = `position: absolute; width: ${tileSize}px; height: ${tileSize}px; left: ${
      (tile.column - layer.corner[0]) * tileSize
    }px; top: ${(tile.row - layer.corner[1]) * tileSize}px`;
    const entry = { canvas, isReady: false };
    layer.tiles.set(key, entry);
    painters.paint({
      tile,
      density,
      look: layer.look,
      isWanted: () => this.layers.at(-1) === layer && layer.tiles.get(key) === entry,
      deliver: (image) => {
        canvas.getContext('bitmaprenderer')!.transferFromImageBitmap(image);
        entry.isReady = true;
        layer.pane.append(canvas);
        this.onTile();
      },
    });
  }
}

const keyOf = ({ column, row }: Tile) => `${column} ${row}`;
