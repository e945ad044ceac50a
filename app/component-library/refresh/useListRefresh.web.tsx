import { type ReactElement, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { Box } from '../primitives/Box';
import { Spinner } from '../spinner/Spinner';
import { useFinger } from '../touch/useFinger.web';
import type { ListRefresh } from './useListRefresh';

const DISC = 40;

/**
 * The maximum distance by which the disc with the spinner can be pulled down, in px. The list
 * refreshes if the disc is released at `ENOUGH` px or more.
 */
const FURTHEST = 88;
const ENOUGH = 64;

/** The disc with the spinner moves half as far as the finger. */
const WEIGHT = 0.5;

/**
 * The time in ms for which the spinner stays visible after a refresh, so that users notice even a
 * fast one.
 */
const SHORTEST = 500;

function findList(within: HostInstance | null): HTMLElement | null {
  let element = within as unknown as HTMLElement | null;
  while (element && !/auto|scroll/.test(getComputedStyle(element).overflowY)) {
    element = element.parentElement;
  }
  return element;
}

/**
 * A disc with a spinner that follows the finger when the user pulls down the list. The disc has its
 * own component, because a state change in the list would render all rows again.
 */
function Pull({ refreshing, onRefresh }: ListRefresh) {
  const [list, setList] = useState<HTMLElement | null>(null);
  const top = useRef<HostInstance>(null);
  const disc = useRef<HostInstance>(null);
  const [isTop, setIsTop] = useState(true);
  const [isPulled, setIsPulled] = useState(false);
  const [isRefreshRequested, setIsRefreshRequested] = useState(false);

  useEffect(() => {
    if (!isRefreshRequested || refreshing) return undefined;
    const timer = setTimeout(() => setIsRefreshRequested(false), SHORTEST);
    return () => clearTimeout(timer);
  }, [isRefreshRequested, refreshing]);

  const place = (distance: number) => {
    const element = disc.current as unknown as HTMLElement | null;
    if (element) element.style.transform = `translateY(${distance}px)`;
  };
  const toDistance = (dy: number) => Math.min(FURTHEST, Math.max(0, dy * WEIGHT));

  const follow = useFinger({
    // `useFinger` delays scrolling while it is enabled. So it is enabled only at the top of the
    // list, where the user can pull the list down.
    isEnabled: isTop && !isRefreshRequested,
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
      setIsRefreshRequested(true);
      void onRefresh?.();
    },
  });

  useEffect(() => {
    follow(list as unknown as HostInstance | null);
    if (!list || !top.current) return undefined;
    // Uses an observer to detect whether the list is at its top, because handling every scroll
    // event would be slower.
    const watch = new IntersectionObserver(([entry]) => setIsTop(entry?.isIntersecting ?? false), {
      root: list,
    });
    watch.observe(top.current as unknown as HTMLElement);
    return () => watch.disconnect();
  }, [follow, list]);

  const findPlace = useCallback((view: HostInstance | null) => {
    top.current = view;
    setList(findList(view));
  }, []);

  return (
    <View ref={findPlace} style={styles.above}>
      {(isPulled || isRefreshRequested) && (
        <View ref={disc} testID="pull_disc" pointerEvents="none" style={styles.disc}>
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

/** Lets the user refresh a list by pulling it down. Pass the returned properties to the list. */
export function useListRefresh({ refreshing, onRefresh }: ListRefresh, header?: ReactElement) {
  const ListHeaderComponent = useMemo(
    () => (
      <>
        <Pull refreshing={refreshing} onRefresh={onRefresh} />
        {header}
      </>
    ),
    [refreshing, onRefresh, header],
  );
  return { ListHeaderComponent, ListHeaderComponentStyle: styles.above };
}

const styles = StyleSheet.create({
  // Shows the disc with the spinner in front of the rows, which would otherwise cover it.
  above: { zIndex: 1 },
  disc: { position: 'absolute', top: -DISC, left: 0, right: 0, alignItems: 'center' },
});
