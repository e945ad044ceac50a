import type { ReactNode } from 'react';
import type { ColorName } from '../tokens/ColorName';
import { ContentRow, type ContentRowProps } from './ContentRow';

export interface ContentRowExpandableUIProps extends Omit<
  ContentRowProps,
  'indicator' | 'spinner' | 'contentPriority' | 'onPress' | 'accessibilityState'
> {
  open: boolean;
  toggleOpen: () => void;
  /** Displayed below the row while it is open. */
  children?: ReactNode | ((controls: { toggleOpen: () => void }) => ReactNode);
  /** Displayed below the row while it is closed. */
  onCloseChildren?: ReactNode;
  /** Whether the row has a border while it is open. Ignored if `border` is set. */
  hasBorderWhenOpen?: boolean | undefined;
  indicatorColor?: ColorName | undefined;
}

/** An expandable row whose caller stores whether it is open. */
export function ContentRowExpandableUI({
  open,
  toggleOpen,
  children,
  onCloseChildren,
  hasBorderWhenOpen = false,
  indicatorColor,
  border = open && hasBorderWhenOpen,
  ...row
}: ContentRowExpandableUIProps) {
  return (
    <>
      <ContentRow
        {...row}
        border={border}
        accessibilityState={{ expanded: open }}
        {...(children && {
          indicator: { name: open ? 'chevronUp' : 'chevronDown', color: indicatorColor },
          onPress: toggleOpen,
        })}
      />
      {!open && onCloseChildren}
      {open && (typeof children === 'function' ? children({ toggleOpen }) : children)}
    </>
  );
}
