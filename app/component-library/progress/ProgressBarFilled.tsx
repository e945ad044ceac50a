/*
 * Draws the filled part of a progress bar.
 */
import { Box } from '../primitives/Box';
import type { ColorName } from '../tokens/ColorName';

const ROUND = 'qz-dimension-border-radius-round';
const LEFT_ROUND = { topLeft: ROUND, bottomLeft: ROUND } as const;

interface Props {
  /** How much of the whole bar is filled, in percent. */
  percent: number;
  color: ColorName;
}

/**
 * From 100% on, no track follows, so the right corners are round, too. `maxWidth` keeps a value
 * such as 121.6% within the bar.
 */
export const ProgressBarFilled = ({ percent, color }: Props) => (
  <Box
    style={{ width: `${percent}%` }}
    maxWidth="100%"
    flexShrink={1}
    height={6}
    backgroundColor={color}
    borderRadius={percent >= 100 ? ROUND : LEFT_ROUND}
  />
);
