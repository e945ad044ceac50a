/*
 * Thanks the user at the end of the score survey, with a text and picture that depend on the
 * score. The limits below split the scores into three groups, and `onDone` closes the page.
 */
import { Box, Button, Text } from '~/component-library';
import { getAppName } from '~/config/getAppName';
import { ChatBubblesPicture, ConfettiPicture } from '../pictures';

/**
 * Both limits are inclusive: 9 and 10 count as fans, 7 and 8 as content, and 0 to 6 get the
 * remaining text.
 */
const FAN_FROM = 9;
const CONTENT_FROM = 7;

/**
 * The higher limit must be checked first. A score of 8 fails the first check and passes the
 * second; in reverse order, a 9 would stop at the text for 7 and 8.
 */
function getThanks(score: number, app: string): string {
  if (score >= FAN_FROM)
    return `It’s great to hear that you’re a fan of ${app}. Your feedback helps us discover new opportunities to make your experience even better.`;
  if (score >= CONTENT_FROM)
    return `Our goal is to create the best possible product. Your ideas and suggestions play a major role in helping us identify opportunities to improve ${app}.`;
  return `We thrive on feedback and want you to love ${app}. Our team may reach out to learn more about how we can improve our product to exceed your expectations.`;
}

export const NpsDone = ({ score, onDone }: { score: number; onDone: () => void }) => (
  <Box p={3} gap={2}>
    <Box alignItems="center">
      {score >= FAN_FROM ? <ConfettiPicture /> : <ChatBubblesPicture />}
    </Box>
    <Text.LabelLarge align="center" weight="demibold" accessibilityRole="header">
      Thanks for your feedback!
    </Text.LabelLarge>
    <Text.ParagraphRegular mb={2} align="center" color="qz-color-text-subtle">
      {getThanks(score, getAppName())}
    </Text.ParagraphRegular>
    <Button label="Continue" variant="secondary" onPress={onDone} />
  </Box>
);
