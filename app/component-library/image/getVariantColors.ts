import type { Theme } from '../theme/Theme';
import type { ColorName } from '../tokens/ColorName';
import { createLightenedContainerColor } from './createLightenedContainerColor';

export type IconContainedVariant =
  'standardIcon' | 'spendingCategory' | 'nonSpendingCategory' | 'transactionTag';

/**
 * Returns the colors of an icon and its container. Icons of categories and tags are always dark, on
 * a lightened `containerColor`.
 */
export const getVariantColors = (
  theme: Theme,
  variant: IconContainedVariant,
  iconColor: ColorName,
  containerColor: ColorName,
): { iconColor: ColorName; containerColor: ColorName } =>
  variant === 'standardIcon'
    ? { iconColor, containerColor }
    : {
        iconColor: 'qz-color-icon-alwaysDark',
        containerColor: createLightenedContainerColor({
          baseColor: containerColor,
          backgroundColor: 'qz-color-fill-alwaysLight',
          opacity: 'qz-utility-opacity-categoryIconContained-opacity',
          theme,
        }),
      };
