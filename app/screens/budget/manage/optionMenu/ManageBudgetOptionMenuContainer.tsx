/*
 * Loads the budget plan and lists the menu's actions once it is there. The container owns the
 * query and the error log, and the inner component turns the actions into rows.
 */
import { useEffect } from 'react';
import { Box, ContentRow } from '~/component-library';
import { useManageBudgetQuery } from '~/components/budget/manage/useManageBudgetQuery';
import {
  type EditableBudgetPlan,
  readEditableBudgetPlan,
} from '~/models/budget/EditableBudgetPlan';
import { logger } from '~/utilities/logger/logger';
import { useManageBudgetOptionMenuUI } from './useManageBudgetOptionMenuUI';

/** The height in px that the menu reserves while its rows load, so that the sheet does not jump. */
const MENU_HEIGHT = 170;

/**
 * A component of its own, because its hook needs a plan and hooks cannot be called conditionally.
 * Labels serve as keys, so they must differ.
 */
const ManageBudgetOptionMenu = ({ budgetPlan }: { budgetPlan: EditableBudgetPlan }) =>
  useManageBudgetOptionMenuUI({ budgetPlan }).map(({ label, border, handleAction }) => (
    <ContentRow
      key={label}
      label={label}
      border={border}
      indicator="chevronRight"
      onPress={() => void handleAction()}
    />
  ));

export function ManageBudgetOptionMenuContainer() {
  const { data, fetching } = useManageBudgetQuery();
  const budgetPlan = readEditableBudgetPlan(data?.viewer?.budgetPlan);
  // Requires a loaded viewer, so a query that returned no data is not reported as a missing plan.
  const isMissing = !fetching && Boolean(data?.viewer) && !budgetPlan;

  useEffect(() => {
    if (isMissing) logger.error('ManageBudgetOptionMenuContainer: No budget plan found');
  }, [isMissing]);

  return (
    <Box minHeight={MENU_HEIGHT}>
      {budgetPlan && <ManageBudgetOptionMenu budgetPlan={budgetPlan} />}
    </Box>
  );
}
