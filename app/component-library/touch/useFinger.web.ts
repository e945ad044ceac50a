import { useEffect, useState } from 'react';
import type { HostInstance } from 'react-native';
import { useLatest } from '~/utilities/react/useLatest';
import { followFinger } from './followFinger';
import type { Finger } from './useFinger';

/**
 * Follows a finger on a view before the browser scrolls. The browser waits for the result, so
 * enable this on a large view only while it is needed.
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
