import type { Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { Box, KeyboardScrollBox, type BoxProps } from '~/component-library';

interface Props extends Omit<BoxProps, 'ref'> {
  ref?: Ref<ScrollViewInstance> | undefined;
  onScroll?: ScrollViewProps['onScroll'];
}

const GROW = { flexGrow: 1 };

/** The scrolling body of a step, at least as high as what is seen of it. */
export const ContentContainer = ({ ref, onScroll, ...column }: Props) => (
  <KeyboardScrollBox
    ref={ref}
    flex={1}
    onScroll={onScroll}
    scrollEventThrottle={16}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={GROW}
  >
    <Box flexGrow={1} {...column} />
  </KeyboardScrollBox>
);
