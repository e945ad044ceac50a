import { type ReactNode, type Ref, useImperativeHandle, useMemo } from 'react';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { opensAfterDrag } from './opensAfterDrag';
import { DRAG_START, GLIDE_MS, OPEN_DISTANCE, STOP_DISTANCE } from './swipeSettings';

export interface SwipeMoverHandle {
  /** Zero is the row's place; an open row stands below that, to the left. */
  glideTo: (offset: number) => void;
  /** At once. */
  putBack: () => void;
}

/** Hears what happens to the row. */
export interface SwipeWatcher {
  startDrag: () => void;
  endDrag: (opens: boolean) => void;
  /** It has glided back to its place. */
  rest: () => void;
}

export interface SwipeMoverProps {
  ref: Ref<SwipeMoverHandle>;
  /** Always the same. */
  watcher: SwipeWatcher;
  isEnabled: boolean;
  isOpen: boolean;
  children: ReactNode;
}

const TIMING = { duration: GLIDE_MS, easing: Easing.out(Easing.cubic) };

/** What a finger draws to the left. At rest it has no transform, which is paid for on every frame. */
export function SwipeMover({ ref, watcher, isEnabled, isOpen, children }: SwipeMoverProps) {
  const { startDrag, endDrag, rest } = watcher;
  const offset = useSharedValue(0);
  const startOffset = useSharedValue(0);
  const touchedAt = useSharedValue(0);

  useImperativeHandle(
    ref,
    () => ({
      glideTo: (target) =>
        offset.set(
          withTiming(target, TIMING, (isFinished) => {
            'worklet';
            if (isFinished && target === 0) scheduleOnRN(rest);
          }),
        ),
      putBack: () => offset.set(0),
    }),
    [offset, rest],
  );

  const config = useMemo(
    () => ({
      enabled: isEnabled,
      // To the right there is nothing to uncover, and others may want that gesture.
      activeOffsetX: (isOpen ? [-DRAG_START, DRAG_START] : -DRAG_START) as
        number | [number, number],
      failOffsetX: isOpen ? undefined : DRAG_START,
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
        const opens = opensAfterDrag(startOffset.get(), absoluteX - touchedAt.get());
        offset.set(
          withTiming(opens ? -OPEN_DISTANCE : 0, TIMING, (isFinished) => {
            'worklet';
            if (isFinished && !opens) scheduleOnRN(rest);
          }),
        );
        scheduleOnRN(endDrag, opens);
      },
    }),
    [isEnabled, isOpen, offset, startOffset, touchedAt, startDrag, endDrag, rest],
  );
  const pan = usePanGesture(config);
  const slide = useAnimatedStyle(() => {
    const x = offset.get();
    return { transform: x === 0 ? [] : [{ translateX: x }] };
  });

  return (
    <GestureDetector gesture={pan}>
      <Animated.View style={slide}>{children}</Animated.View>
    </GestureDetector>
  );
}
