/*
 * Skips a level by marking its open steps as dismissed and then reading the journey again. An
 * effect watches for level changes and reports a completed level, unless the change was caused by
 * a skip, which has already been reported. `skippedLevel` connects the two: the skip sets it
 * before its requests start, and the effect compares the level that was left with it.
 */
import { useEffect, useRef, useState } from 'react';
import { Toast } from '~/component-library';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { markDismissibleAsync } from '~/state/dismissibles/markDismissibleAsync';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { trackLevelProgressed } from './journeyAnalytics';
import { UserJourneyRevealDocument } from './JourneyCard.generated';
import { isOpenStep, type JourneyStep, STEP_KINDS } from './journeySteps';

async function markSkipped(stepNames: string[]): Promise<void> {
  // Waits for all requests to settle, so none is still running when a failure is reported.
  // `Promise.all` would reject at the first one.
  const marks = await Promise.allSettled(
    stepNames.map((stepName) => markDismissibleAsync({ stepName, outcome: 'skipped' })),
  );
  const failed = marks.find((mark) => mark.status === 'rejected');
  // One failure fails the whole skip, and the reload below does not run. The marks that succeeded
  // are not undone.
  if (failed) throw failed.reason;
  // Reloads the journey. The steps were skipped by parallel requests, so each response may lack the
  // changes of the others.
  const { error } = await executeGraphQLQuery(
    UserJourneyRevealDocument,
    {},
    { requestPolicy: 'network-only' },
  );
  // Only logged, because at this point all the steps have been marked.
  if (error) logger.warn('The journey could not be read after a skip', { error });
}

/**
 * `handleSkip` skips all open steps of the level. The hook also sends an analytics event when the
 * user skips or completes a level.
 */
export function useJourneyCardHandleSkip(
  level: string,
  nextLevel: string | undefined,
  steps: readonly JourneyStep[],
) {
  const [isBusy, run] = useBusy();
  const [skippedLevel, setSkippedLevel] = useState<string | null>(null);
  const open = steps.filter(isOpenStep);

  // Holds the level and steps of the last effect run. When the level changes, the event needs the
  // steps of the old level, which the props no longer contain.
  const before = useRef({ level, steps });
  useEffect(() => {
    const { level: from, steps: stepsThen } = before.current;
    if (from !== level && from !== skippedLevel) {
      trackLevelProgressed(from, level, stepsThen, 'completed');
    }
    // Runs after the comparison, so each change of level is seen once.
    before.current = { level, steps };
  }, [level, steps, skippedLevel]);

  const handleSkip = () =>
    run(async () => {
      // `flatMap` with an empty array drops steps that this version does not know. If that leaves
      // nothing, the skip ends without an event or a request.
      const stepNames = open.flatMap(({ step }) => STEP_KINDS[step]?.dismissible ?? []);
      if (stepNames.length === 0) return;
      trackLevelProgressed(level, nextLevel, steps, 'skipped');
      // Set before the requests, because the new level can arrive while they run, and the effect
      // would then report the old one as completed.
      setSkippedLevel(level);
      try {
        await markSkipped(stepNames);
      } catch (error) {
        Toast.show({ variant: 'warning', description: 'Failed to skip, please try again later.' });
        logger.warn('Failed to skip journey card', { error });
        // Lets the level count as completed again if the user finishes it after the failed skip.
        setSkippedLevel(null);
      }
    });

  return {
    isSkipping: isBusy && skippedLevel === level,
    canSkip: level !== 'complete_journey' && open.length > 0,
    handleSkip,
  };
}
