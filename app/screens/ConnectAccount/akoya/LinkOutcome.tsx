/*
 * Lays out a result screen for linking an account: a large pictogram with title and description
 * centred in the free space, and the caller's buttons stacked at the bottom. It keeps no state, so
 * what the buttons do is up to the caller.
 */
import type { ReactNode } from 'react';
import { Box, SafeAreaBox, ScreenTitle, type PictogramName } from '~/component-library';

interface Props {
  pictogram: PictogramName;
  title: string;
  description: string;
  /** The buttons. */
  children: ReactNode;
}

export const LinkOutcome = ({ pictogram, title, description, children }: Props) => (
  <SafeAreaBox flex={1} edges={['bottom']} ph={3} backgroundColor="qz-color-surface-default">
    <Box flex={1} justifyContent="center">
      <ScreenTitle
        align="center"
        pictogram={{ name: pictogram, size: 'large' }}
        title={title}
        description={description}
      />
    </Box>
    <Box gap={2} pb={3}>
      {children}
    </Box>
  </SafeAreaBox>
);
