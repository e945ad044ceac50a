import { useState } from 'react';
import { ContentRowExpandableUI, type ContentRowExpandableUIProps } from './ContentRowExpandableUI';

export interface ContentRowExpandableProps extends Omit<
  ContentRowExpandableUIProps,
  'open' | 'toggleOpen'
> {
  /** Whenever it becomes another boolean, the row follows. */
  isOpenByDefault?: boolean | null | undefined;
  /** Told before the row changes. */
  onToggleOpen?: ((isOpen: boolean) => void) | undefined;
}

/** A row that opens to show more under it. */
export function ContentRowExpandable({
  isOpenByDefault,
  onToggleOpen,
  ...row
}: ContentRowExpandableProps) {
  const [open, setOpen] = useState(isOpenByDefault ?? false);
  const [followed, setFollowed] = useState(isOpenByDefault);
  if (followed !== isOpenByDefault) {
    setFollowed(isOpenByDefault);
    if (typeof isOpenByDefault === 'boolean') setOpen(isOpenByDefault);
  }
  const toggleOpen = () => {
    onToggleOpen?.(!open);
    setOpen(!open);
  };
  return <ContentRowExpandableUI {...row} open={open} toggleOpen={toggleOpen} />;
}
