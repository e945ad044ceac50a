import { useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import { followFinger } from '~/component-library';
import type { DrawerSwipeProps } from './DrawerSwipe';

/** In px. A swipe that starts this close to the window's edge opens the drawer. */
const EDGE = 32;

/**
 * A swipe opens or closes the drawer if it is longer than `FAR` (in px) or faster than `FAST` (in
 * px per second).
 */
const FAR = 60;
const FAST = 500;

interface Parts {
  drawer: HTMLElement;
  page: HTMLElement;
  shade: HTMLElement;
}

/**
 * Finds the elements that the navigator renders: the drawer, the page next to it, and the shade
 * over the page.
 */
function findParts(mark: HTMLElement, frame: HTMLElement): Parts | null {
  const drawer = [...frame.children].find((part) => part.contains(mark));
  const page = drawer?.nextElementSibling;
  const shade = page?.lastElementChild;
  return drawer && shade ? ({ drawer, page, shade } as Parts) : null;
}

/**
 * Lets the user swipe the drawer in a browser, where the navigator does not support that. Must be
 * rendered inside the drawer.
 */
export function DrawerSwipe({ width, ...props }: DrawerSwipeProps) {
  const mark = useRef<HostInstance>(null);
  const isOpen = useEffectEvent(() => props.isOpen);
  const settle = useEffectEvent((opens: boolean) => {
    if (opens !== props.isOpen) (opens ? props.onOpen : props.onClose)();
  });

  useEffect(() => {
    const element = mark.current as unknown as HTMLElement;
    const frame = element.parentElement?.parentElement?.parentElement;
    const parts = frame && findParts(element, frame);
    if (!parts) return undefined;
    const all = Object.values(parts) as HTMLElement[];

    const draw = (share: number) => {
      parts.drawer.style.transform = `translateX(${share * 100}%)`;
      parts.page.style.transform = `translateX(${share * width}px)`;
      parts.shade.style.opacity = String(share);
    };
    const toShare = (dx: number) => Math.min(1, Math.max(0, (isOpen() ? 1 : 0) + dx / width));

    let transitions: string[] = [];
    const stop = followFinger(
      frame,
      {
        wants: ({ startX, dx, dy }) => {
          const isWanted = Math.abs(dx) > Math.abs(dy) && (isOpen() ? dx < 0 : startX < EDGE);
          if (isWanted) {
            transitions = all.map(({ style }) => style.transition);
            for (const { style } of all) style.transition = 'none';
          }
          return isWanted;
        },
        onMove: ({ dx }) => draw(toShare(dx)),
        onEnd: ({ dx, velocityX }) => {
          all.forEach(({ style }, index) => {
            style.transition = transitions[index]!;
          });
          const isMoved = Math.abs(dx) > FAR || Math.abs(velocityX) > FAST;
          const opens = isMoved ? (velocityX || dx) > 0 : isOpen();
          draw(opens ? 1 : 0);
          settle(opens);
        },
      },
      true,
    );
    // Horizontal swipes move the drawer. The browser handles all other gestures.
    frame.style.touchAction = 'pan-y pinch-zoom';
    return stop;
  }, [width]);

  return <View ref={mark} />;
}
