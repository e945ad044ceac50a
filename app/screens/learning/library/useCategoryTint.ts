/*
 * Derives a category's pale background by laying its base colour, at a set opacity, over a
 * background colour of the current theme.
 */
import { createLightenedContainerColor, useTheme } from '~/component-library';
import { FIN_ED_CATEGORY_COLOR_MAP, type FinEdCategory } from '~/models/learning/vocabulary';

export const useCategoryTint = (category: FinEdCategory) =>
  createLightenedContainerColor({
    baseColor: FIN_ED_CATEGORY_COLOR_MAP[category],
    opacity: 'qz-utility-opacity-transactionDetail-opacity',
    backgroundColor: 'qz-utility-transactionDetail-baseColor',
    theme: useTheme(),
  });
