/*
 * Renders one category as a checkbox row in the transaction filter. The row keeps no selection
 * itself: it is told whether it is selected, and asks the owner of the ids to change them.
 */
import { memo } from 'react';
import { ContentRowSelectable, CVColor, useTheme } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { toggleId } from '../toggleId';
import { CategoryRowFragmentFragmentDoc } from './CategoryRow.generated';

interface Props {
  category: FragmentType<typeof CategoryRowFragmentFragmentDoc>;
  setCategoryIds: (change: (ids: readonly string[]) => readonly string[]) => void;
  hasBorder: boolean;
  isSelected: boolean;
}

/**
 * memo skips rows whose props are unchanged, which works only while setCategoryIds stays the same
 * function, as a state setter does.
 */
export const CategoryRow = memo(function CategoryRow({
  category,
  setCategoryIds,
  hasBorder,
  isSelected,
}: Props) {
  const theme = useTheme();
  const { id, label, iconKey, colors } = getFragment(CategoryRowFragmentFragmentDoc, category);
  return (
    <ContentRowSelectable
      input="checkbox"
      label={label}
      border={hasBorder}
      icon={{
        name: iconKey,
        variant: 'spendingCategory',
        containerColor: CVColor.render(colors.base, theme),
      }}
      formProps={{
        selected: isSelected,
        // Toggles against the ids at the time of the update, so quick presses on several rows all
        // count, and the row does not need the list as a prop.
        onChange: () => setCategoryIds((ids) => toggleId(ids, id)),
      }}
    />
  );
});
