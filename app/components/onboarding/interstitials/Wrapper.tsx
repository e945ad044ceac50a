/*
 * Gives an intro page its frame: centered content that is clipped to the free space, and an
 * optional footer above the bottom edge.
 */
import type { ReactNode } from 'react';
import { Box, Button, SafeAreaBox, useMediaQueries } from '~/component-library';

export function Wrapper({ footer, children }: { footer?: ReactNode; children: ReactNode }) {
  const { isSmallScreen } = useMediaQueries();
  return (
    <SafeAreaBox flex={1} edges={['top']} backgroundColor="qz-color-surface-default">
      <Box flex={1} overflow="hidden" alignItems="center" justifyContent="center">
        {children}
      </Box>
      {footer && (
        <SafeAreaBox p={3} pb={isSmallScreen ? 5.5 : 9.5} edges={{ bottom: 'maximum' }}>
          {footer}
        </SafeAreaBox>
      )}
    </SafeAreaBox>
  );
}

/**
 * Drops the press event, because the host's `end` would take a first argument for a cleanup
 * function.
 */
export const ContinueFooter = ({ onContinue }: { onContinue: () => void }) => (
  <Button size="large" label="Continue" onPress={() => onContinue()} />
);
