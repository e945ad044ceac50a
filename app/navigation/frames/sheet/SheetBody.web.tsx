import { View } from 'react-native';
import { useFinger } from '~/component-library';
import type { SheetBodyProps } from './SheetBody';

/** Follows the finger before the browser scrolls with it, unless something under it can scroll up. */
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
