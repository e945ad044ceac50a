import type { HostInstance } from 'react-native';

const keep = (event: Event): void => event.stopPropagation();

function keepFinger(view: HostInstance | null) {
  const element = view as unknown as HTMLElement | null;
  if (!element) return undefined;
  element.style.touchAction = 'none';
  element.addEventListener('touchmove', keep, { passive: true });
  return () => element.removeEventListener('touchmove', keep);
}

/** The ref of a view whose finger neither scrolls the page nor pulls the sheet around it. */
export const useKeepFinger = () => keepFinger;
