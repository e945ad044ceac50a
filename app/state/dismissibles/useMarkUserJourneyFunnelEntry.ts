import { useEffect } from 'react';
import { useUserJourneyExperiment } from '~/experiments/useUserJourneyExperiment';
import type { UserJourneyStepName } from '~/models/journey/USER_JOURNEY_STEPS';
import { logger } from '~/utilities/logger/logger';
import { markDismissibleAsync } from './markDismissibleAsync';

/**
 * Marks a step of the user journey as completed. Call this in the first screen of the feature that
 * the step is about.
 */
export function useMarkUserJourneyFunnelEntry(stepName: UserJourneyStepName): void {
  const { inAnyTestCohort } = useUserJourneyExperiment();
  useEffect(() => {
    if (!inAnyTestCohort) return;
    markDismissibleAsync({ stepName, outcome: 'completed' }).catch((error: unknown) =>
      logger.error('Failed to mark journey dismissible', { error, stepName }),
    );
  }, [stepName, inAnyTestCohort]);
}
