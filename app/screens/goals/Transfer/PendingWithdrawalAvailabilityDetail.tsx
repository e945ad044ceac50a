/*
 * Explains when a pending withdrawal should arrive. The texts come from
 * createPendingAvailabilityContent, and the buttons close the detail or open the article about
 * transfer times.
 */
import { Box, Button, Text } from '~/component-library';
import { createPendingAvailabilityContent } from './createPendingAvailabilityContent';
import { openFinancialGoalWithdrawalBlog } from './openFinancialGoalWithdrawalBlog';

interface Props {
  pendingAvailabilityDate: string | null | undefined;
  onClose: () => void;
}

export function PendingWithdrawalAvailabilityDetail({ pendingAvailabilityDate, onClose }: Props) {
  const content = createPendingAvailabilityContent(pendingAvailabilityDate);
  // No content is returned for a missing or unreadable date. The whole detail is then left out,
  // including its Done button, so the caller has to cope with an empty result.
  if (!content) return null;
  return (
    <Box p={3} gap={2}>
      <Text.HeadingXXSmall size={16} accessibilityRole="header">
        {content.title}
      </Text.HeadingXXSmall>
      <Text.ParagraphRegular color="qz-color-text-subtle">{content.detail}</Text.ParagraphRegular>
      <Text.ParagraphRegular color="qz-color-text-subtle">{content.caveat}</Text.ParagraphRegular>
      <Button label="Done" onPress={onClose} />
      <Button
        variant="secondary"
        label="More about transfers"
        iconRight="exit"
        onPress={openFinancialGoalWithdrawalBlog}
      />
    </Box>
  );
}
