import { useReducedMotion } from '../media/useReducedMotion';
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import { AnimatedProgressBar, type AnimatedProgressBarProps } from './AnimatedProgressBar';
import { ProgressBarFilled } from './ProgressBarFilled';
import { ProgressBarTrack } from './ProgressBarTrack';
import { progressVariantConfig } from './progressVariantConfig';

export interface WaitingProgressBarProps extends BoxProps, AnimatedProgressBarProps {
  /** The text above the bar. Screen readers announce it, too. */
  durationLabel?: string | undefined;
  durationAlign?: 'center' | 'left' | 'right' | undefined;
}

const BUSY = { busy: true };

/** The fixed percentage to show if the device is set to reduced motion. */
const STILL_PERCENT = 30;

/** A progress bar for waits of unknown length, such as for a response from the service. */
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
  const isReducedMotion = useReducedMotion();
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
      {isReducedMotion ? (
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
