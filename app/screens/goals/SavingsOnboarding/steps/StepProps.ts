/*
 * Combines the step controls and the setup parameters that a step receives.
 */
import type { StepControls } from '~/components/goals/layout/StepHeader';
import type { StepParams } from '../setupState';

export type StepProps = StepControls & StepParams;
