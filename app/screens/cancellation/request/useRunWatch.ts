import { useEffect, useRef, useState, type ReactNode } from 'react';
import { useIsMounted } from '~/utilities/react/useIsMounted';
import { FIRST_STATUS, pollMFA, type PollMFAArgs, type RunNavigation } from './pollMFA';
import type { ServiceAutomationDataFragment } from './Request.generated';

/**
 * Returns the state of the automated login to the provider, and a function that starts watching it.
 * Stops watching when the screen closes.
 */
export function useRunWatch(
  leads: RunNavigation,
  service: ServiceAutomationDataFragment | null | undefined,
) {
  const [isVerifying, setVerifyingCredentials] = useState(false);
  const [statusText, setStatusText] = useState(FIRST_STATUS);
  const [error, setError] = useState<ReactNode>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const chains = useRef(0);
  const isMounted = useIsMounted();
  const isClosed = () => !isMounted();
  useEffect(() => () => clearTimeout(timer.current), []);

  function watch(subscription: PollMFAArgs['subscription'], forConfirmationPrompt = false): void {
    const chain = (chains.current += 1);
    clearTimeout(timer.current);
    // Replaces the form with a progress text, unless the form tells the user how to confirm the
    // login.
    setVerifyingCredentials(!forConfirmationPrompt);
    void pollMFA({
      ...leads,
      subscription,
      forConfirmationPrompt,
      resetPasswordUrl: service?.reset_password_url,
      reliableForNMI: service?.automation_data?.reliable_for_nmi === true,
      setStatusText,
      setVerifyingCredentials,
      setError,
      setComponentTimeout: (next) => (timer.current = next),
      isClosed: () => isClosed() || chain !== chains.current,
    });
  }

  return { isVerifying, statusText, error, setError, isClosed, watch };
}
