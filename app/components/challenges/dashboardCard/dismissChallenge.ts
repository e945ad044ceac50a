import { Toast } from '~/component-library';
import { updateChallenge } from '~/mutations/challenges/updateChallenge';

/** Returns whether the challenge was dismissed. Otherwise, its card must reappear. */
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
