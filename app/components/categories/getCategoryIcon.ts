import type { ColorName, IconContainedProps } from '~/component-library';

/** A category's disc. Its colour is a text of the API, which the disc resolves in its own theme. */
export const getCategoryIcon = (iconKey: string, color: string | undefined) =>
  ({
    name: iconKey,
    variant: 'spendingCategory',
    containerColor: color as ColorName | undefined,
  }) satisfies IconContainedProps;
