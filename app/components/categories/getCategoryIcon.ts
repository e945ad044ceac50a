import type { ColorName, IconContainedProps } from '~/component-library';

/** Returns the icon of a category. `color` is a design token or a hex code, such as `#2E2D8D`. */
export const getCategoryIcon = (iconKey: string, color: string | undefined) =>
  ({
    name: iconKey,
    variant: 'spendingCategory',
    containerColor: color as ColorName | undefined,
  }) satisfies IconContainedProps;
