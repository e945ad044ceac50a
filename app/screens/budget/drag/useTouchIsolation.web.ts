import type { HostInstance } from 'react-native';

const keep = (event: Event): void => event.stopPropagation();

function keepFinger(view: HostInstance | null) {
  const element = view as unknown as HTMLElement | null;
  if (!element) return undefined;
  element.style.touchAction = 'none';
  element.addEventListener('touchmove', keep, { passive: true });
  return () => element.removeEventListener('touchmove', keep);
}

/**
 * Returns a ref for a view. Touches that start on the view neither scroll the page nor pull down
 * the sheet around it.
 */
export const useTouchIsolation = () => keepFinger;
