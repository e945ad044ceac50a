import type { ReactNode } from 'react';
import { Box, Card, Text, useTheme } from '~/component-library';

export function StoryCard({ title, children }: { title: string; children: ReactNode }) {
  // In dark mode, the card must be opaque. Otherwise the glow behind it would make its text hard to
  // read.
  const isDark = useTheme().colorScheme === 'dark';
  return (
    <Card variant="secondary" mh={-1}>
      <Box
        overflow="hidden"
        borderRadius="qz-dimension-border-radius-large"
        backgroundColor={isDark ? 'qz-color-fill-default' : 'qz-color-fill-translucent'}
      >
        <Text.LabelSmall mh={3} mt={3} mb={1}>
          {title}
        </Text.LabelSmall>
        {children}
      </Box>
    </Card>
  );
}
