/*
 * Checks the rules behind the recurring screens without rendering them: which days a calendar
 * covers, which amounts count towards a total, which actions a charge offers and how texts are
 * worded. The functions get small objects with just the fields that matter, and amounts are in
 * cents. Some tests change the clock or the time zone of Luxon, which the whole file shares, so a
 * hook resets both after each test.
 */
import { DateTime, Settings } from 'luxon';
import { describeActionCard } from './actions/describeActionCard';
import { SUBSCRIPTION_ACTIONS, SubscriptionActionId } from './actions/SUBSCRIPTION_ACTIONS';
import { describeRow } from './all/describeRow';
import { getBadges } from './calendar/getBadges';
import { getCalendarData, getCalendarDays } from './calendar/getCalendarData';
import { getLogoHeadingText } from './detail/getLogoHeadingText';
import { getFrequencyOptions, getTypeOptions } from './edit/editOptions';
import { groupExpenses } from './expenses/groupExpenses';
import { getFiveMonths } from './page/getFiveMonths';
import { getRecurringText } from './upcoming/getRecurringText';
import { sumBillsBeforePayday, sumCharges } from './upcoming/sums';

afterEach(() => {
  Settings.defaultZone = 'system';
  // Calls `Date.now` afresh each time instead of storing the function, so Luxon would also follow
  // a `Date.now` that is replaced later.
  Settings.now = () => Date.now();
});

// A row holds the time zone, the month, the first day shown and the number of days. February 2026
// starts on a Sunday and fills exactly four weeks, 28 days. August 2026 starts on a Saturday, so
// six days of July come first, and 6 + 31 = 37 days need six weeks, 42 days.
test.each([
  ['America/Chicago', '2026-02-01', '2026-02-01', 28],
  ['Pacific/Kiritimati', '2026-08-01', '2026-07-26', 42],
  // In September, the clocks in Chile skip midnight on one day. The calendar must still list every
  // day once.
  ['America/Santiago', '2026-09-01', '2026-08-30', 35],
])(
  'in the time zone %s, the calendar of the month %s starts on %s and has %i days',
  (zone, month, first, count) => {
    // Has to come before `DateTime.fromISO(month)`, which reads the default zone when it creates
    // the date.
    Settings.defaultZone = zone;
    const days = getCalendarDays(DateTime.fromISO(month)).flat();
    // Counts the expected days in UTC, where no clock changes, so a skipped midnight cannot
    // distort both sides of the comparison in the same way.
    const expected = Array.from({ length: count }, (_, index) =>
      DateTime.fromISO(first, { zone: 'utc' }).plus({ days: index }).toISODate(),
    );
    expect(days.map((day) => day.toISODate())).toEqual(expected);
  },
);

test('a charge can keep an unusual type or schedule that its edit form does not normally offer', () => {
  const found = ['bundled', 'internal_transfer'];
  // `bill` is the counterexample: a charge of a normal type is offered neither of the two unusual
  // ones, and a charge of an unusual type gets its own but not the other.
  for (const type of [...found, 'bill']) {
    const types = getTypeOptions(type).map(({ value }) => value);
    expect(types.filter((value) => found.includes(value))).toEqual(type === 'bill' ? [] : [type]);
  }
  // Twelve times a year is a usual schedule, so this is the length of the normal list. Three times
  // a year is not on that list, so it is added as one more option at the end.
  const usual = getFrequencyOptions(12).length;
  expect(getFrequencyOptions(3).map(({ value }) => value)).toHaveLength(usual + 1);
  expect(getFrequencyOptions(3).at(-1)).toMatchObject({ value: 3 });
});

test('in January, the range of the last five months starts in September and includes today', () => {
  // JavaScript counts months from 0, so this is January 31, 2027, at 9:00. Four months before the
  // start of January is September 1. The upper end is exclusive, so including the 31st takes
  // February 1.
  Settings.now = () => new Date(2027, 0, 31, 9).getTime();
  expect(getFiveMonths()).toEqual({ gteDate: '2026-09-01', ltDate: '2027-02-01' });
});

test('the calendar shows charges and income, with or without an amount, but no refunds', () => {
  // Each pair holds an amount and whether the charge is income. Money received is negative, so
  // -1500 on an ordinary charge is a refund. A positive amount on income is left out as well,
  // while a missing amount stays.
  const subscriptionCalendarItems = [
    [1500, false],
    [-1500, false],
    [null, false],
    [-250_000, true],
    [20, true],
  ].map(([chargeAmount, isIncome]) => ({ chargeAmount, subscription: { isIncome } }));
  const { monthData } = getCalendarData(0, { viewer: { subscriptionCalendarItems } } as never);
  expect(monthData.map(({ chargeAmount }) => chargeAmount)).toEqual([1500, null, -250_000]);
});

// A row holds the number of charges, whether it is a payday, and the result. Of six charges, one
// is shown and five are counted. The paycheck is not counted, so a payday without charges has a
// count of 0.
test.each([
  [6, true, { shown: 'charge 1', hiddenCount: 5 }],
  [0, true, { shown: undefined, hiddenCount: 0 }],
  [3, false, { shown: 'charge 1', hiddenCount: 2 }],
])(
  'a calendar day shows only its first charge and how many more there are (case %#)',
  (charges, isPayday, badges) => {
    const names = Array.from({ length: charges }, (_, index) => `charge ${index + 1}`);
    // The paycheck stands first in the list. Taking the first item without skipping income would
    // therefore show `pay`.
    const items = [...(isPayday ? ['pay'] : []), ...names].map((name) => ({
      name,
      subscription: { isIncome: name === 'pay' },
    }));
    const { shown, hiddenCount } = getBadges(isPayday, items);
    expect({ shown: shown?.name, hiddenCount }).toEqual(badges);
  },
);

// Amounts are shortened in the sentence: 4598 cents become $46, and 150,000 become $1.5k. The flag
// switches the period and adds “from checking”. A count of 0 has its own sentence for both
// periods.
test.each([
  [1, 4598, false, 'You have 1 recurring charge for $46 in the next 7 days.'],
  [
    2,
    150_000,
    true,
    'You have 2 recurring charges from checking for $1.5k before your next payday.',
  ],
  [0, 0, true, 'You do not have any recurring charges from checking before your next payday.'],
  [0, 0, false, 'You do not have any recurring charges within the next 7 days.'],
])(
  'the summary of upcoming charges says whether they are due within 7 days or before payday (case %#)',
  (count, amount, inPayday, text) => {
    expect(getRecurringText({ count, amount, inPayday })).toBe(text);
  },
);

test('the total before payday includes paid bills and, if selected, only the minimum due on a card', () => {
  // The possible amounts of a bill lie far apart: 1 cent paid, $200.00 as its usual amount,
  // $3,000.00 as the next charge and $35.00 as the minimum due. The total thus reveals which of
  // them was used.
  const item = (
    paymentStatus: string | null,
    useMinimumDue: boolean,
    minimumDue: { amount: number } | null = { amount: 3500 },
  ) => ({
    chargeAmount: 1,
    paymentStatus,
    subscription: {
      active: true,
      amount: 20_000,
      nextCharge: { chargeAmount: 300_000 },
      minimumDue,
      useMinimumDue,
    },
  });
  const bills = [
    item(null, true),
    item('paid', false),
    item(null, false),
    item(null, true, null),
    item(null, true, { amount: 0 }),
  ];
  // The first bill adds its minimum of 3,500, and the next two add 300,000 each, the paid one
  // included. The last two, with a missing and a zero minimum, add 20,000 between them.
  expect(sumBillsBeforePayday(bills)).toBe(623_500);
  // For a paid bill, `sumCharges` counts the amount that was actually paid, here 1 cent.
  expect(sumCharges(bills.slice(1, 3))).toBe(300_001);
});

// A row holds the expected actions in order, the fields in which the charge differs from a plain
// active one and, optionally, a payment's status and date. A pending payment or income rules out
// “Mark as paid”. A requested cancellation and an active negotiation hide their actions, but a
// ticket with the status `cancelled` allows cancelling again.
test.each<[string, object, [string | null, string]?]>([
  ['EDIT NOT_RECOGNIZED_BY_USER REMOVE_FROM_LIST', {}],
  ['MARK_AS_PAID EDIT_MANUAL REMOVE_FROM_LIST', { manual: true }, [null, '2026-03-01']],
  ['EDIT_MANUAL REMOVE_FROM_LIST', { manual: true }, ['payment_pending', '2026-03-01']],
  ['EDIT_MANUAL REMOVE_FROM_LIST', { manual: true, isIncome: true }, [null, '2026-03-01']],
  [
    'EDIT_MANUAL CANCEL_SUBSCRIPTION LOWER_THIS_BILL REMOVE_FROM_LIST',
    { manual: true, isCancellable: true, isNegotiable: true },
  ],
  [
    'EDIT_MANUAL REMOVE_FROM_LIST',
    {
      manual: true,
      isCancellable: true,
      isNegotiable: true,
      cancellationTicket: { status: 'requested' },
      negotiation: { isActive: true },
    },
  ],
  [
    'EDIT_MANUAL CANCEL_SUBSCRIPTION REMOVE_FROM_LIST',
    { manual: true, isCancellable: true, cancellationTicket: { status: 'cancelled' } },
    ['payment_submitted', '2026-03-01'],
  ],
  ['EDIT ACTIVATE DELETE_INACTIVE', { active: false }],
])('the actions %s are offered for a charge with %j', (ids, fields, ...[charge]) => {
  const subscription = {
    active: true,
    cancellationTicket: null,
    bundledSubscriptionType: null,
    ...fields,
  };
  // Rows without a third entry pass undefined for status and date. Without a date, “Mark as paid”
  // is not offered, even for a manual charge.
  const offered = SUBSCRIPTION_ACTIONS.filter(({ isAvailable }) =>
    isAvailable(subscription as never, charge?.[0], charge?.[1]),
  );
  expect(offered.map(({ id }) => id).join(' ')).toBe(ids);
});

// A row holds the last payment, the payments per year, the text and the expected next amount. The
// saving is 20% of the amount, so $50.00 gives $10.00. If neither amount is known, the text names
// the percentage. A payment of 0 counts as known and is shown without a period.
test.each([
  [5000, 12, 'You pay $50.00/mo. You may be able to lower this bill by $10.00.', null],
  [0, 52, 'You pay $0. You may be able to lower this bill by $0.', null],
  [undefined, 1, 'You may be able to lower this bill by 20%.', null],
  [undefined, 1, 'You pay $60.00/yr. You may be able to lower this bill by $12.00.', 6000],
  // The last payment was $45.00 and the next one is expected to be $60.00. The offer uses the last
  // payment.
  [4500, 12, 'You pay $45.00/mo. You may be able to lower this bill by $9.00.', 6000],
])(
  'the offer to lower a bill says how much the user could save (case %#)',
  (amount, frequency, text, expected) => {
    const bill = { frequency, expected_next_amount: expected, bundledSubscriptionType: null };
    expect(describeActionCard(SubscriptionActionId.LOWER_THIS_BILL, bill, amount).description).toBe(
      text,
    );
  },
);

test('the card for subscriptions billed by an app store offers to manage them there', () => {
  const bundledSubscriptionType = { serviceName: 'App Store', storeName: 'Apple' };
  // Neither the 999 cents nor the payment of 500 may appear in the text, because a bundle gets a
  // description of its own.
  const bundle = { frequency: 12, expected_next_amount: 999, bundledSubscriptionType } as never;
  expect(describeActionCard(SubscriptionActionId.MANAGE_BUNDLED_SUBSCRIPTION, bundle, 500)).toEqual(
    {
      headline: 'Manage App Store subscriptions',
      description: 'Tap below to view, manage, or cancel your Apple subscriptions.',
    },
  );
});

// The schedule is not always part of the heading: the monthly card payment and a charge with a
// frequency of 0 show just their type. An ended bill says “Inactive” instead. A bundle keeps its
// fixed text even when inactive, and an unknown type is called “Subscription”.
test.each([
  ['credit_card_payment', 12, true, 'credit card payment'],
  ['internal_transfer', 1, true, 'Annual internal transfer'],
  ['bill', 12, false, 'Inactive bill'],
  ['bundled', 12, false, 'Bundled Purchases'],
  ['unknown', 52, true, 'Weekly Subscription'],
  ['utility', 0, true, 'utility'],
])(
  'the heading of a charge (type %s, %i times a year, active: %s) is "%s"',
  (service_type, frequency, active, text) => {
    expect(getLogoHeadingText({ service_type, frequency, active })).toBe(text);
  },
);

test('a row in the list of charges shows the position among related charges, such as “2 of 3”', () => {
  const relatedSubscriptions = ['a', 'b', 'c'].map((id) => ({ id }));
  // `b` is the second of three related charges, hence “2 of 3”. Without a frequency, the view by
  // type shows a blank description and asks for a schedule. The view by due date has the next date
  // to show, so it does not ask.
  const charge = {
    id: 'b',
    isNew: true,
    relatedSubscriptions,
    nextCharge: { chargeDate: '2026-03-05' },
  };
  expect([
    describeRow({ ...charge, frequency: 12 }, 'type'),
    describeRow(charge, 'type'),
    describeRow(charge, 'dueDate'),
  ]).toEqual([
    { description: 'Monthly | 2 of 3', needsSchedule: false },
    { description: ' ', needsSchedule: true },
    { description: 'March 5 | 2 of 3', needsSchedule: false },
  ]);
});

test('a month’s expenses include the parts of a split payment, and leave out ignored transactions', () => {
  const bill = { id: 'bill', service_type: 'utility' };
  const paid = (amount: number, ignoredFrom: string | null, splitTransactions: object[] = []) => ({
    amount,
    ignoredFrom,
    splitTransactions,
    subscription: bill,
  });
  // Parts count instead of the whole payment. Of the 900, the 600 stay, as they are ignored just
  // for the budget. Of the 70, the 50 stay although the whole is ignored. The 8000 add nothing,
  // because their parts belong to no charge or to another one. With the last payment of 1, the sum
  // is 600 + 50 + 1 = 651.
  const items = [
    paid(900, null, [paid(600, 'budget'), paid(300, 'everything')]),
    paid(70, 'everything', [paid(50, null), paid(20, 'everything')]),
    paid(8000, null, [
      { ...paid(5000, null), subscription: null },
      { ...paid(3000, null), subscription: { id: 'another' } },
    ]),
    paid(4, 'everything'),
    paid(1, null),
    null,
  ].map((transaction) => ({ transaction, paymentStatus: 'paid', subscription: bill }));
  const bundle = { ...bill, service_type: 'bundled' };
  // The 30 are left out because they have no payment status. The 7 belong to a bundle, which forms
  // a group of its own even though its id is the same.
  const others = [
    { transaction: paid(30, null), paymentStatus: null, subscription: bill },
    { transaction: paid(7, null), paymentStatus: 'paid', subscription: bundle },
  ];
  const groups = groupExpenses([...items, ...others] as never);
  expect(groups.map(({ totalCents }) => totalCents)).toEqual([7, 651]);
  // The newest transaction comes first.
  expect(groups[1]?.transactions.map(({ amount }) => amount)).toEqual([1, 50, 600]);
});
