import { SkeletonBox, type SkeletonBoxProps } from './SkeletonBox';

/** The placeholder for a text or a number. */
export const SkeletonBar = (props: SkeletonBoxProps) => (
  <SkeletonBox borderRadius="qz-dimension-border-radius-small" {...props} />
);
