import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { LeftLabelNode } from './LeftLabelNode';
import { ProgressBarFilled } from './ProgressBarFilled';
import { ProgressBarTrack } from './ProgressBarTrack';
import { type ProgressVariant, progressVariantConfig } from './progressVariantConfig';
import { RightLabelNode } from './RightLabelNode';

export interface StaticProgressBarProps extends BoxProps {
  variant: ProgressVariant;
  /** In percent. */
  progress?: number | undefined;
  /** The captions under the bar. */
  labelLeft?: ReactNode;
  labelRight?: ReactNode;
}

/**
 * The percentage of the bar to fill at a progress of 99%. If 99% were filled, the bar would look
 * complete.
 */
const ALMOST_FULL = 98.5;

const isText = (label: ReactNode): label is string | number =>
  (typeof label === 'string' && label !== '') || typeof label === 'number';

/**
 * A progress bar for a known percentage. For waits of unknown length, there is
 * `WaitingProgressBar`.
 */
export function StaticProgressBar({
  variant,
  progress = 0,
  labelLeft,
  labelRight,
  accessibilityLabel,
  ...outer
}: StaticProgressBarProps) {
  const colors = progressVariantConfig[variant];
  // Shows an empty bar for NaN and Infinity, which callers get if they divide by a total of 0.
  const reached = Number.isFinite(progress) ? progress : 0;
  const percent = Math.max(0, reached === 99 ? ALMOST_FULL : reached);
  const captions = [labelLeft, labelRight].filter(isText).join(' ');
  return (
    <Box
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel || captions || undefined}
      accessibilityValue={{ min: 0, max: 100, now: Math.floor(reached) }}
      {...outer}
    >
      <Row alignItems="center">
        {percent > 0 && <ProgressBarFilled percent={percent} color={colors.bar} />}
        {percent < 100 && <ProgressBarTrack percent={percent} color={colors.track} />}
      </Row>
      {(labelLeft || labelRight) && (
        // If the captions don't fit next to each other, the right one wraps to the start of the
        // next line.
        <Row
          alignItems="center"
          justifyContent={labelLeft ? 'flex-start' : 'flex-end'}
          wrap
          mt={0.75}
        >
          <LeftLabelNode labelLeft={labelLeft} textColor={colors.strongLabel} />
          <RightLabelNode labelRight={labelRight} textColor={colors.label} />
        </Row>
      )}
    </Box>
  );
}
