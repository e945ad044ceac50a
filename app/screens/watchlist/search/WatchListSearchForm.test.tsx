import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Route } from '~/navigation/helpers/Route';
import { WatchlistOnboardingNavigator } from '~/navigation/navigators/watchlist/WatchlistOnboardingNavigator';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { watchBackButton } from '~/testing/watchBackButton';
import { WatchListSearchForm } from './WatchListSearchForm';

const category = (id: string) => ({ __typename: 'TransactionCategory', id, label: id });

const SUGGESTIONS: ApiAnswers = {
  WatchListOnboardingSearch: ({ searchTerm }) => {
    if (searchTerm) return new Error('Down');
    return {
      viewer: {
        __typename: 'User',
        id: 'me',
        watchListItems: [
          {
            __typename: 'TransactionCategoryWatchListItem',
            id: 'item',
            transactionCategory: category('Travel'),
          },
          {
            __typename: 'TransactionTagWatchListItem',
            transactionTag: { __typename: 'TransactionTag', id: 'Trip' },
          },
          {
            __typename: 'ServiceWatchListItem',
            service: { __typename: 'Service', id: 'Cafe' },
          },
        ],
        recommendedSpendingCategories: ['Dining', 'Shopping', 'Auto', 'Pets'].map((id) => ({
          __typename: 'SpendingByCategory',
          transactionCategory: category(id),
        })),
        recommendedTransactionTags: [],
        recommendedServices: { __typename: 'ServiceSpendConnection', edges: [] },
      },
    };
  },
};

test('what the user came from stands first and is ticked, and is saved with what is watched', async () => {
  const onSave = jest.fn();
  const { service } = await renderScreen(
    () => <WatchListSearchForm onSave={onSave} presetTransactionCategoryIds={['Pets']} />,
    {
      route: Route.HomeStack_WatchListOnboarding,
      api: SUGGESTIONS,
    },
  );
  await screen.findByText('Pets');
  const thisMonth = DateTime.now().startOf('month');
  expect(service.requestsOf('WatchListOnboardingSearch')[0]!.variables).toMatchObject({
    watchListSearchGteDate: thisMonth.minus({ months: 1 }).toISODate(),
    watchListSearchLtDate: thisMonth.toISODate(),
  });
  const rows = screen.getAllByRole('checkbox');
  expect(rows.map(({ props }) => props['accessibilityLabel'] as string)).toEqual([
    expect.stringMatching(/^Pets/),
    expect.stringMatching(/^Dining/),
    expect.stringMatching(/^Shopping/),
  ]);
  expect(rows.map(({ props }) => props['accessibilityState'].checked as boolean)).toEqual([
    true,
    false,
    false,
  ]);
  await fireEvent.press(rows[1]!);
  // A search that fails costs nothing of what is marked.
  await fireEvent.changeText(screen.getByLabelText('Search'), 'zoo');
  await screen.findByText('The search didn’t work just now.');
  await fireEvent.press(screen.getByText('Continue'));
  await screen.findByText('An error occurred while saving your changes.');
  expect(onSave).not.toHaveBeenCalled();

  service.answer({
    SetWatchListItems: {
      setWatchListItems: {
        __typename: 'SetWatchListItemsPayload',
        createdWatchListItems: [],
        deletedWatchListItems: [],
      },
    },
  });
  await fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(onSave).toHaveBeenCalledTimes(1));
  expect(service.requestsOf('SetWatchListItems').at(-1)!.variables['input']).toMatchObject({
    transactionCategoryItems: ['Travel', 'Pets', 'Dining'].map((transactionCategoryId) => ({
      transactionCategoryId,
    })),
    transactionTagItems: [{ tagId: 'Trip' }],
    serviceWatchListItems: [{ serviceId: 'Cafe' }],
  });
});

test('back doesn’t lead from a new watchlist into its set-up', async () => {
  const pressBack = watchBackButton();
  await renderScreen(WatchlistOnboardingNavigator, {
    route: Route.HomeStack_WatchListOnboarding,
    api: {
      ...SUGGESTIONS,
      SetWatchListItems: { setWatchListItems: {} },
      WatchListOnboardingConfirmationScreen: { viewer: {} },
    },
  });
  for (const text of ['Get started', 'Dining', 'Continue'])
    await fireEvent.press(await screen.findByText(text, {}, { timeout: 30_000 }));
  await screen.findByText('Your watchlist is ready on your dashboard');
  await pressBack();
  expect(screen.getByText('Your watchlist is ready on your dashboard')).toBeOnTheScreen();
}, 60_000);
