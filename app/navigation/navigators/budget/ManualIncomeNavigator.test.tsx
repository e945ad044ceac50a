/*
 * Runs the manual income flow against a fake API, up to the saved result. The first test goes
 * through the whole navigator and lets both submissions fail once before they succeed; the second
 * renders only the last screen, to leave it in the middle of a request. `service` holds the
 * requests and can change the answers during a test, and `opened` collects the modals that the
 * code asks for.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { ConfirmIncomeScreen } from '~/screens/manualIncome/ConfirmIncomeScreen';
import { renderScreen } from '~/testing/renderScreen';
import { ManualIncomeNavigator } from './ManualIncomeNavigator';

jest.mock('~/navigation/helpers/closeAppModal');

const account = (id: string, name: string, displayedBalance: number, bank: string) => ({
  id,
  name,
  displayedBalance,
  number: `00${id}`,
  institution: { id: bank, name: bank },
});
/**
 * Money coming in has a negative amount, in cents: -210,025 is a deposit of $2,100.25.
 */
const deposit = (id: string, shortName: string, amount: number, date: string) => ({
  id,
  shortName,
  amount,
  date,
  posted_date: `${date}T00:00:00Z`,
});
const PAY = [
  deposit('first', 'Payroll', -210_025, '2026-11-13'),
  deposit('second', 'Payroll', -210_050, '2026-11-27'),
];
/**
 * Spread into both the server's answer and the expected request below, so the test checks that the
 * app sends these fields back unchanged.
 */
const PAYDAYS = {
  name: 'Acme',
  predictedNextAmountCents: 210_037,
  predictedNextPayDate: '2026-12-11',
  proportionOfGroupKeyAssigned: 0.75,
  payrollSchedule: 'biweekly',
  payrollType: 'salary',
  meanIntervalDays: 14.25,
  groupKey: { type: 'name', value: 'acme' },
};
const GIG = deposit('gig', 'Flea market', -8000, '2026-10-04');

const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));

test('income is detected in the selected deposits and saved, even if both requests fail at first', async () => {
  const { service, opened } = await renderScreen(ManualIncomeNavigator, {
    route: Route.AppModal_ManualIncome,
    api: {
      CanLinkBankAccount: { viewer: { canLinkBankAccount: { allowed: true } } },
      SelectAccountsScreen: {
        viewer: {
          incomeAccounts: [
            account('1', 'Checking', 120_000, 'Harbor'),
            account('2', 'Savings', 450_000, 'Acorn'),
          ],
        },
      },
      GetTransactions: {
        viewer: {
          transactionsTimeline: {
            timeline: [
              { month: 'November', displayAmount: '$4,200', transactions: PAY },
              { month: 'October', displayAmount: '$80', transactions: [GIG] },
            ],
          },
        },
      },
      SubmitIncomeTransactions: new Error('Not now'),
      SubmitManualIncomeRules: { submitManualIncomeRules: { success: false } },
    },
  });
  await press('+ Link a new account');
  await waitFor(() => expect(opened).toHaveLength(1));
  // Counted before `onSuccess` runs, so that the check below sees just the one extra request that
  // linking an account causes.
  const { length } = service.requestsOf('SelectAccountsScreen');
  await act(async () => (opened[0]!.params as { onSuccess: () => void }).onSuccess());
  expect(service.requestsOf('SelectAccountsScreen')).toHaveLength(length + 1);
  const rows = await screen.findAllByText(/^••/);
  expect(rows.map(({ children }) => children[0])).toEqual(['••002 | Acorn', '••001 | Harbor']);
  // The second press on Savings takes it out of the selection again, so the transactions are
  // requested for account 1 alone.
  await press('Savings');
  await press('Checking');
  await press('Savings');
  await press('Continue');
  // Whole dollars: $2,100.25 and $2,100.50 may round to different last digits, and the pattern
  // accepts both.
  for (const row of await screen.findAllByText(/^\$2,10\d$/)) await fireEvent.press(row);
  await press('Flea market');
  await press('Continue with 3 Transactions');
  await screen.findByText('We couldn’t read your income.');
  expect(service.requestsOf('GetTransactions')[0]!.variables).toEqual({ accountIds: ['1'] });

  service.answer({
    SubmitIncomeTransactions: {
      submitIncomeTransactions: {
        recurringIncomes: [{ ...PAYDAYS, averageMonthlyAmountCents: 455_081, transactions: PAY }],
        aperiodicIncomes: [
          { name: 'Market', averageMonthlyAmountCents: 2667, transactions: [GIG] },
        ],
      },
    },
  });
  await press('Try Again');
  // 455,081 cents are $4,550.81 and 2,667 cents are $26.67; both are shown rounded to whole
  // dollars.
  await screen.findByText('$4,551 per month');
  await screen.findByText('$27 per month');
  for (const frequency of ['Bi-weekly', 'Irregular']) screen.getByText(frequency);
  await press('Confirm Income');
  // `success: false` arrives as a normal answer, yet it must count as a failure and keep the modal
  // open.
  await screen.findByText(/^Something went wrong, and your income wasn’t saved/);
  expect(closeAppModal).not.toHaveBeenCalled();

  // Holds the second answer back, so the test can see the old error disappear while the request is
  // still running.
  const { promise, resolve } = Promise.withResolvers<object>();
  service.answer({ SubmitManualIncomeRules: () => promise });
  await press('Confirm Income');
  await waitFor(() => expect(screen.queryByText(/^Something went wrong/)).toBeNull());
  resolve({ submitManualIncomeRules: { success: true } });
  await waitFor(() => expect(closeAppModal).toHaveBeenCalledTimes(1));
  const sent = (name: string) => service.requestsOf(name).map(({ variables }) => variables.input);
  const transactionIds = ['first', 'second', 'gig'];
  expect(sent('SubmitIncomeTransactions')).toMatchObject([{ transactionIds }, { transactionIds }]);
  // Index 1 is the second attempt. The amounts change names on the way: an irregular income's
  // `averageMonthlyAmountCents` is sent as `amount`, and a transaction's `amount` as
  // `amountCents`.
  expect(sent('SubmitManualIncomeRules')[1]).toMatchObject({
    aperiodicIncomes: [{ name: 'Market', amount: 2667, transactionIds: ['gig'] }],
    recurringIncomes: [
      {
        ...PAYDAYS,
        transactions: PAY.map(({ id, amount, posted_date }) => ({
          id,
          amountCents: amount,
          postedDate: posted_date,
        })),
      },
    ],
  });
});

test('a user who leaves while their income is being saved sees an alert if that fails', async () => {
  const answer = Promise.withResolvers<object>();
  const { service, opened, unmount } = await renderScreen(
    () => (
      <ConfirmIncomeScreen
        selectedTransactionIds={['gig']}
        closeModal={jest.fn()}
        goBack={jest.fn()}
      />
    ),
    {
      route: Route.AppModal_ManualIncome,
      api: {
        SubmitIncomeTransactions: { submitIncomeTransactions: {} },
        SubmitManualIncomeRules: () => answer.promise,
      },
    },
  );
  await press('Confirm Income');
  // The request must have started before the screen is removed, or there would be nothing left to
  // fail.
  await waitFor(() => expect(service.requestsOf('SubmitManualIncomeRules')).toHaveLength(1));
  await unmount();
  answer.reject(new TypeError('Failed to fetch'));
  // The screen is gone and can't show its own message, so the error has to arrive as a modal.
  await waitFor(() =>
    expect(opened).toMatchObject([{ params: { title: 'Unable to save your income' } }]),
  );
});
