/*
 * Draws one category as a checkbox row with its icon in the category's base color, and sends a tap
 * to the parent as a function that changes the selected ids.
 */
import { memo } from 'react';
import { ContentRowSelectable } from '~/component-library';
import { getCategoryIcon } from '~/components/categories/getCategoryIcon';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { toggleId } from '../toggleId';
import { CategoryRowFragmentFragmentDoc } from './CategoryRow.generated';

interface Props {
  category: FragmentType<typeof CategoryRowFragmentFragmentDoc>;
  setCategoryIds: (change: (ids: readonly string[]) => readonly string[]) => void;
  hasBorder: boolean;
  isSelected: boolean;
}

export const CategoryRow = memo(function CategoryRow({
  category,
  setCategoryIds,
  hasBorder,
  isSelected,
}: Props) {
  const { id, label, iconKey, colors } = getFragment(CategoryRowFragmentFragmentDoc, category);
  return (
    <ContentRowSelectable
      input="checkbox"
      label={label}
      border={hasBorder}
      icon={getCategoryIcon(iconKey, colors.base)}
      formProps={{
        selected: isSelected,
        // `toggleId` gets the current ids from the state setter, not from a prop, so rows that
        // keep their `isSelected` can stay memoized when another row is tapped.
        onChange: () => setCategoryIds((ids) => toggleId(ids, id)),
      }}
    />
  );
});
