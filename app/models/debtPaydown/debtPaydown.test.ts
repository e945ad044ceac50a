/*
 * Tests the debt plan's calculations: how full the ring is, the rows and analytics for the cards,
 * the months, the messages, the choice of cards and the stages of the ring's animation. The
 * helpers cast partial objects to the full types, so the compiler does not report a field that a
 * tested function needs but a case leaves out. For the messages, the current time is fixed and the
 * plan's age is measured back from it.
 */
import { DateTime } from 'luxon';
import * as targets from './explanationTargets';
import { getRingTexts } from './getRingTexts';
import {
  calculateAnalyticsData,
  getFutureDates,
  mapToAccountRowsData,
  mapToRingCardData,
} from './monthRecords';
import { type CardAccount, chooseCards, type MonthDetails, type PlanAccount } from './planAccounts';

const account = (id: string) => ({ id, name: id }) as CardAccount;
const entry = (fields: object) => fields as PlanAccount;

// 199 of 200 is 99.5 percent, which would round to 100, so a cent left to pay holds the ring at
// 99. With nothing left, it is full even though 199 is below 200.
test.each([
  [199, 200, 1, 99],
  [199, 200, 0, 100],
  [1, 200, 199, 1],
  [0, 0, 0, 0],
])(
  'with %i of %i cents paid and %i cents left to pay, the ring is %i percent full',
  (paid, due, leftToPayCents, percentage) => {
    const details = {
      totalPaidCappedCents: paid,
      totalObligationCents: due,
      accounts: [entry({ leftToPayCents })],
    };
    expect(mapToRingCardData(details as MonthDetails).percentage).toBe(percentage);
  },
);

test('a debt plan does not list a credit card without an account, but analytics counts the card', () => {
  const liabilityDetails = {
    minimumPaymentAmountCents: 3500,
    remainingMinimumPaymentAmountCents: 0,
  };
  const entries = [
    entry({ account: { ...account('b'), liabilityDetails }, payoffOrder: 2, leftToPayCents: 0 }),
    entry({ account: null, payoffOrder: 0, leftToPayCents: 500 }),
    entry({
      account: account('a'),
      payoffOrder: 1,
      leftToPayCents: 18_000,
      paidCappedThisMonthCents: 12_000,
      monthlyObligationCents: 30_000,
    }),
  ];
  // `toMatchObject` also compares the length of an array, so this proves that the entry without an
  // account is gone. The rows follow `payoffOrder`, not the order of the input.
  expect(mapToAccountRowsData(entries, { month: 3, year: 2027 })).toMatchObject([
    { label: 'a', value: '$120 / $300', isPaidOff: false },
    { label: 'b', isPaidOff: true },
  ]);
  // Here the entry without an account counts: 0 + 500 + 18,000 cents make 18,500. Just one entry
  // has a minimum payment, and nothing of it remains.
  expect(calculateAnalyticsData(entries)).toMatchObject({
    numberOfDebts: 3,
    numberOfDebtCommitmentsMet: 1,
    totalLeftToPayCommitment: 18_500,
    minimumPaymentsDetected: 1,
    minimumPaymentsMade: 1,
  });
});

test('the future months in a debt plan’s month selector continue into the next year', () => {
  const months = [10, 11].map((month) => ({ month, year: 2026, percentComplete: 0 }));
  expect(getFutureDates(months)).toMatchObject([
    { month: 12, year: 2026, disabled: true },
    { month: 1, year: 2027, disabled: true },
    { month: 2, year: 2027, disabled: true },
  ]);
});

test.each([
  { month: 2, paid: 5000, minutes: 30, summary: '1 card not paid in February', banner: undefined },
  // `month` counts from December 2026, so -9 is March 2026. The text must not mistake it for the
  // current month, March 2027.
  { month: -9, paid: 5000, minutes: 30, summary: '1 card not paid in March', banner: undefined },
  {
    month: 3,
    paid: 30_000,
    minutes: 30,
    banner: 'Great job! You paid $300 so far this month and completed all of your pay down goals.',
  },
  {
    month: 3,
    paid: 5000,
    minutes: 30,
    banner: 'Great job! You paid $50 so far this month. You’re off to a great start.',
  },
  { month: 3, paid: 5000, minutes: 61, banner: 'Great job! You paid $50 so far this month.' },
  {
    month: 3,
    paid: 0,
    minutes: 30,
    banner: 'Make all of your payments on time this month to hit your pay down goals.',
  },
])(
  'a debt plan’s message is $banner (month $month, $paid cents paid, plan $minutes min old)',
  ({ month, paid, minutes, summary, banner }) => {
    const now = DateTime.local(2027, 3, 31, 12);
    const texts = getRingTexts(
      {
        monthDateTime: DateTime.local(2026, 12, 1).plus({ months: month }),
        planCreatedAt: now.minus({ minutes }),
        unpaidCardCount: 1,
        percentage: 0,
        totalPaidCents: paid,
        totalObligationCents: 30_000,
        totalCommitmentCents: 30_000,
      },
      now,
    );
    // Cases without a `summary` are for the current month, where the text says that payment is
    // still open.
    expect(texts.summaryText).toBe(summary ?? '1 card left to pay in March');
    expect(texts.bannerProps?.text).toBe(banner);
  },
);

test('credit cards that stay selected in a debt plan keep their goal and order, and new ones follow', () => {
  const before = [
    { account: account('c'), isPriority: true, payoffOrder: 0, monthlyPayment: 5000 },
    { account: account('b'), isPriority: false, payoffOrder: 1, monthlyPayment: 7000 },
  ];
  // c was in the plan before, so it stays ahead of a, although a comes first in the new choice.
  expect(chooseCards(['a', 'c'].map(account), before)).toMatchObject([
    { account: { id: 'c' }, isPriority: true, monthlyPayment: 5000 },
    { account: { id: 'a' }, isPriority: false, monthlyPayment: undefined },
  ]);
  // b was not the priority before, but becomes it as the sole card and keeps its payment.
  expect(chooseCards([account('b')], before)).toMatchObject([
    { isPriority: true, monthlyPayment: 7000 },
  ]);
});

test.each([
  [100_000, false, 50_000],
  [100_000, true, 30_000],
  [123_400, false, 61_700],
  [100, false, 100],
  [0, false, 0],
])(
  'with a total of %i cents, each animation about the debt ring starts where the last one ended',
  (total, isReduced, catchUpCents) => {
    const paying = targets.getPositiveProgressTargets(total);
    const spending = targets.getAdditionalSpendTargets(total, isReduced);
    const catchUp = targets.getCatchUpTargets(total, isReduced);
    const closing = targets.getCloseRingTargets(total, isReduced);
    // With `isReduced`, the ring rests at the first stop instead of the final one, so the next
    // screen must start there.
    const fallenTo = isReduced ? spending.firstStopStrokeProgress : spending.finalStrokeProgress;

    expect(catchUp.paymentCents).toBe(catchUpCents);
    // Each counter must start at the amount where the one before it stopped, or the number would
    // jump between screens.
    expect([spending, catchUp, closing].map((screen) => screen.counterStartCents)).toEqual(
      [paying, spending, catchUp].map((screen) => screen.counterFinalCents),
    );
    expect(spending.ringInitialPercent).toBeCloseTo(paying.ringFinalPercent);
    // A stroke progress is a fraction of its own screen's ring percent, so the products are
    // compared, not the fractions.
    expect(catchUp.ringFinalPercent * catchUp.startStrokeProgress).toBeCloseTo(
      spending.ringInitialPercent * fallenTo,
    );
    expect(100 * closing.startStrokeProgress).toBeCloseTo(catchUp.ringFinalPercent);
  },
);
