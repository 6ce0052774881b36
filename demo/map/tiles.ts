/** The drawn ground: tiles that come from workers and move with the camera. */
import type { Camera } from './camera.ts';
import type { Look, Tile } from './drawing/cartographer.ts';
import { tileSize, tileWidth } from './drawing/sheet.ts';
import { distance, type Spot, widen } from './land/ground.ts';
import { beside } from './script.ts';
import type { Order } from './drawing/worker.ts';

/** The bundled worker, put in by the back end. */
declare const workerScript: string;

interface Job extends Order {
  readonly isWanted: () => boolean;
  /** Without an image when it was no longer wanted. */
  readonly deliver: (image?: Blob) => unknown;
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
      if (!isWanted()) {
        deliver();
        continue;
      }
      const painter = this.idle.pop()!;
      painter.onmessage = ({ data }: MessageEvent<Blob>) => {
        deliver(data);
        this.idle.push(painter);
        this.next();
      };
      painter.postMessage(order);
    }
  }
}

/** Drawing costs more than the whole start of the app: tests do without, by setting `demoMapIsBlank`. */
const painters = 'demoMapIsBlank' in globalThis ? undefined : new Painters();

/** Has no `element` while it is being drawn. An image, as the page has to wait for changes of a canvas. */
interface TileImage {
  element?: HTMLImageElement;
}

/** All tiles of one zoom and look. */
interface Layer {
  readonly pane: HTMLElement;
  readonly zoom: number;
  readonly look: Look;
  /** Column and row of the tile at the pane's upper left corner. */
  readonly corner: Spot;
  readonly tiles: Map<string, TileImage>;
}

const cacheSize = 300; // tiles

const margin = tileSize / 4; // px around the map that are drawn too

export class Ground {
  readonly element = document.createElement('div');
  /** Gives a new look to everything; the old one stays until the new one is drawn. */
  look: Look;
  private readonly onTile: () => void;
  /** The last one is what is wanted, those below fill its gaps. */
  private layers: Layer[] = [];
  /** Drawn tiles, the oldest first. */
  private readonly cache = new Map<string, { readonly look: Look; readonly element: HTMLImageElement }>();

  constructor(look: Look, onTile: () => void) {
    this.look = look;
    this.onTile = onTile;
  }

  /** True when no tile is missing. */
  show(camera: Camera): boolean {
    if (!painters) return true;
    const zoom = Math.round(camera.goal.zoom);
    const width = tileWidth(zoom);
    const box = widen(camera.boxOf(camera.goal), (margin * width) / tileSize);
    const [left, top, right, bottom] = box.map((edge) => Math.floor(edge / width));
    const layer = this.layerFor(zoom, [left, top]);

    const wanted: Tile[] = [];
    for (let column = left; column <= right; column++) {
      for (let row = top; row <= bottom; row++) wanted.push({ zoom, column, row });
    }
    const keys = new Set(wanted.map(keyOf));
    release(layer, (key) => !keys.has(key));
    const away = ({ column, row }: Tile) =>
      distance([(column + 0.5) * width, (row + 0.5) * width], camera.goal.center);
    wanted
      .filter((tile) => !layer.tiles.has(keyOf(tile)))
      .toSorted((a, b) => away(a) - away(b))
      .forEach((tile) => this.order(layer, tile));

    const isComplete = [...layer.tiles.values()].every(({ element }) => element);
    this.layers = this.layers.filter((other) => {
      const isUseful =
        other === layer || (!isComplete && [...other.tiles.values()].some(({ element }) => element));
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
    return isComplete;
  }

  private layerFor(zoom: number, corner: Spot): Layer {
    const top = this.layers.at(-1);
    if (top?.zoom === zoom && top.look === this.look) return top;
    if (top) release(top, (_, { element }) => !element);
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
    const entry: TileImage = {};
    layer.tiles.set(key, entry);
    const place = (element: HTMLImageElement) => {
      if (layer.tiles.get(key) !== entry || !this.layers.includes(layer)) return;
      element.style.left = `${(tile.column - layer.corner[0]) * tileSize}px`;
      element.style.top = `${(tile.row - layer.corner[1]) * tileSize}px`;
      layer.pane.append((entry.element = element));
    };
    const cached = this.cache.get(key);
    if (cached?.look === layer.look) return place(cached.element);
    painters!.paint({
      tile,
      density: density(),
      look: layer.look,
      isWanted: () => layer.tiles.get(key) === entry && layer.pane.isConnected,
      deliver: async (image) => {
        if (!image) return release(layer, (_, other) => other === entry);
        const element = await toElement(image);
        this.cache.set(key, { look: layer.look, element });
        if (this.cache.size > cacheSize) this.cache.delete(this.cache.keys().next().value!);
        place(element);
        this.onTile();
      },
    });
  }
}

async function toElement(image: Blob): Promise<HTMLImageElement> {
  const element = Object.assign(new Image(tileSize, tileSize), { alt: '', decoding: 'async' as const });
  element.style.cssText = 'position: absolute; max-width: none; pointer-events: none';
  element.src = URL.createObjectURL(image);
  await new Promise((resolve) => (element.onload = resolve));
  URL.revokeObjectURL(element.src);
  return element;
}

function release({ tiles }: Layer, isDone: (key: string, entry: TileImage) => boolean): void {
  for (const [key, entry] of tiles) {
    if (!isDone(key, entry)) continue;
    tiles.delete(key);
    entry.element?.remove();
  }
}

const keyOf = ({ zoom, column, row }: Tile) => `${zoom} ${column} ${row}`;

const density = () => Math.min(2, Math.ceil(devicePixelRatio));
