import { useState } from 'react';
import { handleMutationError } from '~/graphql/handleMutationError';
import type { ValidationResult } from '~/models/challenges/Challenge';
import { perSession } from '~/utilities/session/perSession';
import { joinChallenge, type Join } from './joinChallenge';

// Whether a request to join a challenge is running. All join buttons share this value, so that the
// user cannot join two challenges at the same time.
const inSession = perSession(() => ({ isAnyJoining: false }));

/** Lets the user join a challenge. If this fails, `join` shows the error and returns null. */
export function useJoinChallenge() {
  const [isJoining, setIsJoining] = useState(false);

  async function join(request: Join): Promise<ValidationResult | null> {
    if (inSession().isAnyJoining) return null;
    inSession().isAnyJoining = true;
    setIsJoining(true);
    try {
      return await joinChallenge(request);
    } catch (error) {
      handleMutationError(error);
      return null;
    } finally {
      inSession().isAnyJoining = false;
      setIsJoining(false);
    }
  }
  return { isJoining, join };
}
