import { createContext, use, useCallback } from 'react';
import type { ScrollViewInstance } from 'react-native';
import type Animated from 'react-native-reanimated';
import { type AnimatedRef, useAnimatedRef } from 'react-native-reanimated';
import { ScrollBoxWithFooter_Deprecated, type ScrollBoxWithFooterProps } from '~/component-library';

interface Props extends Omit<ScrollBoxWithFooterProps, 'scrollRef'> {
  scrollRef?: (scroller: ScrollViewInstance | null) => void;
}

const Scroller = createContext<AnimatedRef<Animated.ScrollView> | undefined>(undefined);

/** Returns the scroll view that must move when the user drags a list item to its edge. */
export const useSurroundingScroller = () => use(Scroller);

/** A scroll view with a fixed footer. It can contain lists whose items the user can drag. */
export function NestableScrollContainerWithFooter({ scrollRef, ...body }: Props) {
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const attach = useCallback(
    (view: ScrollViewInstance | null) => {
      scroller(view as Animated.ScrollView | null);
      scrollRef?.(view);
    },
    [scroller, scrollRef],
  );
  return (
    <Scroller value={scroller}>
      <ScrollBoxWithFooter_Deprecated {...body} scrollRef={attach} />
    </Scroller>
  );
}
