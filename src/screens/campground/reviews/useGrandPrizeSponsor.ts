import type { Contest, Sponsor } from '@/store/models/resources';

const NO_SPONSOR: Partial<Sponsor> = Object.freeze({});

/** The sponsor whose picture shows a contest's grand prize. */
export function useGrandPrizeSponsor(
  contest: Pick<Contest, 'hasSponsors'> | null | undefined,
  sponsors: (Sponsor | null)[] | null | undefined,
): Partial<Sponsor> {
  return (contest?.hasSponsors && sponsors?.[0]) || NO_SPONSOR;
}
