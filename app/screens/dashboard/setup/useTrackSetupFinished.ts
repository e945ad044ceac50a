import { useEffect, useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';

export const trackCompleteSetupFinished = (entryPoint: string): void =>
  trackEvent('Complete Setup Finished', { entryPoint });

/**
 * Sends an analytics event when the user completes the last setup task, but not if all tasks were
 * complete from the start.
 */
export function useTrackSetupFinished(setupComplete: boolean, entryPoint: string): void {
  const was = useRef(setupComplete);
  useEffect(() => {
    if (setupComplete && !was.current) trackCompleteSetupFinished(entryPoint);
    was.current = setupComplete;
  }, [setupComplete, entryPoint]);
}
