import { useCallback, useRef } from 'react';
import { type HostInstance, Platform } from 'react-native';

/**
 * Ignores the click that browsers report after a mouse drag, so that a drag on a button does not
 * press it.
 */
export function useDragWithoutClick() {
  const wasDragged = useRef(false);

  const frameRef = useCallback((view: HostInstance | null) => {
    if (Platform.OS !== 'web' || !view) return undefined;
    const element = view as unknown as HTMLElement;
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    const forget = () => {
      wasDragged.current = false;
    };
    element.addEventListener('pointerdown', forget, options);
    element.addEventListener('keydown', forget, options);
    element.addEventListener(
      'click',
      (event) => wasDragged.current && event.stopPropagation(),
      options,
    );
    return () => listening.abort();
  }, []);

  const noteDrag = useCallback(() => {
    wasDragged.current = true;
  }, []);
  return { frameRef, noteDrag };
}
