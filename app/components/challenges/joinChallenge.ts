/*
 * Sends the mutation that joins a challenge and passes the created challenge through validation.
 * Errors thrown on the way are left to the caller.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { withRequestKey } from '~/graphql/withRequestKey';
import type {
  ChallengeEntryPoint,
  JoinableType,
  ValidationResult,
} from '~/models/challenges/Challenge';
import { validateChallenge } from '~/models/challenges/validateChallenge';
import { createChallenge } from '~/mutations/challenges/createChallenge';

export interface Join {
  type: JoinableType;
  entryPoint: ChallengeEntryPoint;
  data?: { spend_limit: number; transaction_category_id?: string };
}

/**
 * The entry point is split off because only the analytics event uses it; the other fields form the
 * mutation input.
 */
export async function joinChallenge({
  entryPoint,
  ...input
}: Join): Promise<ValidationResult | null> {
  const { data } = await withRequestKey('createChallenge', input, createChallenge);
  const challenge = data?.createChallenge?.challenge;
  // A response without a challenge ends here with null, so no join is tracked for it.
  if (!challenge) {
    Toast.show({ variant: 'warning', description: 'Already joined a challenge' });
    return null;
  }
  trackEvent('Challenge Joined', { challengeType: input.type, placement: entryPoint });
  return validateChallenge(challenge);
}
