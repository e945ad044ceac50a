/*
 * Gives the steps of the enrollment flow a common layout: an optional illustration, a heading, an
 * optional paragraph and the step's own content, above a separate footer.
 */
import type { ReactNode } from 'react';
import { Box, ScrollBoxWithFooter_Deprecated, Text } from '~/component-library';

interface Props {
  illustration?: ReactNode;
  heading: string;
  paragraph?: string;
  children?: ReactNode;
  /**
   * Required, so that each step decides on its buttons. A step without any passes null.
   */
  footer: ReactNode;
}

export const EnrollmentStep = ({ illustration, heading, paragraph, children, footer }: Props) => (
  <ScrollBoxWithFooter_Deprecated
    color="qz-color-surface-subtle"
    footerColor="qz-color-surface-subtle"
    footer={
      <Box ph={3} gap={2}>
        {footer}
      </Box>
    }
  >
    <Box ph={3} pt={1} pb={3} gap={3}>
      {illustration}
      <Box gap={1.5}>
        <Text.HeadingLarge accessibilityRole="header">{heading}</Text.HeadingLarge>
        {paragraph ? (
          <Text.ParagraphLarge color="qz-color-text-subtle">{paragraph}</Text.ParagraphLarge>
        ) : null}
      </Box>
      {children}
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);
