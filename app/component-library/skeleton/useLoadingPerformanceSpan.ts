import { useEffect } from 'react';
import { monitoring } from '~/platform/monitoring/monitoring';
import { useScreenWrapperContext } from '../screen/useScreenWrapperContext';

async function finish(started: Promise<string>) {
  try {
    await monitoring.finishSpan(await started);
  } catch {
    // A failed measurement must not affect the user.
  }
}

/**
 * Measures how long a placeholder is visible. `parentComponentType` is the name of the component
 * that calls this hook.
 */
export function useLoadingPerformanceSpan(parentComponentType: string): void {
  const { screenName } = useScreenWrapperContext();
  useEffect(() => {
    const started = monitoring.startSpan('loading_component_mounted', {
      screenName,
      parentComponentType,
    });
    // `finish` handles a failure when the placeholder unmounts. Until then, this empty handler
    // keeps the failure from being reported as unhandled.
    started.catch(() => {});
    return () => void finish(started);
  }, [screenName, parentComponentType]);
}
