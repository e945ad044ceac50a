/*
 * Holds sample chats and draws one of them as a column of bubbles. The speaker isn't stored with a
 * message but follows from its position, so a chat has to start with the user and keep strict
 * turns.
 */
import { Box, Text } from '~/component-library';

/**
 * Example conversations with the AI Companion, one for each variant of an experiment. The lines
 * alternate between the user and the companion.
 */
export const CONVERSATIONS: Partial<Record<string, string[]>> = {
  accounts: [
    'How much is in my checking account?',
    'You have $1,840. With rent of $1,200 due Friday, that leaves $640.',
    'And in savings?',
    '$5,250, which is $200 more than last month.',
  ],
  subscriptions: [
    'What do my subscriptions cost?',
    'You have 6, for $84 a month. That’s $1,008 a year.',
    'Did any go up?',
    'Your music plan rose from $10.99 to $11.99.',
  ],
  lower: [
    'Which bill could I lower?',
    'Your internet bill went from $60 to $80 a month.',
    'What can I do about it?',
    'You can ask us to negotiate it for you in the app.',
  ],
};

/**
 * The text of a message is also its React key, so no line may occur twice in the same
 * conversation.
 */
export const Conversation = ({ messages }: { messages: string[] }) => (
  <Box
    p={2}
    gap={1.5}
    backgroundColor="qz-color-fill-subtle"
    borderRadius="qz-dimension-border-radius-large"
  >
    <Text.Tracked align="center" color="qz-color-text-subtle">
      Example
    </Text.Tracked>
    {messages.map((message, index) => {
      // Indexes 0 and 2 belong to the user, 1 and 3 to the companion. Two lines in a row from one
      // speaker would swap the sides of the lines after them.
      const isOwn = index % 2 === 0;
      return (
        <Box
          key={message}
          maxWidth="80%"
          ph={2}
          pv={1.25}
          alignSelf={isOwn ? 'flex-end' : 'flex-start'}
          borderRadius="qz-dimension-border-radius-medium"
          backgroundColor={isOwn ? 'qz-color-fill-bold' : 'qz-color-fill-default'}
        >
          <Text.ParagraphRegular color={isOwn ? 'qz-color-text-inverse' : 'qz-color-text-default'}>
            {message}
          </Text.ParagraphRegular>
        </Box>
      );
    })}
  </Box>
);
