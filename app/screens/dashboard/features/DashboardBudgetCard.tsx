/*
 * Shows the viewer's budget for the current month on the dashboard. It unwraps the fragment and
 * passes it to the shared month container, with the local date taken anew on each render.
 */
import { DateTime } from 'luxon';
import { Box } from '~/component-library';
import { ActivatedBudgetCardMonthContainer } from '~/components/budget/monthlyCard/ActivatedBudgetCardMonthContainer';
import type { DashboardCardProps } from '~/components/dashboard/cardTypes';
import { getFragment } from '~/graphql/getFragment';
import { BudgetCard_ViewerFragmentDoc } from './DashboardBudgetCard.generated';

export const DashboardBudgetCard = ({ viewer }: DashboardCardProps) => (
  <Box mh={2}>
    <ActivatedBudgetCardMonthContainer
      viewer={getFragment(BudgetCard_ViewerFragmentDoc, viewer)}
      date={DateTime.local()}
      entryPoint="Dashboard"
    />
  </Box>
);
