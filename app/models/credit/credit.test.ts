/*
 * Tests the credit models from the bureau's raw values to the grades, labels, events and offers
 * that result. The clock stands still during each test, and `ago` derives dates from it, so ages
 * and limits in days stay exact. Small builders create accounts and scores with just the fields
 * that matter. Many tests are tables whose neighboring rows sit on either side of a limit.
 */
import { DateTime, Duration } from 'luxon';
import { ORDERED_MONTH_NAMES } from '~/utilities/dates/monthNames';
import {
  aggregatePaymentStatusesByMonth,
  calculateRepresentedYearRange,
} from './aggregatePaymentStatusesByMonth';
import { getReportAsOfString } from './asOfDate';
import { AccountClassification, AccountStatus } from './bureauValues';
import { chooseCreditFulfillmentFailure } from './chooseCreditFulfillmentFailure';
import { omitInvalidHistoricalScorePoints, omitRedundantScorePoints } from './cleanScoreHistory';
import type { BureauAccount } from './CreditReport';
import { getFormattedAge, inYears } from './durations';
import { getAccountProgress } from './getAccountProgress';
import { getChartData } from './getChartData';
import { getAccountAgeMetrics } from './grades/accountAge';
import { getAccountAssessment } from './grades/getAccountAssessment';
import { getAssessments } from './grades/getAssessments';
import { getPaymentHistoryGrade, getPaymentHistoryScore } from './grades/paymentHistoryGrade';
import { getUtilizationScale } from './grades/utilization';
import { mapBasicCreditDataToRecentEvents } from './mapBasicCreditDataToRecentEvents';
import { getCreditBasedOfferCategories } from './offerCategories';
import { getMostRecentPaymentHistoryDate, getPaymentsBySeverity } from './paymentHistory';
import { getRangeForScore, getScoreText } from './scoreBands';
import { AccountStatusSeverity } from './severity';
import { sortByDate } from './sortByDate';

// Noon UTC on May 15, 2026, because `Date.UTC` counts months from 0. Luxon reads the time through
// `Date.now`, but `new Date()` would ignore this mock.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(Date.UTC(2026, 4, 15, 12)));
afterEach(() => jest.restoreAllMocks());

/**
 * Drops the time of day, so a date means its midnight. `ago(1)` is therefore somewhat more than
 * one day old at the mocked time, and rounding down gives 1.
 */
const ago = (days: number) => DateTime.now().minus({ days }).toISODate();
const points = (...given: [string, number][]) =>
  given.map(([score, days]) => ({ score, score_date: ago(days) }));
const open = (more: BureauAccount): BureauAccount => ({ open_closed: AccountStatus.Open, ...more });
/**
 * Here the status comes last, unlike in `open`, so that `closed(card(900, 1000))` overrides the
 * status that `card` has already set.
 */
const closed = (more: BureauAccount): BureauAccount => ({
  ...more,
  open_closed: AccountStatus.Closed,
});
const card = (balance: number | string, limit?: number | string) =>
  open({ classification: AccountClassification.Revolving, balance, limit });

// The two scales part at the ends: below 500, only analytics says `Very Poor`, and for 851, above
// the highest valid score, only the screen says `Unknown`.
test.each([
  [4, 'No Score', 'Unknown'],
  [499, 'Poor', 'Very Poor'],
  [500, 'Poor', 'Poor'],
  [600, 'Poor', 'Poor'],
  [601, 'Fair', 'Fair'],
  [661, 'Good', 'Good'],
  [780, 'Good', 'Good'],
  [781, 'Excellent', 'Excellent'],
  [851, 'Unknown', 'Excellent'],
])('a score of %d is called "%s" on the screen and "%s" in analytics', (score, band, range) => {
  expect([getScoreText(score), getRangeForScore(score)]).toEqual([band, range]);
});

// The closed card must not count: with it, the usage would be 1000 / 2000 = 50% instead of 10%. A
// card without a limit is left out of 500 / 1000, which would otherwise be 70%, but it makes a
// usage of 0% unknown. Using no credit at all gets a B, less than a usage just above zero.
test.each([
  [[card('0', '1000')], 'B', '0%'],
  [[card(4, 1000)], 'A', '< 1%'],
  [[card(100, 1000), closed(card(900, 1000))], 'B', '10%'],
  [[card(300, 1000)], 'C', '30%'],
  [[card(600, 1000)], 'D', '60%'],
  [[card('500', '1000'), card(200)], 'C', '50%'],
  [[card(0, 1000), card(200)], '?', 'Unknown'],
])('the credit cards %j get the grade %s for a usage of "%s"', (accounts, grade, percent) => {
  const graded = getAssessments({ accounts })!;
  expect([graded.utilization.grade, graded.utilizationPercent]).toEqual([grade, percent]);
});

// The 38 fits a last part that runs from 60% to 100%: (75 - 60) / 40 = 37.5%, rounded. A usage
// above 100% must not overfill it.
test.each([
  [0.05, [50, 0, 0, 0]],
  [0.3, [100, 100, 0, 0]],
  [0.75, [100, 100, 100, 38]],
  [1.2, [100, 100, 100, 100]],
])(
  'a credit usage of %d fills the four parts of the usage scale to %j percent',
  (used, expected) => {
    expect(getUtilizationScale(used).map(({ progress }) => progress)).toEqual(expected);
  },
);

// A card shows what is used, a loan what is repaid: (20000 - 5000) / 20000 = 75%. Both stay within
// 0% and 100%, even if more is owed than the limit or the original amount. A limit of 0 has no
// share, hence `null`.
test.each([
  [card('0', '1000'), '0%'],
  [card(1500, 1000), '100%'],
  [card(0, 0), null],
  [{ balance: 5000, original_amount: '20000' }, '75%'],
  [{ balance: 25_000, original_amount: 20_000 }, '0%'],
])(
  'the account %j shows the used share of its limit or the repaid share of its loan: %j',
  (account, label) => expect(getAccountProgress(account).percentLabel).toBe(label),
);

// 348 and 362 days are less than a year of 365 days but must read as a full year, not as 11 or 12
// months.
test.each([
  [10, ''],
  [348, '1yr'],
  [362, '1yr'],
  [395, '1yr, 1mo'],
  [1827, '5yrs'],
])('an age of %d days is shown as "%s"', (days, text) => {
  expect(getFormattedAge(Duration.fromObject({ days }))).toBe(text);
});

test.each([
  [1826, 'A'],
  [1820, 'B'],
  [720, 'C'],
])(
  'the credit age grade ignores accounts closed long ago (open account: %d days, grade: %s)',
  (days, grade) => {
    // Open for 11,000 days and closed for about 11 years. If it counted, it would lift the average
    // far above five years, and the three grades could not differ as expected.
    const longClosed = closed({ date_opened: ago(15_000), status_date: ago(4000) });
    expect(
      getAssessments({ accounts: [open({ date_opened: ago(days) }), longClosed] })!.age.grade,
    ).toBe(grade);
  },
);

test('the graded account age includes closed accounts, but the age on the screen does not', () => {
  const ages = getAccountAgeMetrics([
    open({ date_opened: ago(4 * 365) }),
    closed({ date_opened: ago(14 * 365), status_date: ago(8 * 365) }),
  ])!;
  expect(inYears(ages.meanOpenAccountAge)).toBeCloseTo(4);
  // The closed account counts with the 6 years it was open (14 - 8), not with the 14 years since
  // it was opened. The 5 is the mean of 4 and 6 years, and the sum is 3.75 + 1.5 = 5.25 years. The
  // tolerance of `toBeCloseTo` absorbs the part of a day that `ago` cuts off.
  expect(inYears(ages.combinedAccountAge)).toBeCloseTo(0.75 * 5 + 0.25 * 6);
});

const times = <Entry>(count: number, entry: Entry) => Array.from({ length: count }, () => entry);
// The position of a letter is the number of entries added. In `ABBCCCD`, no inquiry gives an A,
// one or two give a B, and six give a D. The mix has one closed account in addition, so its final
// A stands for eight open accounts and a closed one.
test.each([
  ['mix', 'CCCCCBBBA', (count: number) => ({ accounts: [...times(count, open({})), closed({})] })],
  [
    'inquiry',
    'ABBCCCD',
    (count: number) => ({ accounts: [open({})], inquiries: times(count, {}) }),
  ],
  [
    'derogatoryMarks',
    'ABCCD',
    (count: number) => ({ accounts: [open({})], public_records: times(count, {}) }),
  ],
] as const)(
  'as entries are added, the credit factor "%s" goes through the grades %s',
  (factor, grades, report) => {
    // `Array.from` walks through the letters of `grades`, but only their index is used, to build
    // the report with that many entries.
    const given = Array.from(grades, (_, count) => getAssessments(report(count))![factor].grade);
    expect(given.join('')).toBe(grades);
  },
);

/**
 * Marks the first `count` months of 2024 as paid on time. They are older than the late payments in
 * the table below, so they change the share of late payments but not the date of the latest one.
 */
const paid = (count: number) => ({
  calendar_year: '2024',
  ...Object.fromEntries(ORDERED_MONTH_NAMES.slice(0, count).map((name) => [name, 'OK'])),
});
const LATE = '30Late';

// The first four rows move one late payment closer to May 2026, and the grade drops between August
// and September 2025 and between March and April 2026. The next two keep the late payments and
// remove one on time: 2 of 7 late is a C, 2 of 6 a D. Without any payment, there is no grade.
test.each([
  [{ calendar_year: '2025', August: LATE }, 9, 'A'],
  [{ calendar_year: '2025', September: LATE }, 9, 'B'],
  [{ calendar_year: '2026', March: LATE }, 9, 'B'],
  [{ calendar_year: '2026', April: LATE }, 9, 'C'],
  [{ calendar_year: '2026', January: LATE, February: LATE }, 5, 'C'],
  [{ calendar_year: '2026', January: LATE, February: LATE }, 4, 'D'],
  [{ calendar_year: '2026' }, 0, '?'],
])('the late payments %j and %d payments on time result in the grade %s', (late, inTime, grade) => {
  expect(getPaymentHistoryGrade([{ payment_histories: [late, paid(inTime)] }])).toBe(grade);
});

test('in a credit account’s grade, payment history counts twice as much as credit usage or account age', () => {
  // A usage of 90% and an age of 100 days result in a C on their own. A single payment on time is
  // enough to raise it to a B.
  const account = { ...card(900, 1000), date_opened: ago(100) };
  const grade = (given: BureauAccount) => getAccountAssessment(given).overallAssessment.grade;
  expect(grade({ ...account, payment_histories: [paid(1)] })).toBe('B');
  expect(grade(account)).toBe('C');
});

test('a payment with an unknown status counts as worse than a late payment', () => {
  const payment_histories = [
    { calendar_year: '2026', January: 'Closed', February: 'OK' },
    { calendar_year: '2025', December: '60Late' },
  ];
  const list = (severity: AccountStatusSeverity) =>
    getPaymentsBySeverity([{ payment_histories }], [severity]).map(({ date }) => date.toISODate());
  expect(list(AccountStatusSeverity.VeryLate)).toEqual(['2025-12-01']);
  expect(list(AccountStatusSeverity.Bad)).toEqual(['2026-01-01']);
  // The latest month counts even though its payment was on time.
  expect(getMostRecentPaymentHistoryDate(payment_histories)).toBe('February 2026');
});

test.each([
  ['newest', '2026-03,2025-12,2025-12,,'],
  ['oldest', '2025-12,2025-12,2026-03,,'],
] as const)(
  'when the %s entries come first, entries without a date still come last',
  (first, order) => {
    // `join` prints `null` and `undefined` as nothing, so the two commas at the end of the
    // expected text show that both come last. The repeated date must appear twice.
    const dates = [null, '2025-12', '2026-03', undefined, '2025-12'];
    expect(sortByDate(dates, (date) => date, first).join()).toBe(order);
  },
);

test.each([
  [0, 'as of today'],
  [1, 'as of 1 day ago'],
  [10, 'as of 10 days ago'],
])('a report that is %d days old is dated "%s"', (days, text) => {
  expect(getReportAsOfString({ report_date: ago(days) })).toBe(text);
});

test('the app shows the newest credit report failure that has a message and needs a new enrollment', () => {
  const failure = (date: string, publicMessage: string | null, warrantsReenrollment = true) => ({
    date,
    publicMessage,
    warrantsReenrollment,
    originalMessage: null,
  });
  // Listed oldest first, so the function has to sort. April needs no new enrollment and March has
  // no message, which leaves February. Without those two older failures, nothing qualifies.
  const failures = [
    failure('2026-01-01', 'old'),
    failure('2026-02-01', 'told'),
    failure('2026-03-01', null),
    failure('2026-04-01', 'passing', false),
  ];
  expect(chooseCreditFulfillmentFailure(failures)?.publicMessage).toBe('told');
  expect(chooseCreditFulfillmentFailure(failures.slice(2))).toBeNull();
});

test('a late payment affects the credit grade less as it ages, and more if many payments are late', () => {
  const account = {
    payment_histories: [{ calendar_year: '2026', January: '30Late', February: 'OK', March: null }],
  };
  // From January 1 to noon on May 15 are 31 + 28 + 31 + 30 + 14.5 = 134.5 days. The root of this
  // age, in units of 30 days, divides the weight of the late payment, and the result is about
  // 6.23.
  expect(getPaymentHistoryScore([account])).toBeCloseTo((6 / Math.sqrt(134.5 / 30)) * 2.2);
});

test('the payment grid starts with the first reported year, and drops months over six years old', () => {
  const young = { payment_histories: [{ calendar_year: 2026, January: '30Late', February: 'OK' }] };
  const blank = { payment_histories: [{ calendar_year: 2025, December: 'No Data' }] };
  const old = {
    payment_histories: [
      { calendar_year: 2026, January: 'OK' },
      { calendar_year: 2020, April: 'OK', May: 'OK' },
    ],
  };
  const begun = { payment_histories: [{ calendar_year: 2026, January: 'No Data', March: 'OK' }] };
  // The first real status is from March 2026, so December 2025 is dropped. January 2026 stays
  // despite its `No Data`, because the cut is made by year.
  expect(aggregatePaymentStatusesByMonth([begun, blank])).toHaveLength(2);
  // Six years before the mocked date is May 2020, so that month stays and April goes. In January
  // 2026, account 1 comes first because its late payment is worse than the `OK` of account 0.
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

test('the score history drops outdated “no score” codes, and equal scores within 28 days', () => {
  // Out of order on purpose. `x` is removed first, which makes `9002` the newest point, so this
  // code stays while `4` goes. The 700 from 22 days ago is only 20 days from the one kept at 2
  // days, but the one from 30 days ago is exactly 28 days away and stays.
  const given = points(
    ['700', 30],
    ['x', 0],
    ['9002', 1],
    ['700', 2],
    ['700', 22],
    ['4', 29],
    ['851', 50],
    ['850', 55],
    ['300', 60],
    ['299', 70],
  );
  expect(omitRedundantScorePoints(omitInvalidHistoricalScorePoints(given))).toEqual(
    points(['9002', 1], ['700', 2], ['700', 30], ['850', 55], ['300', 60]),
  );
});

test('the list of credit events skips unchanged scores and “no score” codes', () => {
  const events = mapBasicCreditDataToRecentEvents(
    points(['9002', 0], ['650', 7], ['650', 40], ['678', 47]),
  );
  // The event has the date on which 650 first appeared, with a drop of 678 - 650 = 28. The 650
  // from 7 days ago changes nothing, and 678 has no earlier score to compare with. `toMatchObject`
  // also checks the length of the array, so further events would fail the test.
  expect(events).toMatchObject([
    { date: ago(40), data: { score: 650, scoreChange: { direction: 'down', change: 28 } } },
  ]);
});

test('the score chart includes scores from before its start, but leaves out “no score” codes', () => {
  const chart = getChartData({ scores: points(['9002', 0], ['742', 10], ['642', 300]) });
  expect(chart).toMatchObject({
    yMin: 620,
    yMax: 760,
    monthLabels: ['Dec', 'Jan', 'Feb', 'Mar', 'Apr', 'May'],
  });
  // The 642 dates from July 2025, months before the first label, and is still part of the area.
  expect(chart.areaData!.map(({ y }) => y)).toEqual([742, 642, 742]);
});

test('credit offers match the credit score, the open loans, and problems such as late payments', () => {
  const loan = (more: BureauAccount) =>
    open({ classification: AccountClassification.Installment, ...more });
  // `closed` is applied last and overrides the status set by `loan`. This student loan adds no
  // category of its own, but its late payments count.
  const paidOff = (late: object) =>
    closed(
      loan({ type: 'Education Loan', payment_histories: [{ calendar_year: '2024', ...late }] }),
    );
  const loans = [
    loan({ type: 'Auto Loan' }),
    loan({ name: 'MOTOR CO' }),
    loan({ name: 'HOMELAND' }),
  ];
  const getCategories = (late: object) =>
    getCreditBasedOfferCategories({ score: 670, report: { accounts: [...loans, paidOff(late)] } });
  // `toEqual` also fixes the order of the categories. Two late payments are not yet enough for
  // `LatePayment`, whereas the third one below is.
  expect(getCategories({ May: LATE, June: LATE })).toEqual([
    'GoodCredit',
    'Auto',
    'Home',
    'LimitedCredit',
  ]);
  expect(getCategories({ May: LATE, June: LATE, July: LATE })).toContain('LatePayment');
  // A “no score” code must not pass for a very high score.
  expect(getCreditBasedOfferCategories({ score: 9002, report: null })).toEqual([]);
});

// Together with the 670 above, these rows fix the limits: excellent from 740, good from 670, fair
// from 580. Without a report, the score alone decides, so there is exactly one category.
test.each([
  [740, 'ExcellentCredit'],
  [739, 'GoodCredit'],
  [669, 'FairCredit'],
  [580, 'FairCredit'],
  [579, 'BadCredit'],
])('a score of %d gets offers of the category %s', (score, category) => {
  expect(getCreditBasedOfferCategories({ score, report: null })).toEqual([category]);
});
