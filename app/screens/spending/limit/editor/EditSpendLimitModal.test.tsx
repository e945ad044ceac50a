/*
 * Checks the editor for the monthly limit, from the links below its graph to the request that it
 * saves. The first test calls a link's handler directly, while the others render the editor with
 * API data and find its controls by label. The API counts in cents, but the field and the buttons
 * work in whole dollars.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { getStore } from '~/state/store/getStore';
import { EditSpendLimitModal } from './EditSpendLimitModal';
import { createEditSpendLimitHistoryGraphLink } from './graphColumns';

test('pressing a month in the history of the spend limit opens the spending of that month', () => {
  const { getState } = getStore();
  const navigateToCategory = jest.fn();
  const historyItem = { date: '2026-02-01', amount: 1000, label: 'Feb', navigateToCategory };
  createEditSpendLimitHistoryGraphLink({ historyItem }).handlePress();
  expect(navigateToCategory).toHaveBeenCalled();
  // The history holds only the first day of the month, and the press must widen it to the whole
  // month. The end of the interval is exclusive, hence March 1.
  expect(getState().reports.timePeriod.interval.toISODate()).toBe('2026-02-01/2026-03-01');
});

test('a new spend limit applies from today’s date in the user’s time zone', async () => {
  // The only month in the history has an amount of 0, so the graph shows its notice instead of
  // bars. The API has no answer for SetSpendLimit yet, which makes the first save fail.
  const onRequestClose = jest.fn();
  const { service } = await renderScreen(
    () => <EditSpendLimitModal onRequestClose={onRequestClose} />,
    {
      route: Route.AppModal_EditSpendLimitSheet,
      api: {
        EditSpendLimitModal: {
          viewer: {
            __typename: 'User',
            id: 'u',
            spendingMetaCategory: {
              __typename: 'MetaCategory',
              id: 'm',
              transactionHistory: [{ date: '2026-07-01', amount: 0 }],
            },
            spendLimit: {
              __typename: 'SpendLimit',
              amountInCents: 120_000,
              incomeFallbackAmountInCents: 300_000,
              spendLimitType: 'spendLimit',
            },
          },
        },
      },
    },
  );
  // One step is 100 cents, so 120,000 becomes 120,100 in the request.
  await fireEvent.press(await screen.findByLabelText('Raise the limit by $1'));
  // getByText throws if nothing matches, so this line is a check in itself.
  screen.getByText(/^We didn’t detect any spending for the last 3 months/);
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }));

  await waitFor(() => expect(service.requestsOf('SetSpendLimit')).toHaveLength(1));
  // The en-CA locale writes the local date as year, month and day, in the form the API expects. An
  // ISO string in UTC could name the day before or after.
  const today = new Date().toLocaleDateString('en-CA');
  expect(service.requestsOf('SetSpendLimit')[0]?.variables).toMatchObject({
    input: { amountCents: 120_100, effectiveDate: today },
  });
  await screen.findByText('Something went wrong, and your spend limit was not updated.');
  // A failed save must leave the sheet open, or the user would lose the new limit.
  expect(onRequestClose).not.toHaveBeenCalled();
  service.answer({ SetSpendLimit: { setSpendLimit: {} } });
  // A typed 0 loses its leading zero and reaches the editor as an empty text, which must count as
  // $0. Lowering it further must not give a negative limit, so the second request carries 0.
  await fireEvent.changeText(screen.getByLabelText('Spend limit'), '0');
  await fireEvent.press(screen.getByLabelText('Lower the limit by $1'));
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  expect(service.requestsOf('SetSpendLimit')[1]?.variables.input).toMatchObject({ amountCents: 0 });
});

test('the first suggested spend limit is based on the user’s usual spending, not on their income', async () => {
  // The months are July to September, and the last one has $50 more in refunds than in spending.
  const transactionHistory = [200_000, 100_000, -5000].map((amount, index) => ({
    date: `2026-0${index + 7}-01`,
    amount,
  }));
  await renderScreen(() => <EditSpendLimitModal onRequestClose={jest.fn()} />, {
    route: Route.AppModal_EditSpendLimitSheet,
    api: {
      EditSpendLimitModal: {
        viewer: {
          spendingMetaCategory: { transactionHistory },
          spendLimit: { amountInCents: null, incomeFallbackAmountInCents: 300_000 },
        },
      },
    },
  });
  // The income is $3,000, so a suggestion that simply took it over would not pass.
  expect(await screen.findByLabelText('Spend limit')).toHaveDisplayValue('$1,455');
  // The month with the negative amount is labeled $0.
  for (const text of ['$2k', '$1k', '$0']) expect(screen.getByText(text)).toBeOnTheScreen();
});
