import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { Box, ScrollBoxOverFooter, type BoxProps, type ScrollBoxProps } from '~/component-library';

interface Props extends Omit<BoxProps, 'ref'> {
  ref?: Ref<ScrollViewInstance> | undefined;
  onScroll?: ScrollViewProps['onScroll'];
  safeBottom?: ScrollBoxProps['safeBottom'];
  /** Stays visible below the scrolling content. */
  footer?: ReactNode;
}

const GROW = { flexGrow: 1 };

/** The scrolling content of a page. It is at least as high as the visible area. */
export const ContentContainer = ({ ref, onScroll, safeBottom, footer, ...column }: Props) => (
  <ScrollBoxOverFooter
    ref={ref}
    safeBottom={safeBottom}
    footer={footer}
    onScroll={onScroll}
    scrollEventThrottle={16}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={GROW}
  >
    <Box flexGrow={1} {...column} />
  </ScrollBoxOverFooter>
);
