/*
 * Lays out a page whose footer stays in place while the title and the content scroll. Whatever
 * props remain after the footer, the children and `scrollRef` are handed to `ScreenTitle`, so a
 * further title prop only has to be added to `Props`.
 */
import type { ReactNode } from 'react';
import {
  Box,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  type ScreenTitleProps,
  type ScrollBoxWithFooterProps,
} from '~/component-library';

interface Props
  extends
    Pick<ScreenTitleProps, 'title' | 'description' | 'align' | 'pictogram'>,
    Pick<ScrollBoxWithFooterProps, 'scrollRef'> {
  footer: ReactNode;
  children?: ReactNode;
}

/** A title over content that scrolls, and buttons that stay. */
export const Step = ({ footer, children, scrollRef, ...title }: Props) => (
  <ScrollBoxWithFooter_Deprecated
    disablePadding
    scrollRef={scrollRef}
    keyboardShouldPersistTaps="handled"
    footer={
      <Box ph={3} pt={2} gap={1.5}>
        {footer}
      </Box>
    }
  >
    <Box ph={3} pt={1} pb={3} gap={3}>
      <ScreenTitle {...title} />
      {children}
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);
