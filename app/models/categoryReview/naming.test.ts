/*
 * Compares the naming rules of the swipe review and the legacy review on the same cards. Each row
 * gives a cohort, the changed fields, and then a pair of displayed name and name source for either
 * review.
 */
import { LEGACY_NAMING, SWIPE_NAMING } from './naming';

const service = { id: 's', name: 'Service' };

// The reviews part ways over a service, which the legacy review prefers to the merchant, and over
// an empty custom name, which counts as given in the swipe review alone.
test.each([
  ['off', {}, ['Own', 'transaction'], ['Own', 'transaction']],
  ['off', { name: 'Shop' }, ['Shop', 'merchant'], ['Shop', 'merchant']],
  ['show-merchant-name', {}, ['Shop', 'merchant'], ['Shop', 'merchant']],
  ['show-merchant-name', { service }, ['Shop', 'service'], ['Own', 'service']],
  ['show-merchant-name', { custom_name: 'Own' }, ['Shop', 'custom'], ['Own', 'custom']],
  ['show-merchant-name', { custom_name: '' }, ['Shop', 'custom'], ['Shop', 'merchant']],
  [
    'show-merchant-name',
    { merchantShortName: null },
    ['Own', 'transaction'],
    ['Own', 'transaction'],
  ],
])(
  'in the cohort "%s", a category review card with %j has the name %j, or %j in the legacy review',
  (variant, fields, swipe, legacy) => {
    const card = {
      name: 'Own',
      merchantShortName: 'Shop',
      custom_name: null,
      service: null,
      ...fields,
    };
    const cohort = `category-review-v2_${variant}`;
    expect(
      [SWIPE_NAMING, LEGACY_NAMING].map((naming) => [
        naming.displayedName(card, cohort),
        naming.nameSource(card, cohort),
      ]),
    ).toEqual([swipe, legacy]);
  },
);
