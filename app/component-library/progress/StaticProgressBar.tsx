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
  /** Captions under the bar. */
  labelLeft?: ReactNode;
  labelRight?: ReactNode;
}

/** 99 % would look finished. */
const ALMOST_FULL = 98.5;

const isText = (label: ReactNode): label is string | number =>
  (typeof label === 'string' && label !== '') || typeof label === 'number';

/** A bar that stands where its progress is. */
export function StaticProgressBar({
  variant,
  progress = 0,
  labelLeft,
  labelRight,
  accessibilityLabel,
  ...outer
}: StaticProgressBarProps) {
  const colors = progressVariantConfig[variant];
  // A share of nothing is no number.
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
        // Captions that don't fit side by side stand one under the other, both at the left.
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
