import { type ReactNode, type Ref, useImperativeHandle, useMemo } from 'react';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSidewaysPan } from '~/component-library/touch/useSidewaysPan';
import { opensAfterDrag } from './opensAfterDrag';
import { GLIDE_MS, OPEN_DISTANCE, STOP_DISTANCE } from './swipeSettings';

export interface SwipeMoverHandle {
  /**
   * Moves the row with an animation. The offset is in px: 0 closes the row, and a negative offset
   * opens it to the left.
   */
  glideTo: (offset: number) => void;
  /** Closes the row without an animation. */
  putBack: () => void;
}

/** The callbacks through which `SwipeMover` reports how the row moves. */
export interface SwipeWatcher {
  startDrag: () => void;
  endDrag: (opens: boolean) => void;
  /** Called when the row has moved back to its closed position. */
  rest: () => void;
}

export interface SwipeMoverProps {
  ref: Ref<SwipeMoverHandle>;
  /**
   * Must be the same object in every render, because `SwipeMover.web.tsx` uses only the first one.
   */
  watcher: SwipeWatcher;
  isEnabled: boolean;
  isOpen: boolean;
  children: ReactNode;
}

const TIMING = { duration: GLIDE_MS, easing: Easing.out(Easing.cubic) };

/**
 * The part of a row that the user can swipe to the left. A closed row has no transform, because
 * each transform takes time in every frame.
 */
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
        // Measures the whole movement of the finger. `translationX` does not include the distance
        // before the drag began.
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
    [isEnabled, offset, startOffset, touchedAt, startDrag, endDrag, rest],
  );
  // Ignores a swipe to the right on a closed row, so that other gestures can handle the swipe.
  const pan = useSidewaysPan(config, !isOpen);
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
