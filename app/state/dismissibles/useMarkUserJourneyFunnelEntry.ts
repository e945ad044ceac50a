import { useEffect } from 'react';
import { useUserJourneyExperiment } from '~/experiments/useUserJourneyExperiment';
import type { UserJourneyStepName } from '~/models/journey/USER_JOURNEY_STEPS';
import { logger } from '~/utilities/logger/logger';
import { markDismissibleAsync } from './markDismissibleAsync';

/**
 * Completes a step of the user journey as soon as the screen opens. For the first screen of a
 * feature that the journey leads to.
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
