/*
 * Tests the star in the header and the removal from the dashboard's sheet, with prepared answers
 * for the service. `show` renders the star for a given list of watched ids, and the tests then
 * check the requests, the opened modals and the star's label. The list picks the path: an empty
 * one leads to the setup, `Market` alone to an add, and a list with `Cafe` to a removal.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { useState } from 'react';
import { Text } from 'react-native';
import { Toast } from '~/component-library';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openClosableModal } from '~/navigation/helpers/openClosableModal';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { WatchlistActionsBottomSheet } from '~/screens/watchlist/sheets/WatchlistActionsBottomSheet';
import { renderScreen } from '~/testing/renderScreen';
import { WatchListHeaderButton } from './WatchListHeaderButton';

jest.mock('~/navigation/helpers/navigate');
// The mock returns nothing by itself, so tests that add an item supply the function that closes
// the success modal.
jest.mock('~/navigation/helpers/openClosableModal');

// Keeps a toast of one case from matching the text search of the next.
afterEach(() => act(() => Toast.dismissAll()));

/**
 * The error's `name` carries the code, which is all that differs between the two failures of an
 * add.
 */
const refusal = (name: string) => Object.assign(new Error('No'), { name });
/**
 * The entry's id differs from the merchant's id, so the tests can tell which of them a request
 * sends.
 */
const watched = (id: string) => ({
  __typename: 'ServiceWatchListItem',
  id: `item ${id}`,
  currentMonthSpend: 1200,
  service: { id, name: id },
});
const route = Route.HomeStack_ServiceTransactionsList;
/**
 * The preview is `Cafe` for all targets, so the data turns the star on exactly when `items`
 * contains `Cafe`. The cast allows a viewer with just the fields needed here.
 */
const Star = ({ items, ...target }: { items: string[] }) => (
  <WatchListHeaderButton
    {...target}
    label="Cafe"
    viewerFragment={
      {
        id: 'u1',
        watchListItems: items.map(watched),
        watchListItemsPreview: [watched('Cafe')],
      } as never
    }
  />
);
const show = (items: string[], api: object, target: object = { serviceId: 'Cafe' }) =>
  renderScreen(() => <Star items={items} {...target} />, { route, api: api as never });
/**
 * The label tells the state and `getByRole` throws without a match, so finding the star by name
 * also checks whether it is on.
 */
const star = (name: string) => screen.getByRole('button', { name });

test.each([
  ['EXCEED_WATCH_LIST_ITEM_LIMIT', /^You have reached the maximum number/],
  ['INTERNAL_SERVER_ERROR', 'Failed to add to Watchlist'],
])(
  'the watchlist star turns off again after the error %s, and the user can retry',
  async (name, text) => {
    const closeSuccess = jest.fn();
    jest.mocked(openClosableModal).mockResolvedValue(closeSuccess);
    // `Market` keeps the list from being empty. Otherwise the press would open the setup and send
    // no request.
    const { service } = await show(['Market'], { AddWatchListItem: refusal(name) });
    await fireEvent.press(star('add to watchlist'));
    expect(await screen.findByText(text)).toBeOnTheScreen();
    expect(star('add to watchlist')).toBeOnTheScreen();
    // The success modal opens before the answer arrives, so the failure has to close it.
    expect(closeSuccess).toHaveBeenCalledTimes(1);
    service.answer({ AddWatchListItem: {} });
    await fireEvent.press(star('add to watchlist'));
    await waitFor(() => expect(service.requestsOf('AddWatchListItem')).toHaveLength(2));
    // `items` never changes in this test, so the star is on only because of the guess.
    expect(star('remove from watchlist')).toBeOnTheScreen();
    // Still one call, from the first attempt: the successful retry leaves the success modal open.
    expect(closeSuccess).toHaveBeenCalledTimes(1);
    expect(service.requestsOf('AddWatchListItem')[1]?.variables['input']).toMatchObject({
      serviceId: 'Cafe',
    });
  },
);

test('the watchlist star turns off when its item is removed from the watchlist elsewhere', async () => {
  // Holds the list in state, so that the two texts can play the part of new data from the service.
  function Page() {
    const [items, setItems] = useState(['Market']);
    return (
      <>
        <Star items={items} {...{ serviceId: 'Cafe' }} />
        <Text onPress={() => setItems(['Market', 'Cafe'])}>Saved</Text>
        <Text onPress={() => setItems(['Market'])}>Taken off</Text>
      </>
    );
  }
  jest.mocked(openClosableModal).mockResolvedValue(jest.fn());
  await renderScreen(Page, { route, api: { AddWatchListItem: {} } });
  await fireEvent.press(star('add to watchlist'));
  // The entry's id appears, which ends the guess. From here on the data alone keeps the star on.
  await fireEvent.press(screen.getByText('Saved'));
  expect(star('remove from watchlist')).toBeOnTheScreen();
  // The star would stay on here if the guess had outlived the update.
  await fireEvent.press(screen.getByText('Taken off'));
  expect(star('add to watchlist')).toBeOnTheScreen();
});

// A merchant gives no presets, because the onboarding is opened with category and tag ids only.
test.each([
  [{ transactionCategoryId: 'pets' }, { presetTransactionCategoryIds: ['pets'] }],
  [{ transactionTagId: 'trip' }, { presetTransactionTagIds: ['trip'] }],
  [{ serviceId: 'Cafe' }, {}],
])(
  'pressing the star of %j while the watchlist is empty opens the watchlist setup',
  async (target, presets) => {
    await show([], {}, target);
    await fireEvent.press(star('add to watchlist'));
    expect(navigateHomeStack).toHaveBeenLastCalledWith(
      Route.HomeStack_WatchListOnboarding,
      presets,
    );
    // This path sets no guess, so the star stays off.
    expect(star('add to watchlist')).toBeOnTheScreen();
  },
);

test('pressing the star of an item on the watchlist removes the item after a confirmation', async () => {
  const { service, opened } = await show(['Market', 'Cafe'], { DeleteWatchListItem: {} });
  await fireEvent.press(star('remove from watchlist'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // Nothing may be sent before the user confirms.
  expect(service.requests).toEqual([]);
  const { onConfirm } = opened[0]!.params as { onConfirm: () => Promise<void> };
  // Calls the modal's callback directly, in place of a press on its confirm button.
  await act(onConfirm);
  // `items` still contains `Cafe`, so this shows that the guess turns the star off before the data
  // changes.
  expect(star('add to watchlist')).toBeOnTheScreen();
  expect(service.requestsOf('DeleteWatchListItem')[0]?.variables['input']).toMatchObject({
    watchListItemId: 'item Cafe',
  });
});

test.each([
  [refusal('NOPE'), 'Failed to Remove'],
  [{}, 'You have removed Cafe from your Watchlist.'],
])(
  'removing an item from the dashboard’s watchlist shows whether it worked (case %#)',
  async (answer, text) => {
    const close = jest.fn();
    const { opened, service } = await renderScreen(
      () => (
        <WatchlistActionsBottomSheet
          watchlistItemId="item Cafe"
          watchlistItemName="Cafe"
          onRequestClose={close}
        />
      ),
      { route: Route.AppModal_WatchlistActionsBottomSheet, api: { DeleteWatchListItem: answer } },
    );
    await fireEvent.press(screen.getByText('Remove from Watchlist'));
    await waitFor(() => expect(opened).toHaveLength(1));
    // The sheet asks through an alert first, and the alert's first button does the removal.
    const [remove] = (opened[0]!.params as Required<AlertParams>).buttons;
    await act(async () => {
      await remove?.onPress?.();
    });
    expect(await screen.findByText(text)).toBeOnTheScreen();
    expect(service.requestsOf('DeleteWatchListItem')[0]?.variables['input']).toMatchObject({
      watchListItemId: 'item Cafe',
      month: DateTime.now().toISODate(),
    });
    // The sheet closes once in both cases, whether or not the removal worked.
    expect(close).toHaveBeenCalledTimes(1);
  },
);
