import { screen } from '@testing-library/react-native';
import { AccountClassification, AccountStatus } from '~/models/credit/bureauValues';
import type { BureauAccount } from '~/models/credit/CreditReport';
import { getAssessments } from '~/models/credit/grades/getAssessments';
import { Route } from '~/navigation/helpers/Route';
import { setFullCreditReportData } from '~/state/slices/reports/creditActions';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { AccountAgeScreen } from './age/AccountAgeScreen';
import { HardInquiriesScreen } from './inquiries/HardInquiriesScreen';
import { DerogatoryMarksScreen } from './marks/DerogatoryMarksScreen';
import { AccountMixScreen } from './mix/AccountMixScreen';
import { PaymentHistoryScreen } from './payments/PaymentHistoryScreen';
import { CardUsageScreen } from './usage/CardUsageScreen';

const account = (open_closed: AccountStatus, more: BureauAccount) => ({
  classification: AccountClassification.Revolving,
  open_closed,
  limit: 1000,
  ...more,
});

// Of each kind some are open and some closed, and those would be graded otherwise.
const report = {
  accounts: [
    ...Array.from({ length: 4 }, () =>
      account(AccountStatus.Open, { balance: 50, date_opened: '2026-01-01' }),
    ),
    ...Array.from({ length: 4 }, () =>
      account(AccountStatus.Closed, {
        balance: 900,
        date_opened: '2001-01-01',
        status_date: '2021-01-01',
        payment_histories: [{ calendar_year: '2020', April: '30Late', May: '60Late' }],
      }),
    ),
  ].map((entry, originalIndex) => ({
    ...entry,
    originalIndex,
    identifyingHash: String(originalIndex),
  })),
  inquiries: [{ date_of_inquiry: '2026-01-01' }],
  public_records: [{ filed_date: '2026-01-01' }, { filed_date: '2001-01-01' }],
};

beforeAll(() => {
  getStore();
  setFullCreditReportData(report);
});

const nothing = () => {};
const LINKS = {
  setNavigationOptions: nothing,
  navigateToCreditScoreHelpArticle: nothing,
  navigateToCreditScoreAccountDetail: nothing,
  onOpenMonthlyPaymentStatus: nothing,
  onPressTimelineItem: nothing,
};

test.each([
  ['utilization', CardUsageScreen],
  ['paymentHistory', PaymentHistoryScreen],
  ['age', AccountAgeScreen],
  ['mix', AccountMixScreen],
  ['inquiry', HardInquiriesScreen],
  ['derogatoryMarks', DerogatoryMarksScreen],
] as const)('the page of %s has the grade of the report card', async (factor, Screen) => {
  await renderScreen(() => <Screen {...LINKS} />, { route: Route.HomeStack_CreditScoreAccountMix });
  const { grade } = getAssessments(report)![factor];
  expect(screen.getByRole('image', { name: `Rating ${grade}` })).toBeTruthy();
});
