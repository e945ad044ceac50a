import type { IconName } from '~/component-library';

/** Returns a row's icon on a round gray background. */
export const toContainedIcon = (name: IconName) =>
  ({ name, containerColor: 'qz-color-fill-iconContainer' }) as const;
