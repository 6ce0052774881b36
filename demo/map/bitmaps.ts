/** Browsers treat an SVG image as a document, which they paint anew for each marker. A bitmap is made once for all. */

const bitmaps = new Map<string, Promise<string>>();

/** Kept for as long as the page: to free the document of an SVG image would hold up a moving map. */
const sources: HTMLImageElement[] = [];

/** They are made one after the other. */
let last: Promise<unknown> = Promise.resolve();

/** The URL of a bitmap that looks like the image at this size; the image's own if none can be made. */
export function bitmapOf(url: string, size: google.maps.Size): Promise<string> {
  const key = `${size.width} ${size.height} ${url}`;
  let bitmap = bitmaps.get(key);
  if (!bitmap) {
    last = bitmap = last.then(() => draw(url, size)).catch(() => url);
    bitmaps.set(key, bitmap);
  }
  return bitmap;
}

async function draw(url: string, { width, height }: google.maps.Size): Promise<string> {
  // Parsing the image must not lengthen the frame that needs it.
  await new Promise((resolve) => setTimeout(resolve));
  const image = Object.assign(new Image(), { src: url });
  sources.push(image);
  await new Promise((onload, onerror) => Object.assign(image, { onload, onerror }));
  const canvas = new OffscreenCanvas(width * devicePixelRatio, height * devicePixelRatio);
  canvas.getContext('2d')!.drawImage(image, 0, 0, canvas.width, canvas.height);
  return URL.createObjectURL(await canvas.convertToBlob());
}
