import { DateTime } from 'luxon';
import { useEffect, useState } from 'react';
import { markStale } from '~/graphql/markStale';
import { useFormQuery } from '~/graphql/useFormQuery';
import { ErrorBoundary } from '~/navigation/frames/errors/ErrorBoundary';
import { HeaderExitContext } from '~/navigation/frames/errors/HeaderExitContext';
import type { BudgetModalParams } from '~/navigation/helpers/budget/budgetParams';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import { IsBudgetSetupDocument } from '~/navigation/links/actions/IsBudgetSetupQuery.generated';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { ModalLoader } from '../ModalLoader';
import { BudgetWorkflowNavigator } from './BudgetWorkflowNavigator';
import { ManageBudgetNavigator } from './ManageBudgetNavigator';

function Budget({
  isBudgetSetUp: told,
  popAddBudgetOnLoad,
  skipEntry,
  ...workflow
}: BudgetModalParams) {
  // Asks the service whether a plan exists, because the user's household partner may have created
  // one. Uses only the first response, because later ones include the plan that this setup saves.
  const [isSetUp, setIsSetUp] = useState<boolean | null>(told || null);
  const [{ data }] = useFormQuery({
    query: IsBudgetSetupDocument,
    variables: { currentMonth: DateTime.now().toISODate() },
    pause: isSetUp !== null,
  });
  if (isSetUp === null && data) setIsSetUp(isBudgetSetUp(data.viewer?.budgetPlan));

  // Makes the pages below this modal reload their budget data. They do not show the plan yet if the
  // household partner has just created it.
  const isPlanNewToApp = isSetUp === true && !told;
  useEffect(() => {
    if (isPlanNewToApp) markStale('budget', 'spendLimit');
  }, [isPlanNewToApp]);

  if (isSetUp === null) return <ModalLoader />;
  if (isSetUp) return <ManageBudgetNavigator popAddBudgetOnLoad={popAddBudgetOnLoad} />;
  return (
    <BudgetWorkflowNavigator
      {...workflow}
      initialRouteName={
        skipEntry ? Route.Budget_Workflow_Identify_Income : Route.Budget_WorkFlow_Entry
      }
    />
  );
}

const hasNoHeader = (): boolean => false;

/** Shows the budget plan, or the setup if there is no plan yet. */
export const BudgetNavigator = ({ route }: ScreenProps<Route.AppModal_Budget>) => (
  <HeaderExitContext value={hasNoHeader}>
    <ErrorBoundary>
      <Budget {...route.params} />
    </ErrorBoundary>
  </HeaderExitContext>
);
