/*
 * Renders the debt page: a chart with the total, and below it one card for each group of debts.
 * `NetWorthDebt` loads the debts and the credit report, and `findLoansToReview` sorts out the
 * report's accounts: new ones are announced below the chart, skipped ones become extra rows in the
 * cards. `Content` divides debts and skipped accounts among the cards with `getDebtGroup`. The
 * equity setting is a query variable and also changes the page total and the card for asset-backed
 * loans.
 */
import { type ComponentProps, type ReactNode, useMemo, useState } from 'react';
import { Box, Card, CardTitle, Row, SkeletonScreen, Text } from '~/component-library';
import { DebtPaydownPlanEntrypointCard } from '~/components/debtPaydown/dashboardCard/DebtPaydownPlanEntrypointCard';
import { ImpressionAwareView } from '~/components/impression/ImpressionAwareView';
import { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { WaitingBankBanner } from '~/components/linking/WaitingBankBanner';
import { VELMOR_DEBT_COLOR } from '~/components/netWorth/look';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { getDebtPaydownPlanVariables } from '~/models/debtPaydown/getDebtPaydownPlanVariables';
import {
  findLoansToReview,
  getManualDebtTypeForCreditAccount,
} from '~/models/netWorth/creditReportLoans';
import { getDebtGroup } from '~/models/netWorth/debtRules';
import { getSixMonthsAgo } from '~/models/netWorth/getSixMonthsAgo';
import { byInstitutionAndName, getSortAccountFunc } from '~/models/netWorth/rowOrder';
import { getDebtsTotal } from '~/models/netWorth/totals';
import { useCreditReport } from '~/state/credit/useCreditReport';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { AddFooter } from '../page/AddFooter';
import { AssetsDebtChartWrapper } from '../page/AssetsDebtChartWrapper';
import { showExplanation } from '../page/explanations';
import { NetWorthFAQ } from '../page/NetWorthFAQ';
import { NetWorthPageWrapper } from '../page/NetWorthPageWrapper';
import { InfoButton } from '../page/ToggleFooter';
import { useScreenLoader } from '../page/useScreenLoader';
import { useTrackTabPress } from '../page/useTrackTabPress';
import { NoDebtIcon } from '../pictures';
import { CreditReportAccountRow, NewCreditReportAccountPrompt } from './creditReportRows';
import { DebtRow } from './DebtRow';
import { type DebtRow_DebtFragment, DebtRow_DebtFragmentDoc } from './DebtRow.generated';
import { DebtsContext } from './DebtsContext';
import { GrowDebtsDocument } from './NetWorthDebt.generated';

type Debt = DebtRow_DebtFragment;

/**
 * The two lists form one sequence of rows, debts first. Only `debts` count toward the card's
 * total, since the report accounts still lack their details.
 */
interface GroupProps {
  label: string;
  debts: readonly Debt[];
  creditReportAccounts: readonly CreditAccount[];
  hideGroupTotal?: boolean;
  appendNode?: ReactNode;
}

/**
 * The total is computed with `false` where the page passes `useEquity`, so a card's total does not
 * follow the equity setting. `toSorted` returns a new array, which leaves the readonly prop as it
 * is.
 */
function DebtGroup({
  label,
  debts,
  creditReportAccounts,
  hideGroupTotal = false,
  appendNode,
}: GroupProps) {
  // Index of the last row across both lists. With 3 debts and 2 report accounts it is 4: no debt
  // row is marked as last, and the second account is, because 3 + 1 = 4. Without rows it is -1,
  // and the card is dropped.
  const last = debts.length + creditReportAccounts.length - 1;
  if (last < 0) return null;
  return (
    <Card
      mb={3}
      title={
        <CardTitle
          title={label}
          rightContent={hideGroupTotal ? 'none' : 'description'}
          description={formatWholeAmount(getDebtsTotal(debts, false))}
        />
      }
    >
      {debts.toSorted(getSortAccountFunc(false)).map((debt, index) => (
        <DebtRow key={debt.id} debt={debt} isLast={index === last} />
      ))}
      {creditReportAccounts.map((account, index) => (
        <CreditReportAccountRow
          key={account.identifyingHash}
          account={account}
          isLast={debts.length + index === last}
        />
      ))}
      {appendNode}
    </Card>
  );
}

/**
 * When equity is in use, these loans do not count in the charts. The card still lists them, but it
 * hides the group total and appends a note that explains the difference.
 */
function AssetBackedLoans(group: Pick<GroupProps, 'debts' | 'creditReportAccounts'>) {
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  if (group.debts.length === 0) return null;
  return (
    <DebtGroup
      {...group}
      label="Asset-Backed Loans"
      hideGroupTotal={useEquity}
      appendNode={
        useEquity && (
          <Row
            p={2}
            alignItems="center"
            justifyContent="center"
            backgroundColor="qz-color-fill-accent"
          >
            <Box flexShrink={1}>
              <Text.CaptionRegular color="qz-color-text-subtle">
                Asset-backed loans not included in charts
              </Text.CaptionRegular>
            </Box>
            <InfoButton onPress={() => showExplanation('asset_backed_loans')} />
          </Row>
        )
      }
    />
  );
}

/**
 * `accessible` makes the box a single element for screen readers, which read out its label instead
 * of exploring the drawing.
 */
const NoDebt = () => (
  <Box mv={4} alignItems="center" accessible accessibilityRole="image" accessibilityLabel="No debt">
    <NoDebtIcon width={100} height={100} />
  </Box>
);

function Content({
  viewer,
  debts,
  skippedCreditReportAccounts,
}: {
  viewer: ComponentProps<typeof DebtPaydownPlanEntrypointCard>['viewer'];
  debts: readonly Debt[];
  skippedCreditReportAccounts: readonly CreditAccount[];
}) {
  // Becomes true when the plan card enters the viewport and is never set back, so scrolling away
  // and returning changes nothing.
  const [isPlanVisible, setIsPlanVisible] = useState(false);
  if (debts.length === 0) return <NoDebt />;
  // Picks the rows of one card. A report account is not a debt yet, so it is classified as a
  // manual debt of the matching type. That puts it in the card where such a manual debt would
  // appear.
  const group = (name: ReturnType<typeof getDebtGroup>) => ({
    debts: debts.filter((debt) => getDebtGroup(debt) === name),
    creditReportAccounts: skippedCreditReportAccounts.filter(
      (account) =>
        getDebtGroup({ type: getManualDebtTypeForCreditAccount(account), source: 'manual' }) ===
        name,
    ),
  });
  // The context carries the debts of all groups, not just one card's, so that a link offer in one
  // card can also consider debts shown in another.
  return (
    <DebtsContext value={debts}>
      <DebtGroup label="Credit Cards" {...group('credit')} />
      <ImpressionAwareView fillParent={false} onEnterViewport={() => setIsPlanVisible(true)}>
        <DebtPaydownPlanEntrypointCard
          viewer={viewer}
          location="netWorthDebt"
          entryPoint="Net Worth CTA"
          isVisible={isPlanVisible}
          mb={3}
        />
      </ImpressionAwareView>
      <DebtGroup label="Long-Term Debt" {...group('longTerm')} />
      <AssetBackedLoans {...group('assetBacked')} />
      <DebtGroup label="Other Debt" {...group('other')} />
      <NetWorthFAQ />
    </DebtsContext>
  );
}

const BelowChartContent = ({
  newCreditReportDebts: loans,
}: {
  newCreditReportDebts: readonly CreditAccount[];
}) => (loans.length > 0 ? <NewCreditReportAccountPrompt accounts={loans} /> : null);

export function NetWorthDebt() {
  useTrackTabPress('Dizo Debt Tab Tapped');
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  const { report } = useCreditReport({ enrollmentOptional: true });
  const [{ data, fetching, stale }] = useQuery({
    query: GrowDebtsDocument,
    variables: {
      sixMonthsAgo: getSixMonthsAgo(),
      useEquity,
      ...getDebtPaydownPlanVariables(),
    },
    isEssential: true,
  });
  const viewer = data?.viewer;
  const { isAnyMasterAccountWaiting } = useMasterAccountStatus(viewer);
  // Memoized on `viewer`, so the array keeps its identity when the component renders for other
  // reasons, and readers of `DebtsContext` do not render again because of it. The order set here
  // is the starting point for the sort within each card.
  const debts = useMemo(
    () =>
      getFragment(DebtRow_DebtFragmentDoc, viewer?.netWorth.debts ?? []).toSorted(
        byInstitutionAndName,
      ),
    [viewer],
  );
  // Outdated data counts as loading too, for example a result that is marked `stale` while a newer
  // one is on its way. The hook is called before the return because hooks must run on every
  // render.
  const isLoading = useScreenLoader(fetching || stale || !data);
  if (isLoading || !viewer) return <SkeletonScreen.NetWorthDebt />;

  // Either source can be absent, for instance when the user has no credit report; an empty list
  // takes its place.
  const { newCreditReportDebts, skippedCreditReportAccounts } = findLoansToReview(
    report?.accounts ?? [],
    viewer.experianSubscription?.accountAssociations ?? [],
  );
  const showChart = debts.length + skippedCreditReportAccounts.length > 0;
  // True only while a master account is waiting and no debt has arrived. The graph area then shows
  // the text about what is to come, and the content stays empty, so that the picture for no debt
  // does not appear too early.
  const isAwaited = isAnyMasterAccountWaiting && debts.length === 0;
  return (
    <NetWorthPageWrapper
      graphShown={showChart || isAwaited}
      graph={
        <AssetsDebtChartWrapper
          history={viewer.netWorth}
          totalAmount={getDebtsTotal(debts, useEquity)}
          color={VELMOR_DEBT_COLOR}
          subText="Total Debt"
          goalDirection="down"
          showChart={showChart}
          awaited={isAwaited && 'See what you owe over time.'}
          belowChartContent={<BelowChartContent newCreditReportDebts={newCreditReportDebts} />}
        />
      }
      content={
        <>
          {!isAwaited && (
            <>
              <WaitingBankBanner viewer={viewer} mb={3} />
              <Content {...{ viewer, debts, skippedCreditReportAccounts }} />
            </>
          )}
        </>
      }
      footer={<AddFooter type="debt" />}
    />
  );
}
