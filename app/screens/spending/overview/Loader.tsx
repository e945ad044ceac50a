import { memo, useState } from 'react';
import { Box, SkeletonScreen } from '~/component-library';
import { useTimeout } from '~/utilities/react/useTimeout';
import { Inner, type InnerProps } from './Inner';

const SKELETON_MS = 1000;

type Props = Omit<InnerProps, 'viewer'> & { viewer: InnerProps['viewer'] | null };

/**
 * Shows a skeleton only when the tab first loads. While a new period loads, the old amounts stay
 * visible.
 */
export const Loader = memo(function Loader({ viewer, ...query }: Props) {
  const hasViewer = viewer !== null;
  const [showSkeleton, setShowSkeleton] = useState(!hasViewer);
  useTimeout(() => setShowSkeleton(false), hasViewer ? SKELETON_MS : null);

  if (showSkeleton) return <SkeletonScreen.SpendingWithExposedTimePickerWeek />;
  return (
    <Box flex={1} accessibilityState={{ busy: !hasViewer }}>
      {viewer && <Inner viewer={viewer} {...query} />}
    </Box>
  );
});
