import type { ReactNode } from 'react';
import { WorkflowProgressBar } from '~/components/goals/layout/WorkflowProgressBar';
import { KYC_VAPOR_STEP_COUNT } from './KYC_VAPOR_STEP_COUNT';

const ALL_STEPS = 9;

/**
 * Returns a progress bar, or the title if there is no step. Steps start at -1, because the user may
 * choose a goal template before step 0.
 */
export function getSavingsCreationHeaderTitle(
  title: string,
  step?: number | null,
  { includeKYCVaporSteps = false } = {},
): ReactNode {
  if (step == null) return title;
  const total = includeKYCVaporSteps ? ALL_STEPS : ALL_STEPS - KYC_VAPOR_STEP_COUNT;
  return <WorkflowProgressBar progress={((step + 2) / (total + 2)) * 100} />;
}
