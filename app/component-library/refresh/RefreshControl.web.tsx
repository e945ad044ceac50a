import { useCallback, useEffect, useRef, useState } from 'react';
import { type HostInstance, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { Box } from '../primitives/Box';
import { Spinner } from '../spinner/Spinner';
import { useFinger } from '../touch/useFinger';

const DISC = 40;

/** How far the disc comes down at most, and from where on letting go refreshes, in px. */
const FURTHEST = 88;
const ENOUGH = 64;

/** The disc is heavier than the finger. */
const WEIGHT = 0.5;

/** Shorter than this nobody sees that something happened, in ms. */
const SHORTEST = 500;

const isAtTop = (list: Element): boolean => list.scrollTop <= 0;

/** Loads a list anew when it is pulled down: a disc comes along, as on Android. */
export function RefreshControl({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const disc = useRef<HostInstance>(null);
  const [isTop, setIsTop] = useState(true);
  const [isPulled, setIsPulled] = useState(false);
  const [isAsked, setIsAsked] = useState(false);

  useEffect(() => {
    if (!isAsked || refreshing) return undefined;
    const timer = setTimeout(() => setIsAsked(false), SHORTEST);
    return () => clearTimeout(timer);
  }, [isAsked, refreshing]);

  const place = (distance: number) => {
    const element = disc.current as unknown as HTMLElement | null;
    if (element) element.style.transform = `translateY(${distance}px)`;
  };
  const toDistance = (dy: number) => Math.min(FURTHEST, Math.max(0, dy * WEIGHT));

  const finger = useFinger({
    // Only at the top: everywhere else scrolling must not wait for an answer.
    isEnabled: isTop && !isAsked,
    wants: ({ dx, dy, canScrollUp }) => {
      const isPull = dy > Math.abs(dx) && !canScrollUp();
      if (isPull) setIsPulled(true);
      return isPull;
    },
    onMove: ({ dy }) => place(toDistance(dy)),
    onEnd: ({ dy }) => {
      setIsPulled(false);
      if (toDistance(dy) < ENOUGH) return;
      place(ENOUGH);
      setIsAsked(true);
      void onRefresh?.();
    },
  });

  const stopWatching = useRef<() => void>(undefined);
  const frame = useCallback(
    (view: HostInstance | null) => {
      finger?.(view);
      stopWatching.current?.();
      if (!view) return;
      const element = view as unknown as HTMLElement;
      const watch = (event: Event) => setIsTop(isAtTop(event.target as Element));
      // Scrolling doesn't bubble.
      element.addEventListener('scroll', watch, { capture: true, passive: true });
      stopWatching.current = () => element.removeEventListener('scroll', watch, { capture: true });
    },
    [finger],
  );

  return (
    <View ref={frame} style={style}>
      {children}
      {(isPulled || isAsked) && (
        <View ref={disc} pointerEvents="none" style={styles.disc}>
          <Box
            width={DISC}
            height={DISC}
            alignItems="center"
            justifyContent="center"
            backgroundColor="qz-color-fill-default"
            borderRadius="qz-dimension-border-radius-round"
            shadow="shadow06"
          >
            <Spinner size="small" />
          </Box>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { position: 'absolute', top: -DISC, left: 0, right: 0, alignItems: 'center' },
});
