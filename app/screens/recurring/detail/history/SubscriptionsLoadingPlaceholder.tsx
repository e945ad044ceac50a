/*
 * Imitates the layout of the charge screen while it loads: a label, a bar graph and seven
 * transaction rows.
 */
import {
  SkeletonBarGraph,
  SkeletonContentRow,
  SkeletonLabelValue,
  SkeletonScreen,
} from '~/component-library';

const ROWS = [1, 2, 3, 4, 5, 6, 7];

export const SubscriptionsLoadingPlaceholder = () => (
  <SkeletonScreen>
    <SkeletonLabelValue />
    <SkeletonBarGraph />
    {ROWS.map((row) => (
      <SkeletonContentRow key={row} variant="b" />
    ))}
  </SkeletonScreen>
);
