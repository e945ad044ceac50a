/**
 * Holds the tag list's selection as one flag per listed tag plus a "select all" flag. Toggling a
 * row derives "select all" again from the row flags, whereas toggling "select all" writes its new
 * value to each row, so the two stay in agreement.
 */
export interface TagSelection {
  selectedTags: Readonly<Record<string, boolean>>;
  selectAllChecked: boolean;
}

export type TagSelectionAction =
  { type: 'checkedSelectAll' } | { type: 'checkedRow'; tagId: string };

export const tagsIdsToDict = (
  ids: readonly string[],
  isSelected: boolean,
): Record<string, boolean> => Object.fromEntries(ids.map((id) => [id, isSelected]));

const select = (selectedTags: TagSelection['selectedTags']): TagSelection => ({
  selectedTags,
  selectAllChecked: Object.values(selectedTags).every(Boolean),
});

/**
 * Selects the listed tags that are in `chosenIds`. Ignores chosen tags that are no longer listed,
 * because the user could not deselect them.
 */
export const createTagSelection = (
  listedIds: readonly string[],
  chosenIds: readonly string[],
): TagSelection =>
  select({
    ...tagsIdsToDict(listedIds, false),
    ...tagsIdsToDict(
      chosenIds.filter((id) => listedIds.includes(id)),
      true,
    ),
  });

/**
 * Example: from { a: true, b: false }, pressing b makes both true and so ticks "select all";
 * pressing "select all" next makes both false.
 */
export function reducer(state: TagSelection, action: TagSelectionAction): TagSelection {
  const { selectedTags, selectAllChecked } = state;
  if (action.type === 'checkedRow') {
    return select({ ...selectedTags, [action.tagId]: !selectedTags[action.tagId] });
  }
  return {
    selectAllChecked: !selectAllChecked,
    selectedTags: tagsIdsToDict(Object.keys(selectedTags), !selectAllChecked),
  };
}
