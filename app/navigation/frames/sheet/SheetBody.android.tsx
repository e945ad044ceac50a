import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector, GestureStateManager, usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';

export interface SheetBodyProps {
  canDrag: boolean;
  /** Takes how far the finger has gone down, in px. */
  pull: (distance: number) => void;
  letGo: (distance: number, speed: number) => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Farther than the 8 px after which a scroll view takes the finger. */
const SLACK = 12;

/**
 * The part of a sheet below its header. A pull on it moves the sheet where nothing scrolls.
 *
 * Gestures learn of each move before the views do. So this one waits for the next move: by then, a
 * scroll view or a text field that wants the finger has canceled it.
 */
export function SheetBody({ canDrag, pull, letGo, style, children }: SheetBodyProps) {
  const start = useSharedValue({ x: 0, y: 0 });
  const wasPulled = useSharedValue(false);

  const drag = usePanGesture({
    enabled: canDrag,
    manualActivation: true,
    onTouchesDown: ({ allTouches: [finger] }) => {
      'worklet';
      if (finger) start.set({ x: finger.absoluteX, y: finger.absoluteY });
      wasPulled.set(false);
    },
    onTouchesMove: ({ allTouches: [finger], handlerTag }) => {
      'worklet';
      if (!finger) return;
      const { x, y } = start.get();
      const distance = finger.absoluteY - y;
      const isPulled = distance > SLACK && distance > Math.abs(finger.absoluteX - x);
      if (isPulled && wasPulled.get()) GestureStateManager.activate(handlerTag);
      wasPulled.set(isPulled);
    },
    onUpdate: ({ translationY }) => {
      'worklet';
      pull(translationY);
    },
    onDeactivate: ({ translationY, velocityY }) => {
      'worklet';
      letGo(translationY, velocityY);
    },
  });

  return (
    <GestureDetector gesture={drag}>
      <View style={style}>{children}</View>
    </GestureDetector>
  );
}
