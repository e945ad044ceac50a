/*
 * Composes the lower part of an account screen: it tests the account's category, type, source and
 * connection, and renders a card for each test that passes. The tests are mostly independent of
 * each other, but a manual debt rules out both the synced debt history and the account details.
 * Data arrives as masked GraphQL fragments. The component unmasks what it needs for its own
 * decisions and hands the same objects on to cards that unmask their own fields. It holds no
 * state: after a sync or a repaired connection the card calls `refetch`, and the new data arrives
 * through the props.
 */
import { Box } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getStatementProduct } from '~/models/accounts/getStatementProduct';
import { isFedByBank } from '~/models/accounts/isFedByBank';
import { AccountChartTimeFrames_AccountFragmentDoc } from '../balance/AccountChartTimeFrames.generated';
import { DebtBalanceHistory } from '../balance/DebtBalanceHistory';
import { ManualDebtBalanceHistory } from '../balance/ManualDebtBalanceHistory';
import {
  AccountBottomContentSection_AccountFragmentDoc as accountDocument,
  AccountBottomContentSection_ViewerFragmentDoc as viewerDocument,
} from './AccountBottomContentSection.generated';
import { AccountDetails } from './AccountDetails';
import { AppleStatements } from './AppleStatements';
import { ConnectionStatus } from './ConnectionStatus';
import { CreditUtilizationCard } from './CreditUtilizationCard';
import { Portfolio } from './Portfolio';
import { RecentTransactions } from './RecentTransactions';
import { RecentTransactions_ViewerFragmentDoc } from './RecentTransactions.generated';

interface Props {
  account: FragmentType<typeof accountDocument>;
  viewer: FragmentType<typeof viewerDocument>;
  /** Reloads `account` and `viewer`. */
  refetch: () => void;
  onConnectionLearnMore: (helpArticleId: string) => void;
}

/**
 * The debt histories sit in boxes with the negated `MARGIN` and `GAP`, which cancel the side
 * padding and the space above, so that they reach the edges. Both uses share these constants and
 * must keep doing so.
 */
const MARGIN = 2;
const GAP = 3;

/**
 * Compared with `customType`, not with `category`. A manual debt of one of these types is excluded
 * before this set is consulted, so the two kinds of debt history cannot appear together.
 */
const DEBT_TYPES = new Set(['mortgage', 'loan']);

/**
 * Shows the cards below an account's balance. Which cards appear depends on the type of account.
 */
export function AccountBottomContentSection(props: Props) {
  const { refetch, onConnectionLearnMore } = props;
  const account = getFragment(accountDocument, props.account);
  const viewer = getFragment(viewerDocument, props.viewer);
  // The transactions come from the viewer and not from the account. Nothing here filters them by
  // `id`, so the query behind `viewer` has to restrict them to this account.
  const { transactions } = getFragment(RecentTransactions_ViewerFragmentDoc, viewer);
  const history = getFragment(AccountChartTimeFrames_AccountFragmentDoc, account);
  const { id, category, customType, source, number, masterAccount } = account;
  // `!= null` covers both null and undefined, so each manual debt type counts, including `credit`.
  const isManualDebt = account.manualDebtType != null;
  const product = getStatementProduct(source);

  return (
    <Box flexGrow={1} ph={MARGIN} pv={GAP} gap={GAP} backgroundColor="qz-color-surface-subtle">
      {category === 'credit' && <CreditUtilizationCard account={account} />}
      {(category === 'cash' || category === 'credit') && (
        <RecentTransactions accountNodeId={id} transactionConnection={transactions} />
      )}
      {category === 'investment' && <Portfolio account={account} />}
      {product && <AppleStatements account={account} viewer={viewer} product={product} />}
      {isManualDebt && (
        <Box mh={-MARGIN} mt={-GAP}>
          <ManualDebtBalanceHistory accountNodeId={id} />
        </Box>
      )}
      {!isManualDebt && DEBT_TYPES.has(customType) && (
        <Box mh={-MARGIN} mt={-GAP}>
          <DebtBalanceHistory
            dailyBalanceHistory={history.sixMonthDailyHistory}
            weeklyBalanceHistory={history.allWeeklyHistory}
          />
        </Box>
      )}
      {!isManualDebt && number && (
        <AccountDetails
          institutionName={masterAccount?.institution.name}
          accountNumber={number}
          aprs={account.liabilityDetails?.aprs}
        />
      )}
      {masterAccount && isFedByBank(account) && (
        <ConnectionStatus
          firstSyncDate={account.firstSyncDate}
          masterAccount={masterAccount}
          onLearnMore={onConnectionLearnMore}
          onSyncSuccessful={refetch}
          onRelinkSuccessful={refetch}
        />
      )}
    </Box>
  );
}
