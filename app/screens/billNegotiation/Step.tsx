/*
 * Arranges the shared layout of the negotiation's pages around `PageWithFooter`. Props other than
 * `footer`, `children` and `scrollRef` go straight to `ScreenTitle`, so a new prop meant for
 * something else must be taken out first.
 */
import type { ReactNode } from 'react';
import {
  Box,
  ScreenTitle,
  type ScreenTitleProps,
  type ScrollBoxWithFooterProps,
} from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';

interface Props
  extends
    Pick<ScreenTitleProps, 'title' | 'description' | 'align' | 'pictogram'>,
    Pick<ScrollBoxWithFooterProps, 'scrollRef'> {
  footer: ReactNode;
  children?: ReactNode;
}

/** A page with a title, content that scrolls, and buttons that stay visible. */
export const Step = ({ footer, children, scrollRef, ...title }: Props) => (
  <PageWithFooter scrollRef={scrollRef} footerGap={1.5} footer={footer}>
    <Box ph={3} pt={1} pb={3} gap={3}>
      <ScreenTitle {...title} />
      {children}
    </Box>
  </PageWithFooter>
);
