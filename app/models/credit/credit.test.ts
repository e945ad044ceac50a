import { DateTime, Duration } from 'luxon';
import {
  aggregatePaymentStatusesByMonth,
  calculateRepresentedYearRange,
} from './aggregatePaymentStatusesByMonth';
import { AccountClassification, AccountStatus } from './bureauValues';
import { omitInvalidHistoricalScorePoints, omitRedundantScorePoints } from './cleanScoreHistory';
import type { BureauAccount } from './CreditReport';
import { getFormattedAge } from './durations';
import { getAccountProgress } from './getAccountProgress';
import { getChartData } from './getChartData';
import { getAssessments } from './grades/getAssessments';
import { getPaymentHistoryScore } from './grades/paymentHistoryGrade';
import { mapBasicCreditDataToRecentEvents } from './mapBasicCreditDataToRecentEvents';
import { getCreditBasedOfferCategories } from './offerCategories';
import { getRangeForScore, getScoreText } from './scoreBands';

beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(Date.UTC(2026, 4, 15, 12)));
afterEach(() => jest.restoreAllMocks());

const ago = (days: number) => DateTime.now().minus({ days }).toISODate();
const points = (...given: [string, number][]) =>
  given.map(([score, days]) => ({ score, score_date: ago(days) }));
const open = (more: BureauAccount): BureauAccount => ({ open_closed: AccountStatus.Open, ...more });
const card = (balance: number | string, limit?: number | string) =>
  open({ classification: AccountClassification.Revolving, balance, limit });

test.each([
  [4, 'No Score', 'Unknown'],
  [499, 'Poor', 'Very Poor'],
  [600, 'Poor', 'Poor'],
  [601, 'Fair', 'Fair'],
  [661, 'Good', 'Good'],
  [781, 'Excellent', 'Excellent'],
  [851, 'Unknown', 'Excellent'],
])('%d is %s, and is logged as %s', (score, band, range) => {
  expect([getScoreText(score), getRangeForScore(score)]).toEqual([band, range]);
});

test.each([
  [[card('0', '1000')], 'B', '0%'],
  [[card(4, 1000)], 'A', '< 1%'],
  [[card(100, 1000)], 'B', '10%'],
  [[card(600, 1000)], 'D', '60%'],
  [[card('500', '1000'), card(200)], 'C', '50%'],
  [[card(0, 1000), card(200)], '?', 'Unknown'],
])('card usage %#', (accounts, grade, percent) => {
  const graded = getAssessments({ accounts })!;
  expect([graded.utilization.grade, graded.utilizationPercent]).toEqual([grade, percent]);
});

test.each([
  [card('0', '1000'), '0%'],
  [card(1500, 1000), '100%'],
  [card(0, 0), null],
  [{ balance: 5000, original_amount: '20000' }, '75%'],
  [{ balance: 25_000, original_amount: 20_000 }, '0%'],
])('progress %#', (account, label) => expect(getAccountProgress(account).percentLabel).toBe(label));

test.each([
  [10, ''],
  [348, '1yr'],
  [362, '1yr'],
  [395, '1yr, 1mo'],
  [1827, '5yrs'],
])('%d days are "%s"', (days, text) => {
  expect(getFormattedAge(Duration.fromObject({ days }))).toBe(text);
});

test.each([
  [1826, 'A'],
  [1820, 'B'],
  [720, 'C'],
])('an account of %d days grades %s, whatever closed long ago', (days, grade) => {
  const longClosed = {
    open_closed: AccountStatus.Closed,
    date_opened: ago(15_000),
    status_date: ago(4000),
  };
  expect(
    getAssessments({ accounts: [open({ date_opened: ago(days) }), longClosed] })!.age.grade,
  ).toBe(grade);
});

test('a late month weighs by its age and its share', () => {
  const account = {
    payment_histories: [{ calendar_year: '2026', January: '30Late', February: 'OK', March: null }],
  };
  expect(getPaymentHistoryScore([account])).toBeCloseTo((6 / Math.sqrt(134.5 / 30)) * 2.2);
});

test('the grid keeps a young account whole and drops only what is over six years old', () => {
  const young = { payment_histories: [{ calendar_year: 2026, January: '30Late', February: 'OK' }] };
  const old = {
    payment_histories: [
      { calendar_year: 2026, January: 'OK' },
      { calendar_year: 2020, April: 'OK', May: 'OK' },
    ],
  };
  expect(aggregatePaymentStatusesByMonth(young)).toHaveLength(2);
  const months = aggregatePaymentStatusesByMonth([old, young]);
  expect(
    months.map(({ year, monthIndex, accounts }) => [year, monthIndex, accounts[0]!.accountIndex]),
  ).toEqual([
    [2020, 4, 0],
    [2026, 0, 1],
    [2026, 1, 1],
  ]);
  expect(calculateRepresentedYearRange(months).join()).toBe('2026,2025,2024,2023,2022,2021,2020');
});

test('a history keeps a code only as its newest point, and a steady score once in 28 days', () => {
  const given = points(
    ['700', 41],
    ['x', 0],
    ['9002', 1],
    ['700', 2],
    ['700', 22],
    ['4', 30],
    ['900', 50],
  );
  expect(omitRedundantScorePoints(omitInvalidHistoricalScorePoints(given))).toEqual(
    points(['9002', 1], ['700', 2], ['700', 41]),
  );
});

test('codes and unchanged scores make no event', () => {
  const events = mapBasicCreditDataToRecentEvents(
    points(['9002', 0], ['650', 7], ['650', 40], ['678', 47]),
  );
  expect(events).toMatchObject([
    { date: ago(40), data: { score: 650, scoreChange: { direction: 'down', change: 28 } } },
  ]);
});

test('the chart keeps older scores and leaves codes out', () => {
  const chart = getChartData({ scores: points(['9002', 0], ['742', 10], ['642', 300]) });
  expect(chart).toMatchObject({
    yMin: 620,
    yMax: 760,
    monthLabels: ['Dec', 'Jan', 'Feb', 'Mar', 'Apr', 'May'],
  });
  expect(chart.areaData!.map(({ y }) => y)).toEqual([742, 642, 742]);
});

test('offer categories follow score, loans and weak factors', () => {
  const loan = (more: BureauAccount) =>
    open({ classification: AccountClassification.Installment, ...more });
  const report = {
    accounts: [loan({ type: 'Auto Loan' }), loan({ name: 'MOTOR CO' }), loan({ name: 'HOMELAND' })],
  };
  expect(getCreditBasedOfferCategories({ score: 670, report })).toEqual([
    'GoodCredit',
    'Auto',
    'Home',
    'LimitedCredit',
  ]);
  expect(getCreditBasedOfferCategories({ score: 9002, report: null })).toEqual([]);
});
