/*
 * Checks the onboarding rules through their exported functions: subscription texts, account
 * grouping and tallies, the first card layout, and the choice of animation. The layout test also
 * passes a resulting card to shouldEnableUserCard, because the two must agree on what hasRendered
 * means.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { shouldEnableUserCard } from '~/models/dashboard/mergeUserCardsWithSystemCards';
import { firstDashboardLayout } from './firstDashboardLayout';
import { getAnimationType, type Conditions } from './getAnimationType';
import { getSubscriptionOverviewData } from './getSubscriptionOverviewData';
import { groupAccountsByCustomType, tallyAccounts } from './groupAccountsByCustomType';

/**
 * The charge is active and not manual, so its amount is taken from nextCharge.
 */
const charge = (chargeAmount: number, frequency: number | null, service_type = 'subscription') => ({
  service_type,
  active: true,
  frequency,
  nextCharge: { chargeAmount },
});

// The monthly text is rounded twice: 1000 * 52 / 12 is 4333 whole cents, shown as $43. A null
// frequency counts as 1 in the sums but still reads as irregular, while 0 shows the full amount
// and adds nothing to the yearly total.
test.each([
  [1000, 12, '$10 / month', null, '$120'],
  [12_000, 1, '$10 / month', 'Billed annually', '$120'],
  [1000, 52, '$43 / month', 'Billed weekly', '$520'],
  [12_000, 3, '$30 / month', 'Billed 3x per year', '$360'],
  [12_000, null, '$10 / month', 'Billed irregular', '$120'],
  [12_000, 0, '$120 / month', 'Billed irregular', '$0'],
])(
  'the subscription overview shows a charge of %i cents with the yearly frequency %s as “%s”',
  (amount, frequency, monthly, billed, total) => {
    expect(getSubscriptionOverviewData([charge(amount, frequency)])).toMatchObject({
      subscriptions: [{ recurringChargeText: monthly, billedFrequencyText: billed }],
      subscriptionTotalText: total,
    });
  },
);

test('the subscription overview excludes bills, and suggests saving on the most expensive subscription', () => {
  const charges = [
    charge(1000, 12),
    charge(1500, 12, 'bundled'),
    charge(9000, 12, 'bill'),
    charge(20_000, 1),
  ];
  // The yearly costs are 12,000, 18,000 and 20,000 cents, which make $500. The bill would add
  // 108,000 and also be the largest, so both texts would change if it slipped through.
  expect(getSubscriptionOverviewData(charges)).toMatchObject({
    subscriptionTotalText: '$500',
    subscriptionSavingsText: '$200',
  });
  // Without the annual charge, the bundled one is the largest, at 1500 * 12 = 18,000 cents.
  expect(getSubscriptionOverviewData(charges.slice(0, 3)).subscriptionSavingsText).toBe('$180');
  expect(getSubscriptionOverviewData([]).subscriptionSavingsText).toBeNull();
});

test('linked accounts are grouped and counted by type', () => {
  const institution = { id: 'north', name: 'Northline' };
  // Neither saving nor null is among the requested types, so both land in the group other. The
  // tally keeps them apart and counts null as unknown, which reads "1 account".
  const accounts = ['credit', 'saving', 'checking', 'credit', null].map((customType) => ({
    institution,
    account: { customType },
  }));
  expect(
    groupAccountsByCustomType(accounts, ['checking', 'credit']).map(
      (group) => `${group.type} ${group.accounts.length}`,
    ),
  ).toEqual(['checking 1', 'credit 2', 'other 2']);
  // The tally follows the first appearance of each type, so the second credit account raises the
  // count without moving the entry.
  expect(tallyAccounts(accounts).map(({ text }) => text)).toEqual([
    '2 cards',
    '1 savings',
    '1 checking',
    '1 account',
  ]);
});

test('a new user’s dashboard has offers in the middle, unless it starts with only two cards', () => {
  const { offers, accounts, budget, journeyCard, activation } = DashboardCardType;
  const cards = [offers, accounts, activation, budget, journeyCard].map((cardType) => ({
    cardType,
    isEnabled: true,
  }));
  const enabled = (isLimited: boolean) =>
    firstDashboardLayout(cards, isLimited).flatMap((card) => (card.isEnabled ? card.cardType : []));
  // Offers starts first and ends up third, and the other four cards keep their order.
  expect(enabled(false)).toEqual([accounts, activation, offers, budget, journeyCard]);
  expect(enabled(true)).toEqual([accounts, journeyCard]);
  // The budget card has to stay off while the dashboard is limited and turn on once it is not.
  const stored = firstDashboardLayout(cards, true).find((card) => card.cardType === budget);
  expect([true, false].map((isLimited) => shouldEnableUserCard(stored, isLimited))).toEqual([
    false,
    true,
  ]);
});

test.each<[Partial<Conditions>, string]>([
  [{}, 'motion'],
  [{ isReducedMotion: true }, 'static'],
  [{ canAnimate: false }, 'static'],
  [{ isHighEnd: false }, 'none'],
  [{ isHighEnd: false, name: 'feedback' }, 'motion'],
  [{ canAnimate: undefined, name: 'feedback' }, 'none'],
  [{ override: null }, 'none'],
  [{ override: 'disabled' }, 'none'],
  [{ override: 'static', isHighEnd: false }, 'static'],
  [{ override: 'motion', isReducedMotion: true }, 'motion'],
])(
  'under the conditions %j, an onboarding screen has the animation type "%s"',
  (conditions, type) => {
    // The row is spread last so that it can replace any usual value, even with undefined, as the
    // canAnimate row does. The override "off" leaves the decision to the other conditions.
    const usual = { override: 'off', canAnimate: true, isReducedMotion: false, isHighEnd: true };
    expect(getAnimationType({ name: 'welcome-logo', ...usual, ...conditions })).toBe(type);
  },
);
