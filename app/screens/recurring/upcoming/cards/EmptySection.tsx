/*
 * Draws a colored panel with a title, a description and an optional illustration at its lower
 * right edge.
 */
import type { ReactNode } from 'react';
import { Box, type ColorName, Row, Text } from '~/component-library';

interface Props {
  title: string;
  description: string;
  backgroundColor: ColorName;
  /** An illustration next to the text. */
  source?: ReactNode;
  /**
   * Defaults to a light text color, so a caller with a light background must pass a darker one, as
   * the payday view does.
   */
  titleColor?: ColorName;
  /**
   * Has no default here. If left out, the text component receives undefined.
   */
  descriptionColor?: ColorName;
  shadow?: boolean;
}

export const EmptySection = ({
  titleColor = 'qz-color-text-alwaysLight',
  shadow = true,
  ...section
}: Props) => (
  <Row
    borderRadius="qz-dimension-border-radius-medium"
    backgroundColor={section.backgroundColor}
    shadow={shadow}
  >
    <Box flex={1} p={2.5} gap={0.5} justifyContent="center">
      <Text.HeadingXXSmall color={titleColor}>{section.title}</Text.HeadingXXSmall>
      <Text.ParagraphRegular color={section.descriptionColor}>
        {section.description}
      </Text.ParagraphRegular>
    </Box>
    {section.source ? (
      <Box alignSelf="flex-end" p={1} overflow="hidden" borderRadius={{ bottomRight: 8 }}>
        {section.source}
      </Box>
    ) : null}
  </Row>
);
