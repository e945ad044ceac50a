import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector, GestureStateManager, usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';

export interface SheetBodyProps {
  canDrag: boolean;
  /** Moves the sheet. The distance is how far the finger has moved down, in px. */
  pull: (distance: number) => void;
  letGo: (distance: number, speed: number) => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The distance that a finger must move before it drags the sheet, in px. Scroll views start after 8
 * px, so they get the drag first.
 */
const SLACK = 12;

/**
 * The part of a sheet below its header. The user can drag it down to move the sheet. The drag
 * starts one touch event late, so that a scroll view or text field inside can take over first.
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
