import { useEffect, useEffectEvent } from 'react';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { isRefusal } from '~/graphql/isRefusal';
import type { ValidatedChallenge } from '~/models/challenges/Challenge';
import { CurrentChallengeDocument } from '~/models/challenges/CurrentChallenge.generated';
import { getDueChange } from '~/models/challenges/dueChange';
import { advanceChallenge } from '~/mutations/challenges/advanceChallenge';
import { useIsScrambled } from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { logger } from '~/utilities/logger/logger';

/** Counts the visit or ends the challenge, once per showing: what fails goes again at the next. */
export function useDueChange(challenge: ValidatedChallenge, isShown: boolean): void {
  const change = getDueChange(challenge);
  const due = change && (change.status ?? 'count');
  // Demo mode sends nothing, and would ask the user to leave it for a change that isn't theirs.
  const mayChange = !useIsScrambled();
  const send = useEffectEvent(() => {
    if (!change) return;
    advanceChallenge(challenge.id, change).catch((error: unknown) => {
      logger.warn('A challenge was not brought up to date', { error });
      // A phone that slept over the last day judges by figures that no longer hold.
      if (isRefusal(error))
        void executeGraphQLQuery(CurrentChallengeDocument, {}, { requestPolicy: 'network-only' });
    });
  });
  useEffect(() => {
    if (isShown && due && mayChange) send();
  }, [isShown, due, mayChange]);
}
