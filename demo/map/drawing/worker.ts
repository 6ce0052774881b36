/** Draws the tiles beside the page, so that the map stays smooth meanwhile. */
import { createCartographer, type Look, type Tile } from './cartographer.ts';
import { tileSize } from './sheet.ts';

export interface Order {
  readonly tile: Tile;
  readonly look: Look;
  /** Pixels of the screen for one of the page. */
  readonly density: number;
}

let cartographer: Promise<ReturnType<typeof createCartographer>>;

async function load(atlas: string): Promise<ReturnType<typeof createCartographer>> {
  try {
    const response = await fetch(atlas);
    return createCartographer((await response.json()) as Parameters<typeof createCartographer>[0]);
  } catch {
    // Without a network the map is blank until there is one.
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return load(atlas);
  }
}

/** The first message is the URL of the atlas, each further one requests a tile. */
globalThis.onmessage = async ({ data }: MessageEvent<string | Order>) => {
  if (typeof data === 'string') {
    cartographer = load(data);
    return;
  }
  const draw = await cartographer;
  const canvas = new OffscreenCanvas(tileSize * data.density, tileSize * data.density);
  const context = canvas.getContext('2d')!;
  context.scale(data.density, data.density);
  draw(context, data.tile, data.look);
  globalThis.postMessage(await canvas.convertToBlob());
};
