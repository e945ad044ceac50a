import { useEffect, useState } from 'react';
import type { HostInstance } from 'react-native';
import { useLatest } from '~/utilities/react/useLatest';
import { followFinger } from './followFinger';
import type { Finger } from './useFinger';

/**
 * Lets a component handle a finger's movements, which would otherwise scroll the page. This hook
 * delays scrolling, so enable it on large views only while needed.
 */
export function useFinger({ isEnabled = true, ...finger }: Finger) {
  const [view, setView] = useState<HostInstance | null>(null);
  const latest = useLatest(finger);
  useEffect(() => {
    if (!view || !isEnabled) return undefined;
    return followFinger(view as unknown as HTMLElement, {
      wants: (move) => latest.current.wants(move),
      onMove: (move) => latest.current.onMove?.(move),
      onEnd: (end) => latest.current.onEnd?.(end),
    });
  }, [view, isEnabled, latest]);
  return setView;
}
