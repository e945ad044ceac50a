import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { Box, ScrollBoxOverFooter, type BoxProps, type ScrollBoxProps } from '~/component-library';

interface Props extends Omit<BoxProps, 'ref'> {
  ref?: Ref<ScrollViewInstance> | undefined;
  onScroll?: ScrollViewProps['onScroll'];
  safeBottom?: ScrollBoxProps['safeBottom'];
  /** Stays under it. */
  footer?: ReactNode;
}

const GROW = { flexGrow: 1 };

/** The scrolling body of a step, at least as high as what is seen of it. */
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
