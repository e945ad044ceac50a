import { SkeletonBox, type SkeletonBoxProps } from './SkeletonBox';

/** A text or figure: a box with small corners. */
export const SkeletonBar = (props: SkeletonBoxProps) => (
  <SkeletonBox borderRadius="qz-dimension-border-radius-small" {...props} />
);
