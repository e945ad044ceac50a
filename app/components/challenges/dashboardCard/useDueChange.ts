import { useEffect, useEffectEvent } from 'react';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { isRefusal } from '~/graphql/isRefusal';
import type { ValidatedChallenge } from '~/models/challenges/Challenge';
import { CurrentChallengeDocument } from '~/models/challenges/CurrentChallenge.generated';
import { getDueChange } from '~/models/challenges/dueChange';
import { advanceChallenge } from '~/mutations/challenges/advanceChallenge';
import { useIsScrambled } from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { logger } from '~/utilities/logger/logger';

/**
 * Runs whenever a challenge's card appears. Saves the result of a finished challenge, or today's
 * login in a challenge that counts logins.
 */
export function useDueChange(challenge: ValidatedChallenge, isShown: boolean): void {
  const change = getDueChange(challenge);
  const due = change && (change.status ?? 'count');
  // Sends nothing in demo mode, because a change would open an alert that asks the user to leave
  // this mode.
  const mayChange = !useIsScrambled();
  const send = useEffectEvent(() => {
    if (!change) return;
    advanceChallenge(challenge.id, change).catch((error: unknown) => {
      logger.warn('A challenge was not brought up to date', { error });
      // Reloads the challenge, because the refused change was based on old data. For example, the
      // spending of the last day may have been missing.
      if (isRefusal(error))
        void executeGraphQLQuery(CurrentChallengeDocument, {}, { requestPolicy: 'network-only' });
    });
  });
  useEffect(() => {
    if (isShown && due && mayChange) send();
  }, [isShown, due, mayChange]);
}
