/*
 * Lays out the budget plan from top to bottom: income, planned spending, then what is left for
 * savings and debt. useManageBudgetUI supplies the texts and edit handlers, and the rows only
 * display and call them. A savings target of null shows the projected savings instead, while a
 * target of 0 still counts as a target. The screen can also start the add-budget flow by itself
 * once its data is there.
 */
import { useEffect, useRef } from 'react';
import { Box, Row, ScrollBoxIfNeeded, SkeletonScreen, Text } from '~/component-library';
import { useManageBudgetUI } from '~/components/budget/manage/useManageBudgetUI';
import { useAbTest } from '~/experiments/useAbTest';
import { Route } from '~/navigation/helpers/Route';
import { BillsUtilities, Earnings, ProjectedSavings, SavingsTarget } from './budgetLines';
import { SpendingRow } from './SpendingRow';
import { TotalSpendCard } from './TotalSpendCard';

const useSpendMonitorActivation = () => ({
  isInSpendMonitorActivation: useAbTest('spendMonitorActivation'),
});

const Section = ({ label, total }: { label: string; total: string }) => (
  <Row mt={2} ph={1} gap={2} alignItems="center" justifyContent="space-between">
    <Text.Tracked accessibilityRole="header" flex={1}>
      {label}
    </Text.Tracked>
    <Text.CaptionRegular color="qz-color-text-subtle">{total}</Text.CaptionRegular>
  </Row>
);

/** Shows the whole budget plan. Each row opens its editor. */
export function ManageBudgetRevampWithSavingsTargetScreen({
  popAddBudgetOnLoad,
}: {
  popAddBudgetOnLoad?: boolean | undefined;
}) {
  const { fetching, uiData } = useManageBudgetUI(Route.AppModal_Budget);
  const { isInSpendMonitorActivation } = useSpendMonitorActivation();
  const spendingData = uiData?.spendingData;

  // Remembers across renders that the add-budget flow was started. A ref is enough because nothing
  // on screen depends on it.
  const hasPopped = useRef(false);
  useEffect(() => {
    if (!popAddBudgetOnLoad || hasPopped.current || !spendingData) return;
    // Set before the handler is called, so that a later run of the effect, caused by a new
    // spendingData object, does not start the flow again.
    hasPopped.current = true;
    spendingData.handleAddCategoryBudget();
  }, [popAddBudgetOnLoad, spendingData]);

  // This return has to stay below the hooks, because React needs them to run in the same order on
  // each render.
  if (fetching || !uiData) return <SkeletonScreen.ManageBudget />;

  return (
    <ScrollBoxIfNeeded flex={1} flexGrow={1} backgroundColor="qz-color-surface-subtle">
      <Box p={2} pb={6} gap={1.5}>
        {isInSpendMonitorActivation && <TotalSpendCard {...uiData.totalSpendCardProps} />}
        <Earnings earningsData={uiData.earningsData} />
        <Section label="Budget Breakdown" total={uiData.totalBudgetText} />
        <BillsUtilities billsData={uiData.billsData} />
        <SpendingRow spendingData={uiData.spendingData} />
        <Section label="Left for savings and debt" total={uiData.totalSavingsText} />
        {uiData.savingsTarget === null ? (
          <ProjectedSavings projectedSavings={uiData.projectedSavings} />
        ) : (
          <SavingsTarget data={uiData.savingsTargetData} />
        )}
      </Box>
    </ScrollBoxIfNeeded>
  );
}
