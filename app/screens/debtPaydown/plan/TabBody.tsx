/*
 * Scrolls a tab's content over a backdrop whose upper part stays clear.
 */
import type { ReactNode } from 'react';
import { Box, SafeAreaBox, ScrollBox } from '~/component-library';

/** Covers the page's colored background from `top` down, and scrolls with the content. */
const DebtPaydownPlanBackgroundSpacer = ({ top }: { top: number }) => (
  <Box
    position="absolute"
    top={top}
    bottom={0}
    left={0}
    right={0}
    backgroundColor="qz-color-surface-subtle"
  />
);

/**
 * Stretches short content to the full height of the view, so the absolutely placed cover still
 * reaches the bottom.
 */
const FILL = { flexGrow: 1 };

export const TabBody = ({
  coverHeight,
  children,
}: {
  coverHeight: number;
  children: ReactNode;
}) => (
  <ScrollBox contentContainerStyle={FILL}>
    <Box flexGrow={1}>
      <DebtPaydownPlanBackgroundSpacer top={coverHeight} />
      <SafeAreaBox edges={['bottom']} pt={2.5} pb={3}>
        {children}
      </SafeAreaBox>
    </Box>
  </ScrollBox>
);
