/*
 * Draws the picture of a milestone and, if it is locked, a small lock badge over the top left
 * corner.
 */
import { Box, Icon } from '~/component-library';
import type { MilestoneKey } from '~/models/goals/milestones';
import { MilestoneSvg } from '../MilestoneSvg';

interface Props {
  milestoneKey: MilestoneKey;
  achieved: boolean;
  isLocked?: boolean;
}

/**
 * The lock follows `achieved` unless the caller sets it. `UpcomingMilestoneBlock` sets it, so
 * there a milestone can be drawn as achieved and locked at once.
 */
export const MilestoneIcon = ({ milestoneKey, achieved, isLocked = !achieved }: Props) => (
  <Box>
    <MilestoneSvg milestoneKey={milestoneKey} size={64} achieved={achieved} />
    {isLocked && (
      <Box
        position="absolute"
        top={-5}
        left={-5}
        width={24}
        height={24}
        alignItems="center"
        justifyContent="center"
        b={2}
        borderColor="qz-component-badge-border"
        borderRadius="qz-dimension-border-radius-large"
        backgroundColor="qz-color-fill-accent"
      >
        <Icon name="lock" size={14} color="qz-color-icon-subtle" />
      </Box>
    )}
  </Box>
);
