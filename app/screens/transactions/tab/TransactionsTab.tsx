/*
 * Puts the transactions tab together from a gradient, a header, the list and the bulk edit menu.
 * The header's title follows the bulk edit state, which it reads through a hook instead of
 * receiving it from the tab.
 */
import { BulkEditMenu } from '~/components/transactions/bulkEdit/BulkEditMenu';
import { useBulkEdit } from '~/components/transactions/bulkEdit/useBulkEdit';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { Route } from '~/navigation/helpers/Route';
import { requestTransactions } from './requestTransactions';
import { TransactionsHeader } from './TransactionsHeader';
import { TransactionsListScreen } from './TransactionsListScreen';
import { TransactionsTabGradient } from './TransactionsTabGradient';

function useTitle(): string {
  const { isInBulkEditMode, selectedTransactions } = useBulkEdit();
  const { size } = selectedTransactions;
  if (!isInBulkEditMode) return 'Transactions';
  if (!size) return 'Select Transactions';
  // One selected transaction gives "Edit 1 transaction", three give "Edit 3 transactions". An
  // empty selection has already returned above.
  return `Edit ${size} ${size === 1 ? 'transaction' : 'transactions'}`;
}

/**
 * Calls the hook in a component of its own, so that a changed selection does not make the whole
 * tab render again through this hook.
 */
const TitledHeader = () => <TransactionsHeader title={useTitle()} />;

/**
 * The gradient comes first because later siblings are drawn over earlier ones.
 */
export const TransactionsTab = () => (
  <ScreenWrapper_Deprecated
    type="full"
    route={Route.Home_Transactions}
    statusBarColor="transparent"
    backgroundColor="qz-color-surface-subtle"
  >
    <TransactionsTabGradient />
    <TitledHeader />
    <TransactionsListScreen />
    <BulkEditMenu />
  </ScreenWrapper_Deprecated>
);

TransactionsTab.requestData = requestTransactions;
