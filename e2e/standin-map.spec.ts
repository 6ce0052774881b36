/*
 * Drives google.maps in a browser page and compares the events, positions and answers it gives
 * with fixed values. The page is loaded afresh before each test. The map test builds its map
 * inside the page and leaves it, together with a list of events, on the page's global object,
 * where later calls find it. Looking at that list empties it, so the steps of the map test depend
 * on their order. The search test needs no map: it goes from a suggestion to a place, on to an
 * address and back.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';

/**
 * Lives in the page and not in the test process: openMap puts it there, and only functions handed
 * to page.evaluate can read it.
 */
declare const seen: { readonly events: string[]; readonly map: google.maps.Map };

test.beforeEach(async ({ backend, page }) => {
  await page.goto(`${backend.root}/map`);
});

/** Shows a map with a marker in its middle, as the app does, and notes what it hears of them. */
async function openMap(page: Page): Promise<void> {
  await page.evaluate(() => {
    const center = { lat: 51.34, lng: 12.37 };
    const map = new google.maps.Map(document.body, { center, zoom: 12 });
    const icon = {
      url: `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg"/>')}`,
      scaledSize: new google.maps.Size(60, 78),
      anchor: new google.maps.Point(30, 71),
    };
    const events: string[] = [];
    // Norden lies 0.26 degrees north of the centre, roughly 1,200 pixels at zoom 12, so it starts
    // far outside the view.
    for (const [title, position] of Object.entries({ Mitte: center, Norden: { lat: 51.6, lng: 12.37 } })) {
      const marker = new google.maps.Marker({ map, position, title, icon });
      marker.addListener('click', () => events.push(title));
    }
    for (const name of ['bounds_changed', 'zoom_changed', 'idle', 'click'])
      map.addListener(name, () => events.push(name));
    Object.assign(globalThis, { seen: { events, map } });
  });
}

/** What the map has told since the last look, without repetitions. */
const news = (page: Page) => page.evaluate(() => [...new Set(seen.events.splice(0))]);

/**
 * The upper edge of the view, reduced to a number inside the page because a LatLng would lose its
 * methods on the way out.
 */
const north = (page: Page) => page.evaluate(() => seen.map.getBounds()!.getNorthEast().lat());

test('a map tells of its first area, of each move and of clicks, and its markers go with it', async ({
  page,
}) => {
  await openMap(page);
  const marker = page.getByTitle('Mitte');
  // The icon's anchor, 30 to the right of its corner and 71 below, marks the marker's place on the
  // ground. A box at (165, 351) gives (195, 422).
  const pointOf = async () => {
    const box = (await marker.boundingBox())!;
    return { x: Math.round(box.x + 30), y: Math.round(box.y + 71) };
  };
  await expect.poll(() => news(page)).toEqual(['bounds_changed', 'idle']);
  expect(await pointOf()).toEqual({ x: 195, y: 422 });

  // A drag that starts and ends on a marker must not count as a click on it.
  const before = await north(page);
  // The pointer travels 100 to the left and 100 down, so the anchor goes from (195, 422) to (95,
  // 522) and the pointer ends on the same spot of the icon. Ground that moves down brings land
  // further north into view, hence the greater latitude.
  await page.mouse.move(195, 390);
  await page.mouse.down();
  await page.mouse.move(150, 450, { steps: 3 });
  await page.mouse.move(95, 490, { steps: 3 });
  await page.mouse.up();
  await expect.poll(pointOf).toEqual({ x: 95, y: 522 });
  expect(await news(page)).toEqual(['bounds_changed', 'idle']);
  expect(await north(page)).toBeGreaterThan(before);

  // The ground under the pointer stays.
  await page.mouse.move(95, 522);
  await page.mouse.wheel(0, -100);
  await expect.poll(() => page.evaluate(() => seen.map.getZoom())).toBe(13);
  await expect.poll(() => news(page)).toEqual(['zoom_changed', 'bounds_changed', 'idle']);
  expect(await pointOf()).toEqual({ x: 95, y: 522 });

  // In a form the plain wheel scrolls the page.
  await page.evaluate(() => seen.map.setOptions({ gestureHandling: 'cooperative' }));
  // Only the turn with Control held may count. If the plain one zoomed out as well, the zoom would
  // go 13, 12, 13 and never reach 14.
  await page.mouse.wheel(0, 100);
  await page.keyboard.down('Control');
  await page.mouse.wheel(0, -100);
  await page.keyboard.up('Control');
  await expect.poll(() => news(page)).toEqual(['zoom_changed', 'bounds_changed', 'idle']);
  expect(await page.evaluate(() => seen.map.getZoom())).toBe(14);

  // The marker alone may tell of this click: a 'click' from the map next to 'Mitte' would fail the
  // comparison.
  await marker.click();
  expect(await news(page)).toEqual(['Mitte']);
  await page.mouse.click(300, 200);
  expect(await news(page)).toEqual(['click']);

  await expect(page.getByTitle('Norden')).toBeHidden();
  await page.evaluate(() => {
    // The zoom follows the move without a pause and must not cut it short, or Norden would not be
    // there to click.
    seen.map.panTo({ lat: 51.6, lng: 12.37 });
    seen.map.setZoom(15);
  });
  await page.getByTitle('Norden').click();
  expect(await page.evaluate(() => seen.map.getZoom())).toBe(15);
});

test('the search finds towns and addresses, and says when it finds none', async ({ backend, page }) => {
  const predict = (input: string) =>
    page.evaluate(async (input) => {
      const { fetchAutocompleteSuggestions } = google.maps.places.AutocompleteSuggestion;
      const { suggestions } = await fetchAutocompleteSuggestions({ input });
      return suggestions.map(({ placePrediction }) => ({
        description: placePrediction!.text.text,
        place_id: placePrediction!.placeId,
      }));
    }, input);
  const geocode = (request: google.maps.GeocoderRequest) =>
    page.evaluate(
      (request) =>
        new Promise<{ status: string; address?: string; location?: google.maps.LatLngLiteral }>((resolve) => {
          const response = new google.maps.Geocoder().geocode(request, (results, status) => {
            const place = results?.[0]?.geometry.location;
            resolve({
              status,
              address: results?.[0]?.formatted_address,
              location: place && { lat: place.lat(), lng: place.lng() },
            });
          });
          // The outcome comes both by callback and by promise. The callback supplies the status
          // that is compared, even for a failure; the promise is rejected then, and without this
          // it would count as an unhandled rejection in the page.
          response.catch(() => undefined);
        }),
      request,
    );

  const [leipzig] = await predict('leip');
  expect(leipzig.description).toBe('Leipzig, Deutschland');
  const town = await geocode({ placeId: leipzig.place_id });
  expect(town).toMatchObject({ status: 'OK', address: leipzig.description });
  expect(town.location!.lat).toBeCloseTo(51.34, 2);

  const house = await geocode({ location: town.location });
  expect(house.address).toMatch(/^\S.* \d+, 04109 Leipzig, Deutschland$/);
  expect(await geocode({ address: house.address, region: 'de' })).toMatchObject({
    status: 'OK',
    address: house.address,
  });
  const employee = await geocode({ address: 'Lindenweg 7 97998 Lindfurt' });
  expect(employee.address).toBe('Lindenweg 7, 97998 Lindfurt, Deutschland');

  expect(await predict('xyz')).toEqual([]);
  // toEqual passes over properties that are undefined, so this also holds the search to giving
  // neither address nor location.
  expect(await geocode({ address: '', region: 'de' })).toEqual({ status: 'ZERO_RESULTS' });
  await backend.set('geocode', { status: 500 });
  expect(await geocode({ address: 'Leipzig' })).toEqual({ status: 'UNKNOWN_ERROR' });
});
