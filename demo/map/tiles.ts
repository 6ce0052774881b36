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
  readonly deliver: (image?: ImageBitmap) => void;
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
      painter.onmessage = ({ data }: MessageEvent<ImageBitmap>) => {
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

interface Canvas {
  readonly element: HTMLCanvasElement;
  isReady: boolean;
}

/** All tiles of one zoom and look. */
interface Layer {
  readonly pane: HTMLElement;
  readonly zoom: number;
  readonly look: Look;
  /** Column and row of the tile at the pane's upper left corner. */
  readonly corner: Spot;
  readonly tiles: Map<string, Canvas>;
  /** Canvases without a tile. They stay in the page: each change of its elements would hold up a moving map. */
  readonly spare: Canvas[];
}

const margin = tileSize / 4; // px around the map that are drawn too

export class Ground {
  readonly element = document.createElement('div');
  /** Gives a new look to everything; the old one stays until the new one is drawn. */
  look: Look;
  private readonly onTile: () => void;
  /** The last one is what is wanted, those below fill its gaps. */
  private layers: Layer[] = [];

  constructor(look: Look, onTile: () => void) {
    this.look = look;
    this.onTile = onTile;
  }

  show(camera: Camera): void {
    if (!painters) return;
    const zoom = Math.round(camera.goal.zoom);
    const width = tileWidth(zoom);
    const box = widen(camera.boxOf(camera.goal), (margin * width) / tileSize);
    const [left, top, right, bottom] = box.map((edge) => Math.floor(edge / width));
    const layer = this.layerFor(zoom, [left, top], camera);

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

    const isComplete = [...layer.tiles.values()].every(({ isReady }) => isReady);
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

  private layerFor(zoom: number, corner: Spot, { width, height }: Camera): Layer {
    const top = this.layers.at(-1);
    if (top?.zoom === zoom && top.look === this.look) return top;
    if (top) release(top, (_, { isReady }) => !isReady);
    let layer = this.layers.find((other) => other.zoom === zoom && other.look === this.look);
    if (!layer) {
      const pane = document.createElement('div');
      pane.style.cssText = 'position: absolute; transform-origin: 0 0; will-change: transform';
      const [columns, rows] = [width, height].map((size) => Math.ceil((size + 2 * margin) / tileSize) + 1);
      const spare = Array.from({ length: columns * rows }, createCanvas);
      pane.append(...spare.map(({ element }) => element));
      layer = { pane, zoom, look: this.look, corner, tiles: new Map(), spare };
    }
    this.layers = [...this.layers.filter((other) => other !== layer), layer];
    this.element.append(layer.pane);
    return layer;
  }

  private order(layer: Layer, tile: Tile): void {
    const key = keyOf(tile);
    const canvas = layer.spare.pop() ?? createCanvas();
    const { element } = canvas;
    const context = element.getContext('bitmaprenderer')!;
    if (!element.parentNode) layer.pane.append(element);
    canvas.isReady = false;
    layer.tiles.set(key, canvas);
    painters!.paint({
      tile,
      density: density(),
      look: layer.look,
      isWanted: () => layer.tiles.get(key) === canvas && layer.pane.isConnected,
      deliver: (image) => {
        if (layer.tiles.get(key) !== canvas) return;
        if (!image) {
          release(layer, (other) => other === key);
          return;
        }
        const [x, y] = [tile.column - layer.corner[0], tile.row - layer.corner[1]];
        element.style.transform = `translate(${x * tileSize}px, ${y * tileSize}px)`;
        context.transferFromImageBitmap(image);
        canvas.isReady = true;
        this.onTile();
      },
    });
  }
}

function release({ tiles, spare }: Layer, isDone: (key: string, canvas: Canvas) => boolean): void {
  for (const [key, canvas] of tiles) {
    if (!isDone(key, canvas)) continue;
    tiles.delete(key);
    spare.push(canvas);
  }
}

const keyOf = ({ column, row }: Tile) => `${column} ${row}`;

const density = () => Math.min(2, Math.ceil(devicePixelRatio));

function createCanvas(): Canvas {
  const element = document.createElement('canvas');
  element.width = element.height = tileSize * density();
  element.style.cssText = `position: absolute; width: ${tileSize}px; height: ${tileSize}px; will-change: transform`;
  return { element, isReady: false };
}
