/*
 * Pads the footer of a scrolling page. The page's props come after disablePadding, so a caller can
 * override it.
 */
import {
  Box,
  ScrollBoxWithFooter_Deprecated,
  type ScrollBoxWithFooterProps,
} from '~/component-library';

export const PageWithFooter = ({ footer, ...page }: ScrollBoxWithFooterProps) => (
  <ScrollBoxWithFooter_Deprecated
    disablePadding
    {...page}
    footer={
      <Box ph={3} pt={2}>
        {footer}
      </Box>
    }
  />
);
