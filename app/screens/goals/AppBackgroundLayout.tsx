/*
 * Scrolls its children over a two-part background: the top strip is left transparent, so the
 * parent's color shows there, and an absolute box paints the rest.
 */
import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';
import { Box, SafeAreaBox, ScrollBox } from '~/component-library';

interface Props {
  /** The height of the colored area behind the top of the content, in px. */
  headerBackgroundHeight: number;
  onScroll?: ScrollViewProps['onScroll'];
  scrollEnabled?: boolean | undefined;
  children: ReactNode;
}

/**
 * Lets short content fill the viewport, so the painted box reaches the bottom.
 */
const GROW = { flexGrow: 1 };
const EDGES = ['bottom'] as const;
/**
 * Raises the painted box: a header height of 100 puts its top at 90.
 */
const OVERLAP = 10;

export const AppBackgroundLayout = ({ headerBackgroundHeight, children, ...scrolling }: Props) => (
  <ScrollBox
    flex={1}
    scrollEventThrottle={16}
    bounces={false}
    contentContainerStyle={GROW}
    {...scrolling}
  >
    <Box
      position="absolute"
      left={0}
      right={0}
      bottom={0}
      backgroundColor="qz-color-surface-subtle"
      style={{ top: headerBackgroundHeight - OVERLAP }}
    />
    <SafeAreaBox edges={EDGES}>{children}</SafeAreaBox>
  </ScrollBox>
);
