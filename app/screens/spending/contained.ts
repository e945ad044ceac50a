import type { IconName } from '~/component-library';

/** A row's icon on the plain disc. */
export const contained = (name: IconName) =>
  ({ name, containerColor: 'qz-color-fill-iconContainer' }) as const;
