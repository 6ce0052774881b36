/** Creating and changing a partner's locations, and the firms that service them. */
import { contractGet, contractPost, type Envelope, operation, refuse } from '../rest.ts';
import { business, type Site, type SiteData } from './business.ts';
import { pageWithIds, unknownSite } from './common.ts';

/**
 * The id is the position in this list, and locations store it as `servicePartnerId`. A name
 * inserted in the middle would hand existing locations to another firm; the order here is free
 * otherwise, since the lookup sorts by name.
 */
const servicePartners = [
  'Elektro Brandscheid GmbH',
  'Ladetechnik Rheinbogen',
  'Albers & Söhne Elektroanlagen',
  'Blitzschutz und Ladeservice Kalk',
  'Elektro Demirel',
  'Elektro Overath Meisterbetrieb',
  'E-Werkstatt Bergisches Land',
  'Funke Gebäudetechnik GmbH & Co. KG',
  'Ladeprofis Niederrhein',
  'Netzbau Vorgebirge',
  'Schaltanlagen Wimmeroth',
  'Solar und Strom Eifelrand',
  'Voltwerk Kundendienst',
  'Zündorfer Elektroservice',
].map((name, at) => ({ id: String(at + 1), name }));

operation(
  'getEmobilityServicePartners',
  ({ world, user, query }) => {
    const site = world.use(business).siteOf(user.email, query.get('locationId'));
    const wanted = (query.get('partnerName') ?? '').toLowerCase();
    // With a `locationId` only that location's firm can match. If the location is unknown,
    // somebody else's or has no firm, the id compared is undefined and the page comes back empty
    // instead of as a refusal. An empty name matches all firms.
    const found = servicePartners
      .filter(({ id }) => !query.has('locationId') || id === site?.servicePartnerId)
      .filter(({ name }) => name.toLowerCase().includes(wanted))
      .toSorted((a, b) => a.name.localeCompare(b.name, 'de'));
    return pageWithIds(found, query);
  },
  contractGet,
);

/**
 * The order decides which empty field is reported first, and the values are the labels in that
 * message. House number and directions are left out because they may be empty.
 */
const requiredFields = {
  name: 'Name',
  operator: 'Betreiber',
  street: 'Straße',
  postcode: 'Postleitzahl',
  city: 'Ort',
  country: 'Land',
  latitude: 'Breitengrad',
  longitude: 'Längengrad',
};

/** Checks the form and hands what it says to `store`. */
function save(form: URLSearchParams, store: (data: SiteData) => Site): Envelope {
  const field = (name: string) => form.get(name)?.trim() ?? '';
  const missing = Object.entries(requiredFields).find(([name]) => !field(name));
  if (missing) return refuse(`Bitte füllen Sie das Feld „${missing[1]}“ aus.`);
  const coordinates = { latitude: Number(field('latitude')), longitude: Number(field('longitude')) };
  // Put as a negation so that NaN is refused as well: "50,9" becomes NaN, and NaN <= 90 is false.
  // Testing for > 90 instead would let it through.
  if (!(Math.abs(coordinates.latitude) <= 90 && Math.abs(coordinates.longitude) <= 180))
    return refuse('Die Koordinaten sind ungültig.');
  // Checked before `store` runs, as a refusal after it would leave a location already created or
  // changed.
  const servicePartnerId = field('servicePartnerId');
  if (servicePartnerId && !servicePartners.some(({ id }) => id === servicePartnerId))
    return refuse('Diesen Servicepartner gibt es nicht.');

  const site = store({
    name: field('name'),
    operatorName: field('operator'),
    address: `${field('street')} ${field('houseNumber')}`.trim(),
    postal_code: field('postcode'),
    city: field('city'),
    country: field('country'),
    coordinates,
    directions: field('directions'),
  });
  // An empty field leaves the firm as it was, so a change that does not mention it keeps the
  // earlier choice.
  if (servicePartnerId) site.servicePartnerId = servicePartnerId;
  return { success: true, data: { id: site.id, operatorId: site.operatorId } };
}

const takenShortIds = () => new Set<string>();

operation(
  'addEmobilityLocation',
  ({ world, user, form }) => {
    const shortId = form.get('identifier');
    if (shortId && world.use(takenShortIds).has(shortId)) return refuse('Diese Short-ID ist schon vergeben.');
    // The short id is claimed inside the callback, which `save` calls only for a valid form.
    // Otherwise a typing error elsewhere in the form would block the id for the next try.
    return save(form, (data) => {
      if (shortId) world.use(takenShortIds).add(shortId);
      return world.use(business).addSite(user.email, data);
    });
  },
  contractPost,
);

operation(
  'changeEmobilityLocationDataById',
  ({ world, user, query, form }) => {
    const site = world.use(business).siteOf(user.email, query.get('locationId'));
    if (!site) return unknownSite;
    if (form.has('identifier')) return refuse('Die Short-ID lässt sich nicht ändern.');
    // The data is replaced as a whole, so the form must bring all fields again. The site object
    // itself stays the same, and with it the id, owner, devices and tariff zones that others refer
    // to.
    return save(form, (data) => Object.assign(site, { data }));
  },
  contractPost,
);
