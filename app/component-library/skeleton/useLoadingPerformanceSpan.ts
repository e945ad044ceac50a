import { useEffect } from 'react';
import { monitoring } from '~/platform/monitoring/monitoring';
import { useScreenWrapperContext } from '../screen/useScreenWrapperContext';

async function finish(started: Promise<string>) {
  try {
    await monitoring.finishSpan(await started);
  } catch {
    // A lost measurement is nobody's concern but ours.
  }
}

/** Measures how long a placeholder is shown, by the name of the component that shows it. */
export function useLoadingPerformanceSpan(parentComponentType: string): void {
  const { screenName } = useScreenWrapperContext();
  useEffect(() => {
    const started = monitoring.startSpan('loading_component_mounted', {
      screenName,
      parentComponentType,
    });
    // Handled when the placeholder goes; until then it must not count as unhandled.
    started.catch(() => {});
    return () => void finish(started);
  }, [screenName, parentComponentType]);
}
