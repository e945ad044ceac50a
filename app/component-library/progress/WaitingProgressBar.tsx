import { useReducedMotion } from '../media/useReducedMotion';
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import { AnimatedProgressBar, type AnimatedProgressBarProps } from './AnimatedProgressBar';
import { ProgressBarFilled } from './ProgressBarFilled';
import { ProgressBarTrack } from './ProgressBarTrack';
import { progressVariantConfig } from './progressVariantConfig';

export interface WaitingProgressBarProps extends BoxProps, AnimatedProgressBarProps {
  /** The text above the bar, which is also spoken. */
  durationLabel?: string | undefined;
  durationAlign?: 'center' | 'left' | 'right' | undefined;
}

const BUSY = { busy: true };

/** Shown under reduced motion, whatever the time. */
const STILL_PERCENT = 30;

/** The bar for long work of the server, whose end nobody knows. */
export function WaitingProgressBar({
  variant,
  durationInSeconds,
  maxPercent,
  easing,
  forceComplete,
  durationLabel = 'This could take up to 30 seconds',
  durationAlign = 'center',
  ...outer
}: WaitingProgressBarProps) {
  const isStill = useReducedMotion();
  const colors = progressVariantConfig[variant];
  return (
    <Box
      accessible
      accessibilityRole="progressbar"
      accessibilityLiveRegion="polite"
      accessibilityState={BUSY}
      {...outer}
      accessibilityLabel={durationLabel}
    >
      <Text.ParagraphRegular align={durationAlign} color={colors.label} mb={2}>
        {durationLabel}
      </Text.ParagraphRegular>
      {isStill ? (
        <Row alignItems="center">
          <ProgressBarFilled percent={STILL_PERCENT} color={colors.bar} />
          <ProgressBarTrack percent={STILL_PERCENT} color={colors.track} />
        </Row>
      ) : (
        <AnimatedProgressBar
          {...{ variant, durationInSeconds, maxPercent, easing, forceComplete }}
        />
      )}
    </Box>
  );
}
