/*
 * Checks the advice texts that the credit screens derive from bureau data: payment history, a
 * single account, and the oldest open account. The first two tests pass their data to a card as
 * props, while the last one puts a report into the store and renders a whole screen. All of them
 * run against a frozen clock, because the ages and month counts in the expected texts depend on
 * today's date.
 */
import { screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { ReactElement } from 'react';
import { aggregatePaymentStatusesByMonth } from '~/models/credit/aggregatePaymentStatusesByMonth';
import { AccountStatus } from '~/models/credit/bureauValues';
import type { BureauAccount } from '~/models/credit/CreditReport';
import { getPaymentHistoryAssessment } from '~/models/credit/grades/paymentHistoryGrade';
import { Route } from '~/navigation/helpers/Route';
import { setFullCreditReportData } from '~/state/slices/reports/creditActions';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { AccountSummaryCard } from './account/AccountSummaryCard';
import { AccountAgeScreen } from './factors/age/AccountAgeScreen';
import { PaymentHistorySummaryCard } from './factors/payments/PaymentHistorySummaryCard';

const NOW = DateTime.local(2026, 5, 15);

// Luxon reads the current time through Date.now, so this mock also fixes DateTime.now(). Restoring
// it after each test keeps the frozen clock from leaking.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(NOW.toMillis()));
afterEach(() => jest.restoreAllMocks());

const show = (card: ReactElement) =>
  renderScreen(() => card, { route: Route.HomeStack_CreditScorePaymentHistory });

/**
 * Four paid months up to April, the month before NOW. The cases override single months to make a
 * late payment.
 */
const MONTHS = { calendar_year: '2026', January: 'OK', February: 'OK', March: 'OK', April: 'OK' };

// Each row holds the reported months, the number of accounts and the expected sentence. With
// January late, February to April remain as the 3 properly paid months, and a count of 2 changes
// the wording to "All of your accounts".
test.each([
  [MONTHS, 1, 'Your account has been properly paid over the course of your entire credit history.'],
  [
    { ...MONTHS, January: '30Late' },
    2,
    'All of your accounts have been properly paid for the past 3 months.',
  ],
  [{ ...MONTHS, April: '30Late' }, 1, 'The latest payment in your report was late or delinquent.'],
  // A payment from last year is still the latest one if no later payments have been reported.
  [
    { calendar_year: '2025', January: 'OK', February: '30Late' },
    1,
    'The latest payment in your report was late or delinquent.',
  ],
])(
  'the summary of the payment history matches the reported months (case %#)',
  async (months, accountCount, text) => {
    // The same account feeds both the monthly statuses and the assessment, so the two props can't
    // contradict each other.
    const account = { payment_histories: [months] };
    await show(
      <PaymentHistorySummaryCard
        accountCount={accountCount}
        aggregatePaymentStatuses={aggregatePaymentStatusesByMonth(account)}
        assessment={getPaymentHistoryAssessment([account])}
      />,
    );
    // getByText throws if the text is missing or appears more than once, so no further assertion
    // is needed.
    screen.getByText(text);
  },
);

/**
 * Counts back from the frozen NOW, so an account opened 3 years ago is exactly 3 years old in the
 * test.
 */
const opened = (years: number) => ({ date_opened: NOW.minus({ years }).toISODate() });

// The balances sit on both sides of the 30% limit: 300 of 1000 is 30% and still gets the advice to
// lower it, while 290 of 1000 is 29% and gets praise. The second row passes the amounts as
// strings, which must give a percentage too. The closed account expects the past tense.
test.each<[BureauAccount, number, string[]]>([
  [
    { ...opened(3), balance: 300, limit: 1000 },
    0,
    [
      'This account is 3 years old and is one of your older accounts. Keep this account around.',
      'You’ve had no deliquencies on this account. Keep paying on time to maintain this good record.',
      'Your utilization is at 30%. Try to get this below 30% to improve your score.',
    ],
  ],
  [
    {
      ...opened(1),
      balance: '290',
      limit: '1000',
      payment_histories: [{ ...MONTHS, May: '60Late' }],
    },
    0.5,
    [
      'This account is 1 year old and is one of your newer accounts.',
      'You’ve had 1 delinquency on this account. Prevent those to improve your score.',
      'Nice work, your utilization is 29%. Keep it below 30% to optimize your score.',
    ],
  ],
  [opened(5), 0.5, ['This account is 5 years old.']],
  [
    { ...opened(5), open_closed: AccountStatus.Closed },
    0.5,
    ['You had no deliquencies on this account.'],
  ],
])(
  'the summary of an account gives advice on its age, payments and utilization (case %#)',
  async (account, ageRank, texts) => {
    const [originalIndex, identifyingHash] = [0, 'hash'];
    // The account is spread after the default status, so a row can replace Open with Closed. The
    // index and hash come last and apply to every row.
    await show(
      <AccountSummaryCard
        account={{ open_closed: AccountStatus.Open, ...account, originalIndex, identifyingHash }}
        ageRank={ageRank}
      />,
    );
    for (const text of texts) screen.getByText(text);
  },
);

test('the account age page names the oldest open account, even if a closed account is older', async () => {
  getStore();
  // Gives open accounts of 3 and 5 years and a closed one of 20. The closed one must be passed
  // over, so the expected age is 5.
  const accounts = [3, 5, 20].map((years, originalIndex) => ({
    ...opened(years),
    open_closed: years > 10 ? AccountStatus.Closed : AccountStatus.Open,
    originalIndex,
    identifyingHash: String(years),
  }));
  // The screen gets no accounts as props, so the report has to be set before it renders.
  setFullCreditReportData({ accounts });
  const nothing = () => {};
  await show(
    <AccountAgeScreen
      setNavigationOptions={nothing}
      onPressTimelineItem={nothing}
      navigateToCreditScoreHelpArticle={nothing}
      navigateToCreditScoreAccountDetail={nothing}
    />,
  );
  screen.getByText('Your oldest open account is 5 years old.');
});
