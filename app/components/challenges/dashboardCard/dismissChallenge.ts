import { showHomeToast } from '~/components/toast/showHomeToast';
import { updateChallenge } from '~/mutations/challenges/updateChallenge';

/** Answers whether the card stays away. */
export async function dismissChallenge(challengeId: string): Promise<boolean> {
  try {
    await updateChallenge({ challengeId, dismissed: true });
    return true;
  } catch {
    showHomeToast({
      variant: 'warning',
      description: 'We couldn’t dismiss your challenge. Please try again.',
    });
    return false;
  }
}
