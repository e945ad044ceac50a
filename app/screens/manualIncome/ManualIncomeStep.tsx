/*
 * Gives the steps of the manual income flow a common layout: a heading and a paragraph above
 * optional content, with the buttons handed to the page as its footer.
 */
import type { ReactNode } from 'react';
import { Box, Text } from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';

interface Props {
  heading: string;
  paragraph: string;
  footer: ReactNode;
  children?: ReactNode;
}

export const ManualIncomeStep = ({ heading, paragraph, footer, children }: Props) => (
  <PageWithFooter footer={footer}>
    <Box ph={3} pt={2} pb={3} gap={2}>
      <Text.HeadingRegular accessibilityRole="header">{heading}</Text.HeadingRegular>
      <Text.ParagraphLarge color="qz-color-text-subtle">{paragraph}</Text.ParagraphLarge>
    </Box>
    {children}
  </PageWithFooter>
);
