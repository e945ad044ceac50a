import { useEffect, useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';

export const trackCompleteSetupFinished = (entryPoint: string): void =>
  trackEvent('Complete Setup Finished', { entryPoint });

/** Tells of the moment when the last task gets done. A list that was done before is no news. */
export function useTrackSetupFinished(setupComplete: boolean, entryPoint: string): void {
  const was = useRef(setupComplete);
  useEffect(() => {
    if (setupComplete && !was.current) trackCompleteSetupFinished(entryPoint);
    was.current = setupComplete;
  }, [setupComplete, entryPoint]);
}
