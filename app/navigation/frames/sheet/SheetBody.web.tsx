import { View } from 'react-native';
import { useFinger } from '~/component-library';
import type { SheetBodyProps } from './SheetBody';

/** Lets the user drag the sheet down, unless something under the finger can scroll up. */
export function SheetBody({ canDrag, pull, letGo, style, children }: SheetBodyProps) {
  const finger = useFinger({
    isEnabled: canDrag,
    wants: ({ dx, dy, canScrollUp }) => dy > Math.abs(dx) && !canScrollUp(),
    onMove: ({ dy }) => pull(dy),
    onEnd: ({ dy, velocityY }) => letGo(dy, velocityY),
  });
  return (
    <View ref={finger} style={style}>
      {children}
    </View>
  );
}
