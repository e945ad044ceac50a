/*
 * Checks how a typed mortgage rate is read and compared with the market, and how offer cards are
 * grouped. The tables focus on limits, rounding and missing values.
 */
import type { ContentCard } from '~/platform/messaging/types';
import { declareRate, isAboveMarket } from './declareRate';
import { getOfferContentCards } from './getOfferContentCards';

// Both limits are inclusive, and values just outside them are invalid. Accepted rates are rounded
// to three decimals, with 1.0005 going up to 1.001.
it.each([
  ['', 'invalid'],
  ['0.009', 'invalid'],
  ['20.991', 'invalid'],
  ['.01', 0.01],
  ['20.99', 20.99],
  ['6.4321', 6.432],
  ['1.0005', 1.001],
  ['.', 'unknown'],
  ['6.4.3', 'unknown'],
])('the text "%s" is read as the mortgage rate %s', (text, rate) => {
  expect(declareRate(text)).toBe(rate);
});

// A market rate of 0 is treated like a missing one.
it.each([
  [7, 6.5, true],
  [6.5, 6.5, false],
  [7, 0, false],
  [7, null, false],
  ['unknown', 6.5, false],
] as const)(
  'a mortgage rate of %s is above the market only if the market rate is known and lower (%s)',
  (rate, market, isAbove) => {
    expect(isAboveMarket(rate, market)).toBe(isAbove);
  },
);

it('offers are grouped by category and sorted by title, with only the newest offer for each link', () => {
  const card = (title: string, placement: string, more: Partial<ContentCard>): ContentCard => ({
    id: title,
    type: 'Classic',
    isControl: false,
    title,
    extras: { placement: `Offer_${placement}` },
    ...more,
  });
  const groups = getOfferContentCards([
    card('C newer', 'Bills', { url: 'x', created: 2 }),
    card('b', 'Bills', { url: 'y' }),
    card('A older', 'Bills', { url: 'x', created: 1 }),
    card('Second without link', 'Banking', { created: 1 }),
    card('First without link', 'Banking', { created: 1 }),
    card('Same link', 'Banking', { url: 'x' }),
    card('Picture', 'Velmor', { type: 'ImageOnly' }),
    card('Elsewhere', 'Other', {}),
  ]);
  // `A older` loses to `C newer` because they share a link, but `Same link` stays because it is in
  // another category. The two cards without a link tie on `created`, so the first by title
  // remains.
  expect(groups.map((group) => [group.placementLabel, ...group.cards.map(({ id }) => id)])).toEqual(
    [
      ['Banking', 'First without link', 'Same link'],
      ['Bills', 'b', 'C newer'],
    ],
  );
});
