/*
 * Adds the goal, duration and reward rows below the children of a BadgeSheet and passes the
 * remaining props through.
 */
import { type Attributes, ChallengeAttributes } from '../ChallengeAttributes';
import { BadgeSheet, type BadgeSheetProps } from './BadgeSheet';

export const ChallengeSheetTemplate = ({
  goal,
  duration,
  reward,
  children,
  ...sheet
}: BadgeSheetProps & Attributes) => (
  <BadgeSheet {...sheet}>
    {children}
    <ChallengeAttributes {...{ goal, duration, reward }} />
  </BadgeSheet>
);
