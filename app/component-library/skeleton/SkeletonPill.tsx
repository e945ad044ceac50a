import { SkeletonBox, type SkeletonBoxProps } from './SkeletonBox';

/** The placeholder for a button. If its width equals its height, it is a circle. */
export const SkeletonPill = (props: SkeletonBoxProps) => (
  <SkeletonBox borderRadius="qz-dimension-border-radius-round" {...props} />
);
