/*
 * Checks the recurring charge functions together: the amount text, yearly cost, totals by type,
 * list sections, and wording of dates. Most cases go through the outer functions, so
 * getAmountRange and getAmountForSubscriptionType are covered by way of their callers. The date
 * test replaces luxon's clock, which is restored after each test.
 */
import { DateTime, Settings } from 'luxon';

import { calculateTotalAmount } from './calculateTotalAmount';
import { createCalendarTitle } from './createCalendarTitle';
import { getLabelForRecurringBucket } from './getLabelForRecurringBucket';
import { getListSections } from './getListSections';
import { getReadableChargeDate } from './getReadableChargeDate';
import { getRecurringRoundup } from './getRecurringRoundup';
import { getSubscriptionRecurringValue } from './getRecurringValue';
import type { RecurringCharge } from './RecurringCharge';
import { getInactiveListSortOrders, getRecurringListSortOrders } from './sortOrders';

const next = (chargeAmount: number, more = {}) => ({ nextCharge: { chargeAmount, ...more } });
/**
 * The middle of the range is 5000, not the chargeAmount of 5100, so a result shows which of the
 * two was used.
 */
const range = next(5100, { chargeAmountFluctuates: true, minAmount: 4000, maxAmount: 6000 });
const estimate = next(1599, { chargeAmountIsEstimate: true });

// Without this, the fixed clock of the date test would stay in place for any test that runs after
// it.
afterEach(() => {
  Settings.now = () => Date.now();
});

// The columns after the description are the charge, its own amount in cents, whether it is paid,
// and the expected text. The rows pin down precedence: a range comes first, then the last payment
// of an inactive charge, then the own amount of a manual one, then the next charge. An amount of 0
// counts as present, except as an end of a range.
test.each<[string, object, number | null, boolean, string]>([
  ['a fluctuating charge is shown as a range', range, null, false, '$40-$60'],
  ['a fluctuating charge is shown as a range even after it is paid', range, 5234, true, '$40-$60'],
  [
    'a fluctuating charge that may be 0 is shown as a single amount',
    next(5100, { ...range.nextCharge, minAmount: 0 }),
    null,
    false,
    '$51.00',
  ],
  ['an estimated charge has a “~”', estimate, 1599, false, '~ $15.99'],
  ['a charge that was estimated has no “~” after it is paid', estimate, 1650, true, '$16.50'],
  [
    'a manual bill of $0 is shown as $0, not as its next charge',
    { manual: true, ...next(500) },
    0,
    false,
    '$0',
  ],
  [
    'a next charge of $0 is shown as $0, not as the last payment',
    { ...next(0), lastTransaction: { amount: 9 } },
    null,
    false,
    '$0',
  ],
  [
    'an inactive manual bill is shown with its last payment',
    { active: false, manual: true, lastTransaction: { amount: 700 } },
    500,
    false,
    '$7.00',
  ],
  [
    'an inactive bill without payments is shown with its own amount',
    { active: false },
    500,
    false,
    '$5.00',
  ],
  ['an amount of up to $999 is shown with cents', next(99_900), null, false, '$999.00'],
  ['an amount above $999 is shown without cents', next(99_901), null, false, '$999'],
  ['a paycheck has a plus sign', { isIncome: true, ...next(-250_000) }, null, false, '+$2,500'],
  [
    'a fluctuating paycheck is shown as a range, with a plus sign',
    { isIncome: true, ...next(-1, { ...range.nextCharge, minAmount: -6000, maxAmount: -4000 }) },
    null,
    false,
    '+$40-$60',
  ],
  ['a charge without any amount is shown as $0', {}, null, false, '$0'],
])('in the list of recurring charges, %s', (_, charge, amount, paid, text) => {
  // The default active: true comes first so that a row can switch it off.
  expect(getSubscriptionRecurringValue({ active: true, ...charge }, amount, paid).text).toBe(text);
});

// The range counts with its middle, so (4000 + 6000) / 2 * 12 gives 60,000. A null frequency
// counts as one charge a year, but 0 makes the yearly cost 0.
test.each<[RecurringCharge, number]>([
  [{ frequency: 12, ...next(1500) }, 18_000],
  [{ frequency: 12, ...range }, 60_000],
  [{ frequency: null, ...next(1500) }, 1500],
  [{ frequency: 0, ...next(1500) }, 0],
])('the yearly cost of the charge %j is %i cents', (charge, total) => {
  expect(calculateTotalAmount([{ active: true, ...charge }])).toBe(total);
});

test('the charges of a period are summed by type, without income', () => {
  const { groups } = getRecurringRoundup(
    [
      { isIncome: true, serviceType: 'income', chargeAmount: -9000 },
      { serviceType: 'bill', chargeAmount: 100 },
      { serviceType: 'utility', chargeAmount: 250, chargeAmountIsEstimate: true },
      { serviceType: 'bundled', chargeAmount: null },
    ],
    'a',
    'b',
  );
  // The bill and the utility share a group with 100 + 250 = 350, and the one estimate marks it.
  // The bundled charge has no amount but is still counted. Comparing plain values makes this
  // depend on the order of the buckets and of the fields in each group.
  expect(Object.values(groups).map((group) => Object.values(group))).toEqual([
    ['subscription', 1, 0, false],
    ['bill', 2, 350, true],
    ['credit_card_payment', 0, 0, false],
    ['transfer', 0, 0, false],
    ['other', 0, 0, false],
  ]);
  expect(getLabelForRecurringBucket(2, 'bill')).toBe('2 Bills & Utilities');
});

describe('recurring charges in sections', () => {
  const account = { name: 'Checking', institution: { short_name: 'zBank' } };
  // The rows differ in which fields they lack, so each order also meets missing values. The
  // lowercase "apple" sorts before "Box" only if case is ignored.
  const rows: RecurringCharge[] = [
    { custom_name: 'Zed', service_type: 'utility', frequency: 12, lastTransaction: { account } },
    { custom_name: 'apple', frequency: 0, ...next(900, { chargeDate: '2026-03-02' }) },
    {
      custom_name: 'Box',
      service_type: 'bundled',
      frequency: 52,
      end_date: '2026-01-01',
      ...next(100, { chargeDate: '2026-03-01' }),
    },
  ];
  // Merging both sets of orders lets one table cover the active and the inactive list.
  const orders = { ...getInactiveListSortOrders(), ...getRecurringListSortOrders() };

  // Only Zed has an account, so the other two rows fall under manual charges. By amount, the rows
  // are worth 900, 100 and 0 cents, which gives apple, Box, Zed. By due date, Zed comes last
  // because it has no date.
  test.each<[keyof typeof orders, boolean, string[]]>([
    ['type', false, ['1 Subscription: Box', '1 Bill / Utility: Zed', '1 Other: apple']],
    ['account', false, ['1 zBank | Checking Charge: Zed', '2 Manual Charges: apple,Box']],
    ['account', true, ['zBank | Checking: Zed', 'Manual: apple,Box']],
    ['amount', true, ['Highest to lowest amount: apple,Box,Zed']],
    ['dueDate', false, ['3 Recurring Charges: Box,apple,Zed']],
    ['frequency', true, ['Weekly: Box', 'Monthly: Zed', 'Unknown frequency: apple']],
    ['alphabetical', true, ['Recurring charges: apple,Box,Zed']],
    ['dateInactive', false, ['3 Recurring Charges: Box,Zed,apple']],
  ])(
    'recurring charges that are sorted by %s are grouped into sections with matching headers',
    (key, compact, expected) => {
      const sections = getListSections(key, rows, orders, undefined, compact);
      expect(
        sections.map(
          ({ data, renderHeader }) =>
            `${renderHeader(data)}: ${data.map((row) => row.custom_name).join()}`,
        ),
      ).toEqual(expected);
    },
  );
});

test('recurring charges that are sorted by frequency start with the most frequent ones', () => {
  // Sorting the keys as text in descending order would give 52, 4, 12, so the expected order needs
  // a numeric comparison.
  const rows = [4, 52, 12].map((frequency) => ({ custom_name: String(frequency), frequency }));
  const sections = getListSections('frequency', rows, getRecurringListSortOrders());
  expect(sections.map(({ key }) => key)).toEqual(['52', '12', '4']);
});

test('due dates and calendar titles are relative to the user’s current day, even late on December 31', () => {
  // Half an hour before midnight, the next day is only 30 minutes away but must still read "in 1
  // day", so calendar days count, not elapsed hours.
  const now = DateTime.local(2026, 12, 31, 23, 30).toMillis();
  Settings.now = () => now;
  expect(
    ['2026-12-29', '2026-12-30', '2026-12-31', '2027-01-01', '2027-01-03'].map(
      getReadableChargeDate,
    ),
  ).toEqual(['2 days ago', 'yesterday', 'today', 'in 1 day', 'in 3 days']);
  // Two months on falls in another year, and only that title includes the year.
  expect([-1, 0, 2].map(createCalendarTitle)).toEqual(['November', 'December', 'February 2027']);
});
