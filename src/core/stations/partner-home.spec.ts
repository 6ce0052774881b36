/*
 * Checks when PartnerHome uses the stored home and when it looks the address up. The storage is
 * filled before the first search, and a spy stands in for the map lookup and counts its calls.
 */
import { TestBed } from '@angular/core/testing';
import { UserStorage } from '../storage/user-storage';
import { LocationResource } from './location-resource';
import { PartnerHome } from './partner-home';
import { setUpStations } from './stations.testing';

const address = {
  billing_street: 'Hafenstraße',
  billing_houseNumber: '12',
  billing_zip: '50667',
  billing_city: 'Köln',
};
const home = { lat: 50.94, lng: 6.96 };

describe('PartnerHome', () => {
  // A stored entry counts only if the address fields match and its latitude is not 0, so both of
  // the first two rows need a lookup.
  it.each<[string, unknown, typeof home | undefined, typeof home | undefined]>([
    ['looks a new address up', { address: { ...address, billing_city: 'Bonn' }, coord: home }, home, home],
    ['believes no zeros', { address, coord: { lat: 0, lng: 0 } }, home, home],
    ['stores nothing without the map service', undefined, undefined, undefined],
  ])('%s', async (_, stored, found, expected) => {
    setUpStations();
    const storage = TestBed.inject(UserStorage);
    await storage.set('userLocation', stored);
    const lookUp = vi
      .spyOn(TestBed.inject(LocationResource), 'getCoordinatesFromAddress')
      .mockResolvedValue(found);
    const partnerHome = TestBed.inject(PartnerHome);
    expect(await partnerHome.find(address)).toEqual(expected);
    expect(await storage.get('userLocation')).toEqual(expected && { address, coord: expected });

    // A place once found is stored, so the second search needs no lookup. Where none was found,
    // nothing was stored and the lookup runs again.
    await partnerHome.find(address);
    expect(lookUp).toHaveBeenCalledTimes(expected ? 1 : 2);
  });
});
