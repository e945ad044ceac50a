import { CVColor, type IconContainedProps } from '~/component-library';

/** A category's disc at the start of a row. */
export const getCategoryIcon = (name: string, color: string): IconContainedProps => ({
  name,
  variant: 'spendingCategory',
  containerColor: CVColor.render(color),
});
