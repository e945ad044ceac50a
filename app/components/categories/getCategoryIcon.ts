import type { ColorName, IconContainedProps } from '~/component-library';

/**
 * Returns the icon of a category. `color` is a string from the API, which the icon converts for the
 * current theme.
 */
export const getCategoryIcon = (iconKey: string, color: string | undefined) =>
  ({
    name: iconKey,
    variant: 'spendingCategory',
    containerColor: color as ColorName | undefined,
  }) satisfies IconContainedProps;
