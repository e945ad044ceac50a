import { useState } from 'react';
import { handleMutationError } from '~/graphql/handleMutationError';
import type { ValidationResult } from '~/models/challenges/Challenge';
import { perSession } from '~/utilities/session/perSession';
import { joinChallenge, type Join } from './joinChallenge';

// Several buttons can be in sight at once, and the user gets one challenge only.
const inSession = perSession(() => ({ isAnyJoining: false }));

/** Joins and reports a failure. Answers the challenge, or null where none was made. */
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
