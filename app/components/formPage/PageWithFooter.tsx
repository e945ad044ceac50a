import {
  Box,
  type BoxProps,
  ScrollBoxWithFooter_Deprecated,
  type ScrollBoxWithFooterProps,
} from '~/component-library';

interface Props extends ScrollBoxWithFooterProps {
  /** Between the buttons. */
  footerGap?: BoxProps['gap'];
}

/** A page that scrolls if it must, over buttons that stay. */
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
