/**
 * Maps an experiment's slug to the fee percentages on offer. An unknown or missing slug gets 40,
 * 50 and 60, with a minimum of 30.
 */
type Slug = string | null | undefined;
type Presets = readonly [number, number, number];

export const MAX_PRICE = 60;
export const PRICE_STEP = 5;

const PRESETS = new Map<Slug, Presets>([
  ['bill-negotiation-percentage-cut-v1_default-30-40-50', [30, 40, 50]],
  ['bill-negotiation-percentage-cut-v1_default-35-40-50', [35, 40, 50]],
  ['bill-negotiation-percentage-cut-v1_default-35-40-50-min-35', [35, 40, 50]],
]);

/**
 * The second slug has no presets above, so it combines the default 40, 50 and 60 with a minimum of
 * 35.
 */
const WITH_HIGHER_MINIMUM: Slug[] = [
  'bill-negotiation-percentage-cut-v1_default-35-40-50-min-35',
  'bill-negotiation-percentage-cut-v1_min-35',
];

export const getPriceOptions = (slug: Slug): Presets => PRESETS.get(slug) ?? [40, 50, 60];

export const getMinPrice = (slug: Slug): number => (WITH_HIGHER_MINIMUM.includes(slug) ? 35 : 30);
