/*
 * Draws a progress bar with words placed under it, and a version of it for credit utilization. The
 * latter turns a proportion into a whole percentage, takes its colour variant from the assessment
 * and passes the standard labels on to the general bar.
 */
import { Box, type ColorName, ProgressBar, type ProgressBarProps, Text } from '~/component-library';
import {
  getUtilizationAssessment,
  UTILIZATION_PROGRESS_LABELS,
} from '~/models/credit/grades/utilization';

interface PositionedLabel {
  label: string;
  /**
   * Where the label's centre lies, in percent of the bar's width. Values below 5 are raised to 5,
   * so on a bar 300 wide a label at 0 is centred at 15.
   */
  positionPercent: number;
  color?: ColorName;
}

/** Wider than any of the words, so that none is broken on a narrow bar. */
const LABEL_WIDTH = 80;

/** The labels take no height: the caller leaves room under the bar. */
export const MarkedProgressBar = ({
  positionedLabels = [],
  ...bar
}: ProgressBarProps & { positionedLabels?: readonly PositionedLabel[] }) => (
  <Box>
    <ProgressBar {...bar} />
    <Box>
      {positionedLabels.map(({ label, positionPercent, color = 'qz-color-text-subtle' }) => (
        <Box
          key={label}
          position="absolute"
          top={8}
          left={`${Math.max(5, positionPercent)}%`}
          width={LABEL_WIDTH}
          style={{ marginLeft: -LABEL_WIDTH / 2 }}
          alignItems="center"
        >
          <Text.CaptionRegular color={color}>{label}</Text.CaptionRegular>
        </Box>
      ))}
    </Box>
  </Box>
);

interface Props extends ProgressBarProps {
  /**
   * A proportion, not a percentage: 0.347 is shown as 35. Null, undefined and NaN all give an
   * empty bar.
   */
  utilizationProportion?: number | null | undefined;
  isNet?: boolean;
  hideLabels?: boolean;
}

/**
 * The order of the props matters: a caller may replace the accessibility label, which stands
 * before the spread, but not the progress, variant or labels, which come after it.
 */
export const CreditUtilizationProgressBar = ({
  utilizationProportion = 0,
  isNet = false,
  hideLabels = false,
  ...bar
}: Props) => (
  <MarkedProgressBar
    accessibilityLabel="Share of the limit in use"
    {...bar}
    progress={
      Number.isFinite(utilizationProportion) ? Math.round(100 * (utilizationProportion ?? 0)) : 0
    }
    variant={getUtilizationAssessment({ utilizationProportion, isNet }).progressVariant}
    positionedLabels={hideLabels ? [] : UTILIZATION_PROGRESS_LABELS}
  />
);
