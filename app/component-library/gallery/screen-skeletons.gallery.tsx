import type { ComponentType } from 'react';
import { Box } from '../primitives/Box';
import { SkeletonScreen } from '../skeleton/screens/SkeletonScreen';
import type { GalleryFamily } from './GalleryFamily';
import { toWords } from './toWords';

const ON_COVER = new Set<string>([
  'DebtPaydownPlanProgressRings',
  'RecurringAll',
  'RecurringAllSubManagementV2',
  'SpendingWithExposedTimePickerWeek',
  'Transactions',
]);

/**
 * The height at which each screen is cut off, in px. It is low, because all screens must fit in one
 * screenshot.
 */
const HEIGHT = 580;

const showScreen = ([name, Screen]: [string, ComponentType]) => [
  toWords(name),
  <Box
    key={name}
    maxHeight={HEIGHT}
    overflow="hidden"
    color={ON_COVER.has(name) ? 'qz-color-surface-sunbeam-start' : undefined}
  >
    <Screen />
  </Box>,
];

export const family: GalleryFamily = {
  title: 'Screen skeletons',
  variants: Object.fromEntries(Object.entries(SkeletonScreen).map(showScreen)),
};
