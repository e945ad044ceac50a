import { type RefObject, useLayoutEffect } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type OnLayout = (event: LayoutChangeEvent) => void;

const listeners = new WeakMap<Element, OnLayout>();

/** From the parent's edge, also where it gives its children's positions no origin. */
function placeOf(element: HTMLElement) {
  const parent = element.parentElement;
  const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = element;
  if (!parent) return { x, y, width, height };
  return element.offsetParent === parent
    ? {
        x: x + parent.clientLeft - parent.scrollLeft,
        y: y + parent.clientTop - parent.scrollTop,
        width,
        height,
      }
    : { x: x - parent.offsetLeft, y: y - parent.offsetTop, width, height };
}

function tell(elements: HTMLElement[]): void {
  const places = elements
    .filter((element) => element.isConnected)
    .map((element) => [element, placeOf(element)] as const);
  for (const [target, layout] of places) {
    listeners.get(target)?.({
      nativeEvent: { layout, target },
      timeStamp: Date.now(),
    } as unknown as LayoutChangeEvent);
  }
}

const observer = new ResizeObserver((entries) => {
  const elements = entries.map(({ target }) => target as HTMLElement);
  setTimeout(() => tell(elements), 0);
});

/**
 * How the browser build finds out for `onLayout` where an element stands. React Native for Web asks
 * for each by itself, from the page's edge on, and has the screen laid out and drawn anew in between.
 */
export default function useElementLayout(
  ref: RefObject<HTMLElement | null>,
  onLayout: OnLayout | undefined,
): void {
  useLayoutEffect(() => {
    if (ref.current && onLayout) listeners.set(ref.current, onLayout);
  }, [ref, onLayout]);

  const isWatched = typeof onLayout === 'function';
  useLayoutEffect(() => {
    const element = ref.current;
    if (!element || !isWatched) return;
    observer.observe(element);
    return () => observer.unobserve(element);
  }, [ref, isWatched]);
}
