import { DateTime } from 'luxon';
import { trackEvent } from '~/analytics/trackEvent';
import type { ChallengeChange } from '~/models/challenges/dueChange';
import { perSession } from '~/utilities/session/perSession';
import { updateChallenge } from './updateChallenge';

const getUnderWay = perSession(() => new Map<string, Promise<void>>());

async function send(challengeId: string, change: ChallengeChange): Promise<void> {
  const ending = change.status && { completedDate: DateTime.local().toISODate() };
  await updateChallenge({ challengeId, ...change, ...ending });
  if (change.status) trackEvent('Challenge Completed', { finished: change.status === 'completed' });
}

/**
 * Saves a challenge's new status or progress. If the challenge's card and sheet save the same
 * change at once, only one request is sent.
 */
export function advanceChallenge(challengeId: string, change: ChallengeChange): Promise<void> {
  const underWay = getUnderWay();
  const key = JSON.stringify([challengeId, change]);
  const request =
    underWay.get(key) ?? send(challengeId, change).finally(() => underWay.delete(key));
  underWay.set(key, request);
  return request;
}
