/*
 * Lays out a title, a description and a “Learn More” button, and closes nothing itself, so
 * onLearnMore has to do everything that the press requires.
 */
import type { ReactNode } from 'react';
import { Box, Button, Text } from '~/component-library';

interface Props {
  title: string;
  /** Text that may contain links. */
  description: ReactNode;
  onLearnMore: () => void;
}

export const InstitutionStatusInfoModal = ({ title, description, onLearnMore }: Props) => (
  <Box p={1} gap={2}>
    <Text.HeadingXXSmall accessibilityRole="header">{title}</Text.HeadingXXSmall>
    <Text.ParagraphLarge color="qz-color-text-subtle">{description}</Text.ParagraphLarge>
    <Button label="Learn More" onPress={onLearnMore} />
  </Box>
);
