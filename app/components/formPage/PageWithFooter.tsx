import {
  Box,
  type BoxProps,
  ScrollBoxWithFooter_Deprecated,
  type ScrollBoxWithFooterProps,
} from '~/component-library';

interface Props extends ScrollBoxWithFooterProps {
  footerGap?: BoxProps['gap'];
}

/** A page with fixed buttons at the bottom. The content above them scrolls if necessary. */
export const PageWithFooter = ({ footer, footerGap = 2, ...page }: Props) => (
  <ScrollBoxWithFooter_Deprecated
    keyboardShouldPersistTaps="handled"
    disablePadding
    {...page}
    footer={
      <Box ph={3} pt={2} gap={footerGap}>
        {footer}
      </Box>
    }
  />
);
