import type { ReactNode } from 'react';
import { Box, SafeAreaBox, ScrollBox } from '~/component-library';

/**
 * The plain background of the tab. It scrolls with the content, and thus covers the colored
 * background at the top of the page.
 */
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
