import type { ReactNode } from 'react';
import type { ColorName } from '../tokens/ColorName';
import { ContentRow, type ContentRowProps } from './ContentRow';

export interface ContentRowExpandableUIProps extends Omit<
  ContentRowProps,
  'indicator' | 'spinner' | 'contentPriority' | 'onPress' | 'accessibilityState'
> {
  open: boolean;
  toggleOpen: () => void;
  /** Shown under the row while it is open. */
  children?: ReactNode | ((controls: { toggleOpen: () => void }) => ReactNode);
  /** Shown under the row while it is closed. */
  onCloseChildren?: ReactNode;
  /** Draws the border while open, where `border` is absent. */
  hasBorderWhenOpen?: boolean | undefined;
  indicatorColor?: ColorName | undefined;
}

/** A row that opens, for callers that keep the open state themselves. */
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
