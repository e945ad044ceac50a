import { useState } from 'react';
import { ContentRowExpandableUI, type ContentRowExpandableUIProps } from './ContentRowExpandableUI';

export interface ContentRowExpandableProps extends Omit<
  ContentRowExpandableUIProps,
  'open' | 'toggleOpen'
> {
  /**
   * Whether the row is open at first. If the caller later changes this to true or false, the row
   * opens or closes.
   */
  isOpenByDefault?: boolean | null | undefined;
  /** Called with the new state, before the row opens or closes. */
  onToggleOpen?: ((isOpen: boolean) => void) | undefined;
}

/**
 * An expandable row that stores whether it is open. If the caller stores this instead, use
 * `ContentRowExpandableUI`.
 */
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
