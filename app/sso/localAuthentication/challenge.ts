import { trackEvent } from '~/analytics/trackEvent';
import { localAuthentication } from '~/platform/localAuthentication/localAuthentication';
import type { AuthenticationResult } from '~/platform/localAuthentication/types';
import { perSession } from '~/utilities/session/perSession';

export interface ChallengeOptions {
  promptMessage?: string | undefined;
  /** The name of the caller, for analytics. */
  location: string;
}

async function prompt(promptMessage: string): Promise<AuthenticationResult> {
  try {
    return await localAuthentication.authenticate({
      promptMessage,
      allowDeviceCredential: true,
      requireConfirmation: false,
    });
  } catch (error) {
    const message = error instanceof Error ? error.message : '';
    return { success: false, error: message || 'Unknown Error' };
  }
}

async function run({
  promptMessage = 'Unlock Velmor Money',
  location,
}: ChallengeOptions): Promise<boolean> {
  const result = await prompt(promptMessage);
  if (!result.success) {
    const { warning, error: details } = result;
    trackEvent('Local Authentication Failure', { warning, details, location });
  }
  return result.success;
}

interface Prompt {
  location: string;
  answer: Promise<boolean>;
}

const inSession = perSession((): { open: Prompt | null } => ({ open: null }));

/**
 * Asks the user to unlock the app, and returns whether they did. The device shows only one prompt
 * at a time, so callers during an open prompt get its result.
 */
export function challenge(options: ChallengeOptions): Promise<boolean> {
  const { open } = inSession();
  if (open) {
    trackEvent('Local Authentication Called Multiple Times', {
      previousLocation: open.location,
      newLocation: options.location,
    });
    return open.answer;
  }
  const answer = run(options).finally(() => {
    inSession().open = null;
  });
  inSession().open = { location: options.location, answer };
  return answer;
}
