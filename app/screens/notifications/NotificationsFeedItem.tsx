/*
 * Lays out one row of the notifications page: logo, title, message with an optional time, and
 * buttons below. With a `tapAction` the row itself can be pressed and its texts are joined into
 * the accessibility hint; without one the same content is shown plain. An empty time leaves out
 * its separator too.
 */
import type { ReactNode } from 'react';
import { Box, Pressable, Row, Text } from '~/component-library';

/**
 * Width of the logo column. Callers import it to draw their logos at the same size, so that the
 * logo fills the column.
 */
export const LOGO_SIZE = 40;

interface Props {
  title: string;
  message: string;
  timestamp?: string | undefined;
  logo: ReactNode;
  action?: ReactNode;
  tapAction?: (() => void) | undefined;
}

export function NotificationsFeedItem({
  title,
  message,
  timestamp,
  logo,
  action,
  tapAction,
}: Props) {
  const content = (
    <Row gap={2} pt={2} pb={action ? 1.5 : 2}>
      <Box width={LOGO_SIZE}>{logo}</Box>
      <Box flex={1} gap={0.25}>
        <Text.ParagraphLarge weight="medium">{title}</Text.ParagraphLarge>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          {timestamp ? (
            <>
              <Text.ParagraphRegular italic color="qz-color-text-subtle">
                {timestamp}
              </Text.ParagraphRegular>
              {' - '}
            </>
          ) : null}
          {message}
        </Text.ParagraphRegular>
      </Box>
    </Row>
  );
  // The buttons are next to the `Pressable`, because screen readers cannot reach a control inside
  // another one.
  return (
    <>
      {tapAction ? (
        <Pressable
          accessibilityLabel="press notification"
          accessibilityHint={[title, timestamp, message].filter(Boolean).join('. ')}
          onPress={tapAction}
        >
          {content}
        </Pressable>
      ) : (
        content
      )}
      {action ? (
        <Row ml={7} pb={2} gap={1} wrap>
          {action}
        </Row>
      ) : null}
    </>
  );
}
