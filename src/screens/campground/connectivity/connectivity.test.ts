import type { CampgroundNetworkConnectivity } from '@/store/models/resources';
import { describeCoverage } from './carriers';
import { type SponsorshipRule, showsSponsorship } from './useShowCampgroundConnectivitySponsorship';

const record = (network: string, more: Partial<CampgroundNetworkConnectivity> = {}) =>
  ({
    id: `7-${network}`,
    type: 'campgroundNetworkConnectivities',
    network,
    ...more,
  }) as CampgroundNetworkConnectivity;

test.each([
  [
    record('att', { qualityScore: 3, userVerificationCount: 5, lastVerifiedOn: '2024-03-05' }),
    ['AT&T', 'Good Coverage', 'Verified by 5 users', 'Last on 3/5/2024'],
  ],
  [
    record('verizon', { qualityScore: 0, userVerificationCount: 1, lastVerifiedOn: 'spring' }),
    ['Verizon', 'No Coverage', 'Verified by 1 user', undefined],
  ],
  [record('tmobile', { qualityScore: 5, userVerificationCount: 0 }), ['T-Mobile', '', undefined, undefined]],
  [record('sprocket', { qualityScore: 2 }), []],
])('describes the coverage of $network', (service, texts) => {
  expect(Object.values(describeCoverage(service) ?? {})).toEqual(texts);
});

const all = { hideWhenNoData: true, hideWhenLowerQuality: true, hideWhenNoConnectivity: true };

test.each<[SponsorshipRule, Record<string, number>, boolean]>([
  [{}, { verizon: 4 }, true],
  [{ hideWhenLowerQuality: true, hideWhenNoConnectivity: true }, { verizon: 4 }, true],
  [{ hideWhenNoData: true }, { verizon: 4 }, false],
  [{}, { tmobile: 2, verizon: 3 }, true],
  [{ hideWhenLowerQuality: true }, { tmobile: 2, verizon: 3 }, false],
  [{ hideWhenLowerQuality: true }, { tmobile: 2, att: 3 }, false],
  [{ hideWhenNoConnectivity: true }, { tmobile: 0 }, false],
  [all, { tmobile: 3, verizon: 3, att: 1 }, true],
])('by the rule %j and the scores %j the sponsor shows: %s', (rule, scores, isShown) => {
  const services = Object.entries(scores).map(([network, qualityScore]) => record(network, { qualityScore }));
  const cellService = Object.fromEntries(services.map((service) => [service.id, service]));
  expect(showsSponsorship(rule, cellService, '7')).toBe(isShown);
});
