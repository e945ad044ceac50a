import {
  createContext,
  memo,
  type ReactNode,
  type Ref,
  type RefObject,
  use,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Box, Pressable } from '~/component-library';
import type { SwipeListHandle } from './SwipeListHandle';
import type { SwipeRowHandle } from './SwipeRowHandle';
import { OPEN_DISTANCE, SNAP_DISTANCE, STOP_DISTANCE } from './swipeSettings';

interface Props {
  ref?: Ref<SwipeRowHandle> | undefined;
  rowKey: string;
  swipeListRef: RefObject<SwipeListHandle>;
  /** What lies behind the row. Drawn only while some of it can be seen. */
  hidden: ReactNode;
  onOpen?: ((rowKey: string) => void) | undefined;
  onClose?: ((rowKey: string) => void) | undefined;
  isEnabled?: boolean | undefined;
  /** Opaque, as it covers what lies behind. */
  children: ReactNode;
}

interface Content {
  front: ReactNode;
  hidden: ReactNode;
}

interface FrameHandle extends SwipeRowHandle {
  /** Puts the row back at once: it shows something else from now on. */
  reset: () => void;
}

interface FrameProps {
  ref: Ref<FrameHandle>;
  isEnabled: boolean;
  onOpenChange: (isOpen: boolean) => void;
}

type Phase = 'closed' | 'dragged' | 'open';

const TIMING = { duration: 220, easing: Easing.out(Easing.cubic) };

/** A finger must have gone this far before it drags the row instead of scrolling the list. */
const DRAG_START = 10;

/** How long after a drag a click still belongs to it. */
const CLICK_MS = 100;

const styles = StyleSheet.create({ moved: { overflow: 'hidden' } });

// A list hands its rows on to other items all the time while it scrolls. Only what a row shows
// changes then: its frame, with all that makes it move, is not drawn again.
const ContentContext = createContext<Content>({ front: null, hidden: null });

const Front = () => use(ContentContext).front;

const Hidden = () => (
  <Box position="absolute" top={0} right={0} bottom={0} width={OPEN_DISTANCE}>
    {use(ContentContext).hidden}
  </Box>
);

/** What moves. At rest it has neither transform nor clip, which browsers pay for on every frame. */
const SwipeFrame = memo(function SwipeFrame({ ref, isEnabled, onOpenChange }: FrameProps) {
  const [phase, setPhase] = useState<Phase>('closed');
  const offset = useSharedValue(0);
  const startOffset = useSharedValue(0);
  const touchedAt = useSharedValue(0);
  const isOpen = useRef(false);
  const isMoved = useRef(false);
  const draggedAt = useRef(0);

  const startDrag = useCallback(() => {
    isMoved.current = true;
    setPhase('dragged');
  }, []);
  const settle = useCallback(
    (opens: boolean) => {
      const wasOpen = isOpen.current;
      isOpen.current = opens;
      if (opens) setPhase('open');
      if (opens !== wasOpen) onOpenChange(opens);
    },
    [onOpenChange],
  );
  const endDrag = useCallback(
    (opens: boolean) => {
      draggedAt.current = Date.now();
      settle(opens);
    },
    [settle],
  );
  const cover = useCallback(() => {
    if (isOpen.current) return;
    isMoved.current = false;
    setPhase('closed');
  }, []);

  const row = useMemo((): FrameHandle => {
    const moveTo = (target: number) =>
      offset.set(
        withTiming(target, TIMING, (isFinished) => {
          'worklet';
          if (isFinished && target === 0) scheduleOnRN(cover);
        }),
      );
    return {
      closeRow: () => {
        if (!isOpen.current) return;
        settle(false);
        moveTo(0);
      },
      openRow: (distance = OPEN_DISTANCE) => {
        isMoved.current = true;
        settle(true);
        moveTo(-distance);
      },
      wasJustDragged: () => Date.now() - draggedAt.current < CLICK_MS,
      reset: () => {
        if (!isMoved.current) return;
        offset.set(0);
        settle(false);
        cover();
      },
    };
  }, [offset, settle, cover]);

  useImperativeHandle(ref, () => row, [row]);

  useEffect(() => {
    if (!isEnabled) row.closeRow();
  }, [isEnabled, row]);

  const isSettledOpen = phase === 'open';
  const config = useMemo(
    () => ({
      enabled: isEnabled,
      // Up and down belongs to the list. Given to the detector alone, it would be lost with the next
      // change of this configuration.
      touchAction: 'pan-y' as const,
      // To the right there is nothing to uncover, and others may want that gesture.
      activeOffsetX: (isSettledOpen ? [-DRAG_START, DRAG_START] : -DRAG_START) as
        number | [number, number],
      failOffsetX: isSettledOpen ? undefined : DRAG_START,
      failOffsetY: [-DRAG_START, DRAG_START] as [number, number],
      onBegin: ({ absoluteX }: { absoluteX: number }) => {
        'worklet';
        touchedAt.set(absoluteX);
      },
      onActivate: () => {
        'worklet';
        startOffset.set(offset.get());
        scheduleOnRN(startDrag);
      },
      onUpdate: ({ translationX }: { translationX: number }) => {
        'worklet';
        offset.set(Math.min(0, Math.max(-STOP_DISTANCE, startOffset.get() + translationX)));
      },
      onDeactivate: ({ absoluteX }: { absoluteX: number }) => {
        'worklet';
        // The translation leaves out what the finger moved before the drag began.
        const moved = absoluteX - touchedAt.get();
        const wasOpen = startOffset.get() < -SNAP_DISTANCE;
        const opens = wasOpen ? moved < SNAP_DISTANCE : moved <= -SNAP_DISTANCE;
        offset.set(
          withTiming(opens ? -OPEN_DISTANCE : 0, TIMING, (isFinished) => {
            'worklet';
            if (isFinished && !opens) scheduleOnRN(cover);
          }),
        );
        scheduleOnRN(endDrag, opens);
      },
    }),
    [isEnabled, isSettledOpen, offset, startOffset, touchedAt, startDrag, endDrag, cover],
  );
  const pan = usePanGesture(config);
  const slide = useAnimatedStyle(() => {
    const x = offset.get();
    return { transform: x === 0 ? [] : [{ translateX: x }] };
  });

  return (
    <View style={phase === 'closed' ? undefined : styles.moved}>
      {phase !== 'closed' && <Hidden />}
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Animated.View style={slide}>
          <Front />
          {phase !== 'closed' && (
            <Pressable
              position="absolute"
              top={0}
              right={0}
              bottom={0}
              left={0}
              pressedStyle="none"
              accessibilityLabel="Close quick edits"
              onPress={row.closeRow}
            />
          )}
        </Animated.View>
      </GestureDetector>
    </View>
  );
});

/**
 * Uncovers something behind a row when the row is swiped to the left. Lists draw these by the
 * dozen and use them again for other rows: a closed one must cost next to nothing.
 */
export function SwipeRow({
  ref,
  rowKey,
  swipeListRef,
  hidden,
  onOpen,
  onClose,
  isEnabled = true,
  children,
}: Props) {
  const frame = useRef<FrameHandle>(null);
  const latest = useRef({ rowKey, onOpen, onClose });
  useLayoutEffect(() => {
    latest.current = { rowKey, onOpen, onClose };
  });
  const reportOpenChange = useCallback((isOpen: boolean) => {
    const { rowKey: key, onOpen: reportOpen, onClose: reportClose } = latest.current;
    (isOpen ? reportOpen : reportClose)?.(key);
  }, []);

  useImperativeHandle(ref, () => frame.current as SwipeRowHandle, []);

  useLayoutEffect(() => {
    const row = frame.current;
    if (!row) return undefined;
    const unregister = swipeListRef.current.register(rowKey, row);
    return () => {
      unregister();
      // The list takes the row for another item, or away.
      row.reset();
    };
  }, [swipeListRef, rowKey]);

  return (
    <ContentContext value={{ front: children, hidden }}>
      <SwipeFrame ref={frame} isEnabled={isEnabled} onOpenChange={reportOpenChange} />
    </ContentContext>
  );
}
