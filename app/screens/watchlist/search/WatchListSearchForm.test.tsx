/*
 * Tests choosing watchlist items, first in the search form alone and then through the whole
 * onboarding. Scripted answers stand in for the service, and the search answer depends on the
 * search term. The form test is one long session: the selection made from suggestions and searches
 * must survive a failed search and two failed saves, and then be sent complete.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Route } from '~/navigation/helpers/Route';
import { WatchlistOnboardingNavigator } from '~/navigation/navigators/watchlist/WatchlistOnboardingNavigator';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { watchBackButton } from '~/testing/watchBackButton';
import { WatchListSearchForm } from './WatchListSearchForm';

/**
 * The label equals the id, so the text on screen and the ids in a request can be compared
 * directly.
 */
const category = (id: string) => ({ __typename: 'TransactionCategory', id, label: id });

/**
 * Four names, one more than the form shows as suggestions. Pets comes last, so it would be cut off
 * unless a preset moves it to the top.
 */
const SUGGESTED = ['Dining', 'Shopping', 'Auto', 'Pets'];

/**
 * The user already watches one category, one tag and one service: Travel, Trip and Cafe. They
 * count as selected from the start.
 */
const SUGGESTIONS: ApiAnswers = {
  WatchedItems: {
    viewer: {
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
    },
  },
  WatchListOnboardingSearch: ({ searchTerm }) => {
    // Returning an error makes this one search fail, while other terms keep working.
    if (searchTerm === 'zoo') return new Error('Down');
    // Amounts are in cents, so 4250 is shown as $42.50.
    const amount = { amount: 4250, count: 2 };
    // An empty term gets recommendations but no search results. The term bar finds the category
    // Bars, and other terms find the four suggested categories.
    return {
      viewer: {
        ...(searchTerm !== '' && {
          categorySearchResults: (searchTerm === 'bar' ? ['Bars'] : SUGGESTED).map((id) => ({
            amount: 1100,
            transactionCount: 1,
            transactionCategory: category(id),
          })),
          serviceSearchResults: {
            edges: [{ spendData: { ...amount, service: { id: 'Barber', name: 'Barber' } } }],
          },
          transactionTagSearchResults: [
            {
              ...amount,
              transactionTag: {
                __typename: 'TransactionTag',
                id: 'Barcelona',
                tagName: 'Barcelona',
              },
            },
          ],
        }),
        __typename: 'User',
        id: 'me',
        recommendedSpendingCategories: SUGGESTED.map((id) => ({
          __typename: 'SpendingByCategory',
          transactionCategory: category(id),
        })),
        recommendedTransactionTags: [],
        recommendedServices: { __typename: 'ServiceSpendConnection', edges: [] },
      },
    };
  },
};

test('if the user starts a watchlist from a category, that category is already selected', async () => {
  const onSave = jest.fn();
  const { service } = await renderScreen(
    () => <WatchListSearchForm onSave={onSave} presetTransactionCategoryIds={['Pets']} />,
    {
      route: Route.HomeStack_WatchListOnboarding,
      api: SUGGESTIONS,
    },
  );
  await screen.findByText('Pets');
  // The search covers the whole previous month. In March it runs from 1 February up to, but not
  // including, 1 March.
  const thisMonth = DateTime.now().startOf('month');
  expect(service.requestsOf('WatchListOnboardingSearch')[0]!.variables).toMatchObject({
    watchListSearchGteDate: thisMonth.minus({ months: 1 }).toISODate(),
    watchListSearchLtDate: thisMonth.toISODate(),
  });
  const rows = screen.getAllByRole('checkbox');
  // The preset Pets moves to the top and takes one of the three rows, so Auto is left out.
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
  // Selects Dining, then selects Shopping and clears it again, to show that a second press undoes
  // the first.
  for (const index of [1, 2, 2]) await fireEvent.press(rows[index]!);
  // Travel, Trip and Cafe were already watched, Pets is the preset and Dining was pressed, which
  // makes five.
  screen.getByText('5 selected');
  // Only suggestions are limited to three rows, not search results.
  await fireEvent.changeText(screen.getByLabelText('Search'), 'a');
  // Auto was cut from the suggestions, so finding it shows that the results are not cut to three.
  await screen.findByText('Auto');
  await fireEvent.changeText(screen.getByLabelText('Search'), 'bar');
  await screen.findByText('Bars');
  // Matches names, counts and amounts in the order on screen: categories first, then services,
  // then tags. A count of 1 must give the singular, as in 1 transaction.
  const texts = screen.getAllByText(/^(Bar.*|\d transactions? last month|\$.*)$/);
  expect(texts.map(({ props }) => props['children'] as string)).toEqual([
    'Bars',
    '1 transaction last month',
    '$11.00',
    'Barber',
    '2 transactions last month',
    '$42.50',
    'Barcelona',
    '2 transactions last month',
    '$42.50',
  ]);
  // Adds Bars, Barber and Barcelona, one of each kind, so that the request below has to sort them
  // into three lists.
  for (const row of screen.getAllByRole('checkbox')) await fireEvent.press(row);
  // A failed search does not affect the selection.
  await fireEvent.changeText(screen.getByLabelText('Search'), 'zoo');
  await screen.findByText('The search didn’t work just now.');
  await fireEvent.press(screen.getByText('Continue'));
  // SetWatchListItems has no scripted answer yet, so the first save fails with the general
  // message.
  await screen.findByText('An error occurred while saving your changes.');
  // The form tells this failure apart by the error's name, so the test sets the name and not just
  // the message.
  const full = Object.assign(new Error('Full'), { name: 'EXCEED_WATCH_LIST_ITEM_LIMIT' });
  service.answer({ SetWatchListItems: full });
  await fireEvent.press(screen.getByText('Continue'));
  await screen.findByText(/^You have reached the maximum number of watchlist items/);
  // Neither failed save may move the user on to the next screen.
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
  // The request holds the complete selection: watched items first, then the preset, then the
  // user's choices in the order pressed. Shopping is absent because it was cleared. The arrays
  // must match in length too, so an extra item would fail the test.
  expect(service.requestsOf('SetWatchListItems').at(-1)!.variables['input']).toMatchObject({
    transactionCategoryItems: ['Travel', 'Pets', 'Dining', 'Bars'].map((transactionCategoryId) => ({
      transactionCategoryId,
    })),
    transactionTagItems: [{ tagId: 'Trip' }, { tagId: 'Barcelona' }],
    serviceWatchListItems: [{ serviceId: 'Cafe' }, { serviceId: 'Barber' }],
  });
});

test('after setting up a watchlist, the user cannot return to the setup with the Back button', async () => {
  const pressBack = watchBackButton();
  // Renders the whole navigator, because the rule about going back belongs to the flow and not to
  // one screen.
  const { service } = await renderScreen(WatchlistOnboardingNavigator, {
    route: Route.HomeStack_WatchListOnboarding,
    params: { presetTransactionCategoryIds: ['Pets'] },
    api: {
      ...SUGGESTIONS,
      SetWatchListItems: { setWatchListItems: {} },
      WatchListOnboardingConfirmationScreen: { viewer: {} },
    },
  });
  // Walks through the introduction and the search form. Each press waits for its text, since the
  // next screen or its data may not be there yet.
  for (const text of ['Get started', 'Dining', 'Continue'])
    await fireEvent.press(await screen.findByText(text, {}, { timeout: 30_000 }));
  await screen.findByText('Your watchlist is ready on your dashboard');
  // Dining was pressed, Pets came through the route and Travel was already watched, so this also
  // checks that the preset reaches the form.
  expect(service.requestsOf('SetWatchListItems')[0]!.variables['input']).toMatchObject({
    transactionCategoryItems: ['Travel', 'Pets', 'Dining'].map((transactionCategoryId) => ({
      transactionCategoryId,
    })),
  });
  await pressBack();
  // Going back would show the search form again, so the confirmation must still be there after the
  // press.
  expect(screen.getByText('Your watchlist is ready on your dashboard')).toBeOnTheScreen();
}, 60_000);
