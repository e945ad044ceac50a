import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Dimensions, type HostInstance } from 'react-native';

export interface Bounds {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

interface Options {
  intervalMs: number;
  isSeen: (view: Bounds, window: { width: number; height: number }) => boolean;
  onSeen: () => void;
}

/**
 * Returns a ref for a view, and checks the view's position regularly until the user has seen it.
 */
export function useViewportCheck({ intervalMs, isSeen, onSeen }: Options) {
  const view = useRef<HostInstance>(null);
  const navigation = use(NavigationContext);
  const [wasSeen, setWasSeen] = useState(false);
  const hasReported = useRef(false);

  const judge = useEffectEvent((bounds: Bounds) => {
    if (hasReported.current || !isSeen(bounds, Dimensions.get('window'))) return;
    hasReported.current = true;
    setWasSeen(true);
    onSeen();
  });

  useEffect(() => {
    if (wasSeen) return undefined;
    const timer = setInterval(() => {
      // Skips the check while another screen covers the view. Otherwise, the covered view would
      // count as seen.
      if (navigation?.isFocused() === false) return;
      view.current?.measureInWindow((left, top, width, height) =>
        judge({ top, left, bottom: top + height, right: left + width }),
      );
    }, intervalMs);
    return () => clearInterval(timer);
  }, [wasSeen, intervalMs, navigation]);

  return view;
}
