import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { ChallengesSpendingSheet } from './ChallengesSpendingSheet';

const CONFIRM = 'Confirm & start challenge';

test.each([
  [12_345, 12_345],
  [-500, 0],
])(
  '%i cents spent suggest a limit of %i, and a retry is the same request',
  async (spent, limit) => {
    const onContinue = jest.fn();
    const { service, opened } = await renderScreen(
      () => (
        <ChallengesSpendingSheet
          entryPoint="dashboard"
          onContinue={onContinue}
          onRequestClose={jest.fn()}
        />
      ),
      {
        route: Route.AppModal_ChallengesSpendingSheet,
        api: {
          ChallengesSpend: { viewer: { __typename: 'User', id: 'u', transactionAmountSum: spent } },
          CategoryInput: { viewer: { __typename: 'User', id: 'u', transactionCategories: [] } },
        },
      },
    );
    await waitFor(() => expect(screen.getByRole('button', { name: CONFIRM })).toBeEnabled());
    await fireEvent.press(screen.getByText('Spending Category'));
    await fireEvent.press(screen.getByText(CONFIRM));
    await screen.findByText('Category is required');

    await fireEvent.press(screen.getByText('Total Spend'));
    for (const count of [1, 2]) {
      await fireEvent.press(screen.getByText(CONFIRM));
      await waitFor(() => expect(service.requestsOf('CreateChallenge')).toHaveLength(count));
      await waitFor(() => expect(opened).not.toEqual([]));
    }
    const [first, second] = service.requestsOf('CreateChallenge');
    expect(first?.variables).toEqual({
      input: {
        type: 'bad_habit_breaker',
        data: { spend_limit: limit },
        clientMutationId: expect.any(String),
      },
    });
    expect(second).toEqual(first);
    expect(service.requestsOf('ChallengesSpend')[0]?.variables).toMatchObject({
      gteDate: DateTime.local().minus({ days: 30 }).toISODate(),
      ltDate: DateTime.local().toISODate(),
    });
    expect(onContinue).not.toHaveBeenCalled();
  },
  30_000,
);
