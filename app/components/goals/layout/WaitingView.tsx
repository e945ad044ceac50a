/*
 * Shows a bar that moves by time: it receives a duration and an end point, but not the real
 * progress. The parent must therefore replace the view when the work is done.
 */
import type { ReactNode } from 'react';
import { Easing } from 'react-native-reanimated';
import { Box, ProgressBar, Text } from '~/component-library';

interface Props {
  heading: string;
  maxPercent?: number;
  durationInSeconds?: number;
  accessibilityLabel?: string;
  children?: ReactNode;
}

/**
 * Starts fast and slows down toward the end.
 */
const EASE_OUT = Easing.out(Easing.exp);

/**
 * Usable without the full page. The `summary` role is set only if there is a label to read.
 */
export const WaitingBar = ({
  maxPercent = 100,
  durationInSeconds = 30,
  accessibilityLabel,
}: Omit<Props, 'heading' | 'children'>) => (
  <Box
    accessibilityLabel={accessibilityLabel}
    accessibilityRole={accessibilityLabel ? 'summary' : undefined}
  >
    <ProgressBar
      isAnimated
      variant="primary"
      easing={EASE_OUT}
      maxPercent={maxPercent}
      durationInSeconds={durationInSeconds}
    />
  </Box>
);

/**
 * Shows a progress bar while the service sets up a savings goal or account. Fills the whole page.
 */
export const WaitingView = ({ heading, children, ...bar }: Props) => (
  <Box flex={1} justifyContent="center" p={4} gap={4} backgroundColor="qz-color-surface-default">
    <Text.HeadingSmall align="center" accessibilityRole="header">
      {heading}
    </Text.HeadingSmall>
    <WaitingBar {...bar} />
    {children}
  </Box>
);
