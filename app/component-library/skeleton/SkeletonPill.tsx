import { SkeletonBox, type SkeletonBoxProps } from './SkeletonBox';

/** A button or, where it is as high as wide, a circle. */
export const SkeletonPill = (props: SkeletonBoxProps) => (
  <SkeletonBox borderRadius="qz-dimension-border-radius-round" {...props} />
);
