import type { ReactNode } from 'react';
import { Box, ScreenLoader } from '~/component-library';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useFormQuery } from '~/graphql/useFormQuery';
import type { BudgetFigures } from '~/models/budget/getClientLibBudgetPlanFromBudgetPlan';
import { useFirst } from '~/utilities/react/useFirst';
import { EditedBudgetDocument } from './EditedBudget.generated';

interface Props {
  planId: string;
  /** Gets nothing of a plan that is gone by now: Save then says that it can't be changed. */
  children: (plan: BudgetFigures | undefined) => ReactNode;
}

/** That of the editors, so that the sheet doesn't jump when they arrive. */
const LOADING_HEIGHT = 480;

/** The plan as it was when its editor opened. */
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
