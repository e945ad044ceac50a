/*
 * Lays out the page of one account from a single query result: the banner, the balance history
 * with its chart range, the next payment and the bottom section. Until that result holds both an
 * account and a viewer, a pending view takes the place of the page. The banner and the bottom
 * section share one reload callback that runs the query again. Navigation is left to the callbacks
 * in the props.
 */
import { type ReactNode, useState } from 'react';
import { Box, SafeAreaBox } from '~/component-library';
import { AccountChartTimeFrames_AccountFragmentDoc } from '~/components/accounts/balance/AccountChartTimeFrames.generated';
import { HistoryPage } from '~/components/accounts/balance/HistoryPage';
import { AccountBottomContentSection } from '~/components/accounts/detail/AccountBottomContentSection';
import { AccountPending } from '~/components/accounts/detail/AccountPending';
import { useAccountScreenQuery } from '~/components/accounts/detail/useAccountScreenQuery';
import { getFragment } from '~/graphql/getFragment';
import { NextPaymentDetails } from './detail/NextPaymentDetails';
import { AccountBanner } from './AccountBanner';
import { useAccountHeader } from './useAccountHeader';

interface Props {
  accountNodeId: string;
  navigateToAccountEditScreen: (params: { accountNodeId: string }) => void;
  navigateToAccountHelpArticle: (params: { helpArticleId: string }) => void;
  setNavigationOptions: (options: {
    headerTitle: () => ReactNode;
    headerRight: () => ReactNode;
  }) => void;
}

export function AccountScreen({
  accountNodeId,
  navigateToAccountEditScreen,
  navigateToAccountHelpArticle,
  setNavigationOptions,
}: Props) {
  const { account, viewer, isMissing, refetch } = useAccountScreenQuery({ accountNodeId });
  // Kept above the pending return, so a chosen range survives a render in which the account is
  // absent.
  const [historyRange, setHistoryRange] = useState(1);
  // Has to run before the return below, because React needs the same hooks in the same order on
  // each render. It accepts an absent account and sets no header options until there is a name.
  useAccountHeader({
    account,
    setNavigationOptions,
    onEdit: () => navigateToAccountEditScreen({ accountNodeId }),
  });

  if (isMissing || !account || !viewer) return <AccountPending isMissing={isMissing} />;
  // Drops any arguments that a child passes to its callback.
  const reload = (): void => refetch();
  const { sixMonthDailyHistory, allWeeklyHistory } = getFragment(
    AccountChartTimeFrames_AccountFragmentDoc,
    account,
  );
  return (
    <Box flex={1}>
      <AccountBanner account={account} refetch={reload} />
      <HistoryPage
        {...{ sixMonthDailyHistory, allWeeklyHistory, historyRange, setHistoryRange }}
        amount={account.displayedBalance}
        customType={account.customType}
        isManualAccount={account.source === 'manual'}
      >
        <NextPaymentDetails account={account} />
        <SafeAreaBox edges={['bottom']} flexGrow={1} backgroundColor="qz-color-surface-subtle">
          <AccountBottomContentSection
            account={account}
            viewer={viewer}
            refetch={reload}
            onConnectionLearnMore={(helpArticleId) =>
              navigateToAccountHelpArticle({ helpArticleId })
            }
          />
        </SafeAreaBox>
      </HistoryPage>
    </Box>
  );
}
