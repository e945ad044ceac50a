import { useEffect, useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';

export const trackCompleteSetupFinished = (entryPoint: string): void =>
  trackEvent('Complete Setup Finished', { entryPoint });

/**
 * Reports when the user completes the last task. A list that was already complete is not reported.
 */
export function useTrackSetupFinished(setupComplete: boolean, entryPoint: string): void {
  const was = useRef(setupComplete);
  useEffect(() => {
    if (setupComplete && !was.current) trackCompleteSetupFinished(entryPoint);
    was.current = setupComplete;
  }, [setupComplete, entryPoint]);
}
