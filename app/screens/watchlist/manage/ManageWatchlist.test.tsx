/*
 * Tests removing and reordering watchlist items against scripted answers. The first test renders
 * the removal confirmation alone, with a callback that fails once. The second drives the real
 * manage screen through one long session: it discards an order, fails to save one, saves it, and
 * then removes items. Its steps depend on each other, because each starts from the order and the
 * answers that the previous one left behind.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { deleteWatchListItem } from '~/mutations/watchlist/deleteWatchListItem';
import { Route } from '~/navigation/helpers/Route';
import { ManageWatchlistScreen } from '~/navigation/navigators/watchlist/ManageWatchlistNavigator';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { logger } from '~/utilities/logger/logger';
import { WatchListRemoveConfirmation } from '../sheets/WatchListRemoveConfirmation';
import type { ManageWatchlistActions } from './ManageWatchlistOptions';

test('the confirmation for removing a watchlist item closes only after the item has been removed', async () => {
  const onRequestClose = jest.fn();
  // The first press fails and later ones succeed, so one test covers both staying open and
  // closing.
  const onConfirm = jest.fn().mockRejectedValueOnce(new Error('Down')).mockResolvedValue(undefined);
  jest.spyOn(logger, 'error').mockImplementation();
  const card = { cardType: 'service', watchListItemName: 'Cafe', serviceLogo: { name: 'Cafe' } };
  await renderScreen(
    () => (
      <WatchListRemoveConfirmation
        watchListItem={card as never}
        onConfirm={onConfirm}
        onRequestClose={onRequestClose}
      />
    ),
    { route: Route.AppModal_WatchListRemoveConfirmation },
  );
  const remove = () => fireEvent.press(screen.getByText('Remove from Watchlist'));
  await remove();
  expect(onConfirm).toHaveBeenCalledTimes(1);
  // The failed removal must leave the sheet open, so that the user can press the button again.
  expect(onRequestClose).not.toHaveBeenCalled();
  await remove();
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
});

/**
 * The id equals the name, so the ids sent to the service can be compared with the names on screen.
 * A spend of -1200 is in cents and appears as +$12.00.
 */
const toItem = (name: string) => ({
  __typename: 'ServiceWatchListItem',
  id: name,
  currentMonthSpend: -1200,
  service: { __typename: 'Service', id: `service ${name}`, name, square_logo: null },
});
const listOf = (...names: string[]) => ({
  ManageWatchlistL2Screen: {
    viewer: {
      __typename: 'User',
      id: 'me',
      watchlistReorderCohort: { __typename: 'Cohort', slug: 'watchlist-reorder_on' },
      watchListItems: names.map(toItem),
    },
  },
});

test('a new order of the watchlist is kept only if the user saves it', async () => {
  const pressBack = watchBackButton();
  const { opened, service } = await renderScreen(ManageWatchlistScreen, {
    route: Route.HomeStack_ManageWatchlist,
    api: listOf('Cafe', 'Zoo', 'Market'),
  });
  await screen.findByText('Cafe', {}, { timeout: 30_000 });
  // The plus sign shows that the user received this money.
  expect(screen.getAllByText('+$12.00')).toHaveLength(3);
  await fireEvent.press(screen.getByLabelText('Watchlist Options'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // Takes the callback from the parameters of the opened sheet and calls it directly, in place of
  // pressing the row in the sheet.
  const { setIsEditing } = opened[0]!.params as ManageWatchlistActions;
  // Enters edit mode and sends the action that a screen reader would send. From Cafe, Zoo, Market,
  // it moves Market from index 2 to index 1, which gives Cafe, Market, Zoo.
  const moveMarketUp = async () => {
    await act(async () => setIsEditing(true));
    await fireEvent(screen.getByLabelText('Market'), 'accessibilityAction', {
      nativeEvent: { actionName: 'increment' },
    });
  };
  // Reads the names in the order in which they are rendered, so the result shows the order of the
  // cards.
  const getNames = () =>
    screen.getAllByText(/^(Cafe|Market|Zoo)$/).map(({ props }) => props['children'] as string);

  await moveMarketUp();
  await pressBack();
  expect(screen.queryByText('Reorder Watchlist')).toBeNull();
  // Leaving edit mode unmounts the edited copy, so the next move starts from the old order again.
  expect(getNames()).toEqual(['Cafe', 'Zoo', 'Market']);

  await moveMarketUp();
  await fireEvent.press(screen.getByText('Save'));
  // No answer for ReorderWatchListItems has been scripted yet, so this save fails. Edit mode stays
  // open with the new order.
  await screen.findByText('We couldn’t save the new order. Please try again.');
  service.answer({
    ReorderWatchListItems: {
      reorderWatchListItems: {
        __typename: 'ReorderWatchListItemsPayload',
        watchListItems: ['Cafe', 'Market', 'Zoo'],
      },
    },
  });
  await fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(screen.queryByText('Reorder Watchlist')).toBeNull());
  // The scripted list still has Market last, so this order comes from what the user saved.
  expect(getNames()).toEqual(['Cafe', 'Market', 'Zoo']);
  expect(service.requestsOf('ReorderWatchListItems').at(-1)!.variables.input).toMatchObject({
    watchListItemIds: ['Cafe', 'Market', 'Zoo'],
  });

  service.answer({ ...listOf('Market'), DeleteWatchListItem: { deleteWatchListItem: {} } });
  const removal = { watchListItemId: 'Cafe', screenSource: 'Dashboard', itemName: 'Cafe' };
  await act(() => deleteWatchListItem(removal));
  // The saved order still holds three cards. Seeing Market alone proves that a newly loaded list
  // replaces it.
  await waitFor(() => expect(getNames()).toEqual(['Market']));
}, 60_000);
