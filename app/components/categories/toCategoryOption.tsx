/*
 * Turns a category into a select option, with its id as the value and an icon element that is
 * ready to render.
 */
import { IconContained } from '~/component-library';
import { getCategoryIcon } from './getCategoryIcon';

interface Category {
  id: string;
  label: string;
  iconKey: string;
  colors: { base: string };
}

export const toCategoryOption = ({ id, label, iconKey, colors }: Category) => ({
  value: id,
  label,
  icon: <IconContained size={24} {...getCategoryIcon(iconKey, colors.base)} />,
});
