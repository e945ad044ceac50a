import { Box } from '../primitives/Box';
import type { ColorName } from '../tokens/ColorName';

const ROUND = 'qz-dimension-border-radius-round';
const RIGHT_ROUND = { topRight: ROUND, bottomRight: ROUND } as const;

/** The gap after the filled part of the bar, in base units of 8 px. Equals 3 px. */
const GAP = 0.375;

interface Props {
  /** How much of the whole bar is filled, in percent. */
  percent: number;
  color: ColorName;
}

/** The part of the bar that is not filled yet. */
export const ProgressBarTrack = ({ percent, color }: Props) => (
  <Box
    flex={1}
    height={6}
    ml={percent === 0 || percent === 100 ? undefined : GAP}
    overflow="hidden"
    backgroundColor={color}
    borderRadius={percent === 0 ? ROUND : RIGHT_ROUND}
  />
);
