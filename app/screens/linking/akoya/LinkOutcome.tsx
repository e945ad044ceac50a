/*
 * Lays out a result page: a scrolling message above, and the caller's buttons below it, outside
 * the scroll area, so that long text cannot push them away.
 */
import type { ReactNode } from 'react';
import { Box, SafeAreaBox, ScreenTitle, ScrollBox, type PictogramName } from '~/component-library';

interface Props {
  pictogram: PictogramName;
  title: string;
  description: string;
  /** The buttons at the bottom of the screen. */
  children: ReactNode;
}

/**
 * `flexGrow` stretches short content to the full height so that it can be centred, while longer
 * content still scrolls.
 */
const CENTRED = { flexGrow: 1, justifyContent: 'center' } as const;

export const LinkOutcome = ({ pictogram, title, description, children }: Props) => (
  <SafeAreaBox flex={1} edges={['bottom']} ph={3} backgroundColor="qz-color-surface-default">
    <ScrollBox flex={1} contentContainerStyle={CENTRED}>
      <ScreenTitle
        align="center"
        pictogram={{ name: pictogram, size: 'large' }}
        title={title}
        description={description}
      />
    </ScrollBox>
    <Box gap={2} pb={3}>
      {children}
    </Box>
  </SafeAreaBox>
);
