/** The script that stands for the map service's, and what it requests. */
import { build } from 'esbuild';
import { Hono } from 'hono';
import { addressAt, type Address, findPlaces, type Town, towns } from '../places.ts';
import { disturb } from '../rest.ts';
import type { World } from '../world.ts';
import { createAtlas } from './atlas.ts';
import type { FoundPlace } from './search.ts';

/**
 * Returns the code without writing a file. The path is relative to the working directory, so the
 * server has to run from the project's root. `define` replaces names in the code with the
 * expressions given.
 */
async function bundle(file: string, define: Readonly<Record<string, string>> = {}): Promise<string> {
  const { outputFiles } = await build({
    entryPoints: [`demo/map/${file}`],
    bundle: true,
    write: false,
    format: 'iife',
    define,
  });
  return outputFiles[0].text;
}

/** Made at the first request, as most tests need no map. */
let script: Promise<string> | undefined;
let atlas: string | undefined;

const countries = new Intl.DisplayNames('de', { type: 'region' });

/**
 * An address reads like "Hauptstraße 5, 04109 Leipzig, Deutschland", a town just like "Leipzig,
 * Deutschland".
 */
function describe(place: Address | Town): string {
  const town = 'town' in place ? place.town : place;
  const street = 'town' in place ? `${place.street} ${place.houseNumber}, ${town.postalCode} ` : '';
  return `${street}${town.name}, ${countries.of(town.country)}`;
}

/**
 * An address is known by its coordinates, a town by its number. `findById` tells them apart by the
 * comma, so both have to change together.
 */
const idOf = (place: Address | Town) =>
  'town' in place ? `${place.latitude},${place.longitude}` : `${place.id}`;

function findById(id: string): (Address | Town)[] {
  // "51.34,12.37" gives two numbers and looks for an address; "42" leaves the longitude undefined
  // and looks for a town. A `location` from the geocoder has the first form too, so it also ends
  // up here.
  const [latitude, longitude] = id.split(',').map(Number);
  const place = longitude ? addressAt(latitude, longitude) : towns.find((town) => town.id === latitude);
  return place ? [place] : [];
}

function resultOf(place: Address | Town): FoundPlace {
  const town = 'town' in place ? place.town : place;
  // The short name equals the long one unless given, as for the country: "Deutschland" and "DE".
  const component = (type: string, long_name: string, short_name = long_name) => ({
    long_name,
    short_name,
    types: [type],
  });
  return {
    formatted_address: describe(place),
    place_id: idOf(place),
    address_components: [
      ...('town' in place
        ? [component('street_number', place.houseNumber), component('route', place.street)]
        : []),
      component('locality', town.name),
      component('country', countries.of(town.country)!, town.country),
      ...(town.postalCode ? [component('postal_code', town.postalCode)] : []),
    ],
    latitude: place.latitude,
    longitude: place.longitude,
  };
}

/**
 * Finding nothing is a status of its own: the geocoder in the page rejects it, while the
 * suggestions accept it as an empty list.
 */
const toResponse = <T>(results: readonly T[]) => ({
  status: results.length ? 'OK' : 'ZERO_RESULTS',
  results,
});

/** The tests switch "geocode" like the operations of the REST API. */
export function mapRoutes(worldOf: (name?: string) => World): Hono {
  const routes = new Hono();

  routes.get('/maps/api/js', async (request) => {
    // Keeps the promise, not the text, so that requests arriving during the build share it. The
    // worker is bundled first, as its code goes into the main script as a string literal in place
    // of `workerScript`.
    script ??= bundle('drawing/worker.ts').then((worker) =>
      bundle('google.ts', { workerScript: JSON.stringify(worker) }),
    );
    return request.body(await script, 200, { 'Content-Type': 'text/javascript; charset=utf-8' });
  });

  routes.get('/maps/api/atlas', (request) => {
    // Kept as text, so that it is created and serialized only once; browsers may reuse it for an
    // hour.
    atlas ??= JSON.stringify(createAtlas());
    return request.body(atlas, 200, { 'Content-Type': 'application/json', 'Cache-Control': 'max-age=3600' });
  });

  routes.get('/maps/api/geocode', async (request) => {
    const { address = '', placeId, location } = request.req.query();
    // When this yields a response, it is sent instead of the places. The path here has no `world`,
    // so a name can only come from where these routes are mounted; otherwise `worldOf` gets
    // `undefined`.
    const disturbance = await disturb(request, worldOf(request.req.param('world')), 'geocode');
    return (
      disturbance ??
      request.json(
        toResponse((placeId || location ? findById(placeId ?? location) : findPlaces(address)).map(resultOf)),
      )
    );
  });

  routes.get('/maps/api/suggestions', (request) => {
    // At most five places. Their ids are the ones that "geocode" accepts as `placeId`, so a chosen
    // suggestion can be looked up there.
    const places = findPlaces(request.req.query('input') ?? '').slice(0, 5);
    return request.json(
      toResponse(places.map((place) => ({ description: describe(place), place_id: idOf(place) }))),
    );
  });

  // The map alone, to look at: /map?style=NIGHT&zoom=13&markers=3000
  routes.get('/map', async (request) =>
    request.html(`<!doctype html>
      <html lang="de">
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>Demokarte</title>
        <body style="margin: 0; height: 100dvh">
          <script src="maps/api/js?libraries=geometry,places"></script>
          <script>${await bundle('page.ts')}</script>
        </body>
      </html>`),
  );

  return routes;
}
