/*
 * Frames story content in a card under a title. The inner box clips the content to its rounded
 * corners; only the title gets side margins, so children bring their own.
 */
import type { ReactNode } from 'react';
import { Box, Card, Text } from '~/component-library';

export const StoryCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card variant="secondary" mh={-1}>
    <Box
      overflow="hidden"
      borderRadius="qz-dimension-border-radius-large"
      backgroundColor="qz-color-fill-translucent"
    >
      <Text.LabelSmall mh={3} mt={3} mb={1}>
        {title}
      </Text.LabelSmall>
      {children}
    </Box>
  </Card>
);
