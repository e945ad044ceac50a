/*
 * Puts the debt paydown card on the dashboard, with the location and entry point that analytics
 * and navigation expect from there. It renders nothing if the experiment group does not include
 * the 'cta' placement.
 */
import { memo } from 'react';
import { Box } from '~/component-library';
import type { DashboardCardProps } from '~/components/dashboard/cardTypes';
import { useAbTest } from '~/experiments/useAbTest';
import { isDebtPaydownPlanEntrypointEnabled } from '~/models/debtPaydown/isDebtPaydownPlanEntrypointEnabled';
import { DebtPaydownPlanEntrypointCard } from './DebtPaydownPlanEntrypointCard';

export const DebtPaydownPlanCard = memo(function DebtPaydownPlanCard({
  viewer,
  props,
}: DashboardCardProps) {
  // The hook call is an argument of the check, so it still runs on every render.
  if (!isDebtPaydownPlanEntrypointEnabled(useAbTest('debtPaydownPlanCohort'), 'cta')) return null;
  // `collapsable={false}` stops Android from flattening the wrapper away, which would leave
  // `cardRef` without a native view.
  return (
    <Box ref={props?.cardRef} collapsable={false}>
      <DebtPaydownPlanEntrypointCard
        viewer={viewer}
        location="dashboard"
        entryPoint="Home Dashboard CTA"
        isVisible={props?.isCardVisible ?? false}
        mh={2}
        mb={3}
      />
    </Box>
  );
});
