/*
 * Shows a savings account: balance and interest header, pending deposits, savings method and
 * latest transactions. One query feeds the whole screen, and its result decides between a loader,
 * a notice that the account is closed and the full view. Management actions live in a separate
 * modal, which receives the plan's details as route params.
 */
import { useLayoutEffect } from 'react';
import { BannerInline, Button, Card, ContentRow, ScrollBox } from '~/component-library';
import { Unavailable } from '~/components/goals/layout/Unavailable';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useSetFilteredAccountIdsAndNavigate } from '~/components/transactions/filters/useSetFilteredAccountIdsAndNavigate';
import { CardTransactions } from '~/components/transactions/row/CardTransactions';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { HysaOverviewScreenDocument } from './HYSAOverviewScreen.generated';
import { OverviewHeader } from './OverviewHeader';
import { getSavingStrategy } from './savingStrategies';

/**
 * The most transactions the query asks for; "View All" leads to the rest, filtered to this
 * account.
 */
const PAGE_SIZE = 10;

export function HYSAOverviewScreen({
  route,
  navigation,
}: ScreenProps<Route.HomeStack_HYSAOverview>) {
  const { accountNodeId } = route.params;
  const [{ data }] = useQuery({
    query: HysaOverviewScreenDocument,
    variables: { accountNodeId, pageSize: PAGE_SIZE },
    // Refreshes cached data, because transfers settle or are returned without any action by the
    // user.
    requestPolicy: 'cache-and-network',
    isEssential: true,
  });
  const showAll = useSetFilteredAccountIdsAndNavigate();
  // Gives no account if the node is missing or of another type, which later leads to the closed
  // notice.
  const account = narrowNodeType(data?.account, 'Account');
  // A layout effect sets the title before the screen is painted, so an outdated title doesn't
  // flash. Until the name is known the title is empty. Like the other hooks, it has to stay above
  // the early returns.
  useLayoutEffect(
    () => navigation.setOptions({ headerTitle: account?.name ?? '' }),
    [navigation, account?.name],
  );
  // Tests for data rather than for a running request, so cached content stays visible while the
  // network answer is on its way.
  if (!data) return <PageLoader />;

  const plan = account?.savingsPlan;
  // A missing account, a missing plan and a closed account all end here. An account that is still
  // closing does not: it keeps the full view, with a banner on top. Past this point both `plan`
  // and `account` are known to exist.
  if (!plan || account.closed) {
    return (
      <Unavailable
        title="This account is closed"
        description="Any money it held goes back to the account that funded it."
        onPress={() => navigation.goBack()}
      />
    );
  }
  // Falls back to an empty list without a viewer, which hides the transactions card entirely.
  const transactions = data.viewer?.transactions.edges ?? [];
  const method = getSavingStrategy(plan.saving_strategy)?.title;
  // The params are a snapshot from the moment of the press. After deposits are paused, the modal
  // learns the new state when it is opened again with a refreshed plan.
  const manage = () =>
    void openModal(Route.AppModal_HYSAMoreOptions, {
      accountNodeId,
      savingsPlanNodeId: plan.id,
      savingStrategy: plan.saving_strategy,
      isPaused: plan.paused,
    });

  // Optional parts appear only when they have something to say: the pending row needs a sum above
  // 0, so a sum of exactly 0 shows no row. A null balance is passed to the header as 0.
  return (
    <ScrollBox flex={1} safeBottom p={2} gap={2} backgroundColor="qz-color-surface-subtle">
      {plan.isClosing && (
        <BannerInline
          icon="info"
          variant="informational"
          title="Account closure in progress"
          body="We’ll send your money back as soon as the last transfer has settled."
        />
      )}
      <OverviewHeader
        accountNodeId={accountNodeId}
        availableBalance={account.available_balance ?? 0}
        interestRate={plan.interestRate}
        isClosing={plan.isClosing}
      />
      <Card>
        {plan.sumOfPendingDeposits > 0 && (
          <ContentRow
            border
            icon="schedule"
            label="Pending deposits"
            description={formatCurrency({ amount: plan.sumOfPendingDeposits })}
          />
        )}
        <ContentRow
          border
          icon="savings"
          label="Savings method"
          description={plan.paused ? `${method}, paused` : method}
        />
        <ContentRow
          icon="moreHoriz"
          label="Account Management"
          indicator="chevronRight"
          onPress={manage}
        />
      </Card>
      {transactions.length > 0 && (
        <Card title="Recent Transactions">
          <CardTransactions transactions={transactions.map(({ node }) => node)} />
          <Button
            m={2}
            variant="secondary"
            label="View All"
            onPress={() => showAll([accountNodeId])}
          />
        </Card>
      )}
    </ScrollBox>
  );
}
