/*
 * Shows one subtle message in a card and passes the remaining props to that card.
 */
import { Card, type CardProps, Text } from '~/component-library';

export const MessageCard = ({ message, ...card }: CardProps & { message: string }) => (
  <Card {...card}>
    <Text.ParagraphRegular m={3} color="qz-color-text-subtle">
      {message}
    </Text.ParagraphRegular>
  </Card>
);
