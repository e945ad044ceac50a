/*
 * Shows the "Select All" checkbox, memoized so that unchanged props, including the `onChange`
 * function, skip a render.
 */
import { memo } from 'react';
import { ContentRowSelectable } from '~/component-library';

interface Props {
  selected: boolean;
  onChange: () => void;
}

export const SelectAllRow = memo(function SelectAllRow({ selected, onChange }: Props) {
  return (
    <ContentRowSelectable label="Select All" input="checkbox" formProps={{ selected, onChange }} />
  );
});
