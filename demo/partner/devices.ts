/**
 * Registering devices. The material number says what a device is: one that ends in "SG" is a controller, one that ends
 * in "MA" a station with a controller of its own, any other a station alone. A PIN looks like "A1B2".
 */
import { employees, employeesOf } from '../employees.ts';
import { type Call, contractGet, contractPost, type Envelope, operation, page, refuse } from '../rest.ts';
import { business, type Site } from './business.ts';
import type { Plugs } from './demo-sites.ts';
import { products } from './products.ts';
import { unknownSite } from './common.ts';

/** Serial numbers and charge box identities. */
const registered = () => new Set<string>();

const unknownProduct = refuse('Dieses Produkt gibt es nicht.');

/**
 * Makes every check before the first change, so a refused call uses up no serial number and leaves
 * no half-built device behind.
 */
function register(call: Call, { isRetrofit }: { isRetrofit: boolean }): Envelope {
  const { world, user, form } = call;
  const { siteOf, addController, addStation } = world.use(business);
  const field = (name: string) => form.get(name) ?? '';
  const site = siteOf(user.email, form.get('locationId'));
  if (!site) return unknownSite;
  // The second device of a pair comes without one.
  if (field('productCode')) {
    if (!products.some(({ productCode }) => productCode === field('productCode'))) return unknownProduct;
    if (field('acceptProductAgb') !== 'true') return refuse('Bitte akzeptieren Sie die Nutzungsbedingungen.');
  }
  // A retrofit involves two devices, so the kit's own numbers must pass the same pattern. A field
  // that is absent reads as an empty string and fails it too.
  const kit = isRetrofit ? ['materialNumberRetrofitKit', 'serialNumberRetrofitKit'] : [];
  if (!['materialNumber', 'serialNumber', ...kit].every((name) => /^[A-Z\d]+$/.test(field(name))))
    return refuse('Material- oder Seriennummer ist ungültig.');
  if (!/^([A-Z]\d){2}$/.test(field('pinNumber'))) return refuse('Die PIN passt nicht zu diesem Gerät.');
  const [material, serial] = [field('materialNumber'), field('serialNumber')];
  // Neither part can contain a space after the check above, so the joined key is unambiguous: "AB
  // 1" and "A B1" remain different devices.
  if (world.use(registered).has(`${material} ${serial}`))
    return refuse('Dieses Gerät ist schon registriert.');
  const uuid = form.get('uuidEmployee');
  if (uuid && !employeesOf(world, user).some((employee) => employee.uuid === uuid))
    return refuse('Diesen Arbeitnehmer gibt es nicht.');

  world.use(registered).add(`${material} ${serial}`);
  // A home charger leaves here, before the material number is looked at, so its ending has no
  // effect in that case.
  if (field('homeCharger') === 'true') return addHomeCharger(call, site);
  // "100SG" makes a controller only, "100MA" a controller and a station, "100" a station only. A
  // retrofit makes both whatever the ending, which is why it is excluded here and included in the
  // next line.
  const isController = !isRetrofit && material.endsWith('SG');
  const hasController = isController || isRetrofit || material.endsWith('MA');
  const controller = hasController ? addController(site, `Steuergerät ${serial}`) : undefined;
  // A station alone gets no controller and is not self-connected, so `isReachable` is false and
  // `publicLocations` leaves it out until `changeEmobilityControllerByStationId` pairs it.
  const station = isController ? undefined : addStation(site, { controller });
  return {
    success: true,
    data: { controller: { id: controller?.id ?? '' }, station: { id: station?.id ?? '' } },
  };
}

/**
 * Adds one self-connected point and links it to the employee through the point's id. The private
 * flag belongs to the location, so `publicLocations` then hides any other stations there as well.
 */
function addHomeCharger({ world, user, form }: Call, site: Site): Envelope {
  const plugs: Plugs = [['IEC_62196_T2', 11]];
  const station = world.use(business).addStation(site, { isSelfConnected: true, points: 1, plugs });
  site.isPrivate = true;
  const { name, address = '', postal_code: postcode = '', city = '' } = site.data;
  // Splits off a last word that begins with a digit: "Lange Straße 12a" gives "Lange Straße" and
  // "12a". Without a match, as for "Am Markt", the defaults apply: the whole address becomes the
  // street and the house number stays empty.
  const [, street = address, houseNumber = ''] = /^(.+) (\d\S*)$/.exec(address) ?? [];
  world.use(employees).addHomeCharger({
    employer: user.email,
    uuidEmployee: form.get('uuidEmployee'),
    evseId: station.points[0].id,
    location: { name, street, houseNumber, postcode, city },
  });
  return { success: true, data: { controller: { id: '' }, station: { id: station.id } } };
}

operation('addEmobilityAssets', (call) => register(call, { isRetrofit: false }), contractPost);
operation('activateProduct', (call) => register(call, { isRetrofit: true }), contractPost);

const catalogue: readonly (readonly [brandName: string, modelName: string, points: number, Plugs])[] = [
  ['Korvelin', 'Säule Duo 22', 2, [['IEC_62196_T2', 22]]],
  ['Amperra', 'Wand 11', 1, [['IEC_62196_T2', 11]]],
  ['Amperra', 'Stele 2 × 22', 2, [['IEC_62196_T2', 22]]],
  ['Nordvolta', 'Sprint 50', 1, [['IEC_62196_T2_COMBO', 50]]],
  ['Nordvolta', 'Sprint 150 Twin', 2, [['IEC_62196_T2_COMBO', 150]]],
];
/**
 * Ids and UUIDs come from the position, so a new model belongs at the end, or those after it
 * change theirs. The last UUID group has room for one digit, which is enough for nine models.
 */
const models = catalogue.map(([brandName, modelName, points, plugs], at) => ({
  id: String(at + 1),
  uuid: `5b0c1f7e-3a42-4d19-9e60-00000000000${at + 1}`,
  brandName,
  modelName,
  points,
  plugs,
}));
/**
 * The set keeps each brand once, in order of first appearance: the second brand has two models but
 * one entry, with id 2.
 */
const manufacturers = [...new Set(catalogue.map(([brandName]) => brandName))].map((brandName, at) => ({
  id: String(at + 1),
  brandName,
}));

operation('getEmobilityStationManufacturers', ({ query }) => page(manufacturers, query), contractGet);
operation('getEmobilityStationModels', ({ query }) => page(models, query), contractGet);

operation(
  'addEmobilityStation',
  ({ world, user, form }) => {
    const site = world.use(business).siteOf(user.email, form.get('locationId'));
    const model = models.find(({ uuid }) => uuid === form.get('stationModelUuid'));
    const identity = form.get('chargeBoxIdentity')?.trim();
    if (!site) return unknownSite;
    if (!products.some(({ id }) => id === form.get('productId'))) return unknownProduct;
    // An identity of nothing but blanks is empty after trimming and is refused like an absent one.
    if (!model || !identity) return refuse('Bitte geben Sie Modell und ChargeBox Identity an.');
    if (world.use(registered).has(identity)) return refuse('Diese ChargeBox Identity ist schon vergeben.');
    // Claimed only when all checks have passed, so the same identity can be sent again after a
    // refusal.
    world.use(registered).add(identity);
    world.use(business).addStation(site, { isSelfConnected: true, points: model.points, plugs: model.plugs });
    return { success: true, messageLocalized: 'Die Ladestation wurde hinzugefügt.' };
  },
  contractPost,
);
