/*
 * Lists learning items as horizontal cards, or shows a message instead if the array is empty. The
 * item ids serve as React keys, so they must be unique within one list.
 */
import { Box, Text } from '~/component-library';
import type { FinEdItem } from '~/components/learning/FinEdItem';
import { FinEdHorizontalContentCard } from './contentCards';

export const NoContent = () => (
  <Box p={4}>
    <Text.LabelSmall align="center" accessibilityRole="text">
      There is currently no content for the filters you selected. Try a different filter to find
      more content.
    </Text.LabelSmall>
  </Box>
);

export const LearningFilteredContentList = ({ content }: { content: FinEdItem[] }) =>
  content.length === 0 ? (
    <NoContent />
  ) : (
    <Box ph={2} pb={3} gap={2}>
      {content.map((item) => (
        <FinEdHorizontalContentCard key={item.id} item={item} entryPoint="AllContent" />
      ))}
    </Box>
  );
