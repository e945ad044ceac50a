/**
 * Defines the sample policies, the insurers and the advertiser as fixed data for the insurance
 * pages and the search. Each policy in `POLICIES` stands for one outcome that the app has to
 * handle, such as no better offer, a slow search or a refusal. The optional flags are left out
 * where they don't apply, so readers must treat a missing flag as false.
 */
export interface Policy {
  label: string;
  detail: string;
  searchMs: number;
  /** How many insurers make an offer. */
  quotes: number;
  hasAds: boolean;
  isPartial?: boolean;
  isOutOfDate?: boolean;
  isRefused?: boolean;
}

/**
 * Spread first in each policy, so that the keys after it win: `cheapest` keeps the search time of
 * 1,500 ms but replaces 3 quotes with 0.
 */
const USUAL = { searchMs: 1500, quotes: 3, hasAds: true };

/** Sample policies that a user can link on the insurance partner's page. */
export const POLICIES = {
  usual: { ...USUAL, label: 'Usual policy', detail: 'Finds quotes' },
  cheapest: {
    ...USUAL,
    label: 'Already cheapest',
    detail: 'Finds nothing better',
    quotes: 0,
    hasAds: false,
  },
  partial: { ...USUAL, label: 'Partial policy', detail: 'Few details', quotes: 1, isPartial: true },
  outOfDate: { ...USUAL, label: 'Out-of-date policy', detail: 'Asks again', isOutOfDate: true },
  slow: { ...USUAL, label: 'Slow insurer', detail: 'Takes 70 seconds', searchMs: 70_000 },
  refused: { ...USUAL, label: 'Refused policy', detail: 'Can’t be linked', isRefused: true },
} satisfies Record<string, Policy>;

/**
 * Follows the keys of `POLICIES`, which `satisfies` keeps exact. These names are also stored in
 * the database, so renaming a key leaves existing rows with a name that has no policy.
 */
export type PolicyName = keyof typeof POLICIES;

/**
 * Whoever seals a value and whoever unseals it must pass the same one of these strings. The page
 * that offers the policies and `linkPolicy` share this one.
 */
export const POLICY_SEAL = 'insurance policy';
export const QUOTE_SEAL = 'insurance quote';

/** Made-up insurers, cheapest first. */
export const INSURERS = [
  { name: 'Larkfield Mutual', percentOff: 28 },
  { name: 'Tamarack Auto', percentOff: 19 },
  { name: 'Bluestem Insurance', percentOff: 11 },
];

export const ADVERTISER = 'Wayfarer Direct';
