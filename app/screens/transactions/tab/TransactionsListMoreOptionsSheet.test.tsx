/*
 * Tests what "Bulk Edit" in the options sheet does when the list has nothing to select. Each case
 * puts a reason into the store, opens the sheet and presses the button. The sheet must ask to
 * close, an alert must give the matching advice, and bulk edit must stay off.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  setEmptyTransactionsReason,
  useBulkEditTransactionsStore,
} from '~/components/transactions/bulkEdit/useBulkEditTransactionsStore';
import { Route } from '~/navigation/helpers/Route';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { TransactionsListMoreOptionsSheet } from './TransactionsListMoreOptionsSheet';

// Pairs each reason with a phrase that appears only in its own message.
test.each([
  ['search', /matching your search/],
  ['filters', /for the filters you applied/],
])(
  'if the list is empty because of the %s, bulk edit explains that there is nothing to select',
  async (reason, message) => {
    setCohorts({ ...getStore().getState().abtests, bulkEdit: 'bulk-edit_date' });
    setEmptyTransactionsReason(reason);
    const onRequestClose = jest.fn();
    const Sheet = () => <TransactionsListMoreOptionsSheet onRequestClose={onRequestClose} />;
    const { opened } = await renderScreen(Sheet, {
      route: Route.AppModal_TransactionsListMoreOptions,
    });
    await fireEvent.press(screen.getByRole('button', { name: 'Bulk Edit' }));
    expect(onRequestClose).toHaveBeenCalled();
    // Waits, because the alert may be recorded some time after the press.
    await waitFor(() =>
      expect(opened).toMatchObject([
        { name: Route.AppModal_Alert, params: { message: expect.stringMatching(message) } },
      ]),
    );
    // Proves that the alert replaces bulk edit instead of preceding it.
    expect(useBulkEditTransactionsStore.getState().isInBulkEditMode).toBe(false);
  },
);
