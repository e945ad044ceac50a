import type { ReactNode } from 'react';
import { Box, ScreenLoader } from '~/component-library';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useFormQuery } from '~/graphql/useFormQuery';
import type { BudgetFigures } from '~/models/budget/getClientLibBudgetPlanFromBudgetPlan';
import { useFirst } from '~/utilities/react/useFirst';
import { EditedBudgetDocument } from './EditedBudget.generated';

interface Props {
  planId: string;
  /**
   * `plan` is undefined if the plan has been deleted. The editor then shows the plan that the
   * previous screen passed to it, and saving fails with an error.
   */
  children: (plan: BudgetFigures | undefined) => ReactNode;
}

/**
 * The height of an editor. The loader has the same height, so that the sheet does not jump when the
 * editor appears.
 */
const LOADING_HEIGHT = 480;

/** Loads the current plan for an editor. The editor ignores later changes while it is open. */
export function EditedBudget({ planId, children }: Props) {
  const [{ data }] = useFormQuery({ query: EditedBudgetDocument, variables: { id: planId } });
  const read = useFirst(data);
  if (!read) {
    return (
      <Box height={LOADING_HEIGHT}>
        <ScreenLoader loading />
      </Box>
    );
  }
  return children(narrowNodeType(read.plan, 'BudgetPlan') ?? undefined);
}
