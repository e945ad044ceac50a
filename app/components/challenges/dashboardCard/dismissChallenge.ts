import { Toast } from '~/component-library';
import { updateChallenge } from '~/mutations/challenges/updateChallenge';

/**
 * Dismisses a challenge. If that fails, shows an error and returns false, so that the caller can
 * show the card again.
 */
export async function dismissChallenge(challengeId: string): Promise<boolean> {
  try {
    await updateChallenge({ challengeId, dismissed: true });
    return true;
  } catch {
    Toast.show({
      variant: 'warning',
      description: 'We couldn’t dismiss your challenge. Please try again.',
    });
    return false;
  }
}
