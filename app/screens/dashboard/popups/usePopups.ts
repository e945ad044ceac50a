import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsFocusedScreenRoute } from '~/navigation/frames/tracking/focusedScreenRoute';
import type { Route } from '~/navigation/helpers/Route';
import { useRedux } from '~/state/store/useRedux';

export interface Popup {
  /** Counted from the moment when the screen becomes visible. */
  delayMilliseconds: number;
  shouldShow: boolean;
  open: () => Promise<void>;
  onShow?: () => void;
}

/**
 * Opens at most one pop-up while the calling component is mounted: the one with the shortest delay.
 * If several have the same delay, the first one opens.
 */
export function usePopups(route: Route, popups: readonly Popup[]): void {
  const isFocused = useIsFocusedScreenRoute(route);
  const isPaused = useRedux((state) => state.session.popupsPaused);
  const focusTime = useRef(0);
  const wasShown = useRef(false);

  const [next] = popups
    .filter(({ shouldShow }) => shouldShow)
    .sort((a, b) => a.delayMilliseconds - b.delayMilliseconds);
  const delay = next?.delayMilliseconds;

  const show = useEffectEvent(() => {
    wasShown.current = true;
    void next?.open();
    next?.onShow?.();
  });

  useEffect(() => {
    if (isFocused) focusTime.current = Date.now();
  }, [isFocused]);

  useEffect(() => {
    if (!isFocused || isPaused || delay === undefined || wasShown.current) return undefined;
    const timer = setTimeout(show, Math.max(0, focusTime.current + delay - Date.now()));
    return () => clearTimeout(timer);
  }, [isFocused, isPaused, delay]);
}
