import { type RefObject, useLayoutEffect } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type OnLayout = (event: LayoutChangeEvent) => void;

const listeners = new WeakMap<Element, OnLayout>();

/**
 * Returns the element's size and its position within its parent. The browser's own `offsetLeft` may
 * be relative to a more distant ancestor.
 */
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
 * Measures elements for `onLayout` in the browser build. Replaces the slower hook of React Native
 * for Web, which makes the browser calculate the layout again for each element.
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
