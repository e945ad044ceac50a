/*
 * Draws a card that imitates a notification on a phone, with the logo, the app name and the fixed
 * time “now” above the title and the body, and has no press handling of its own.
 */
import { memo } from 'react';
import { Box, Card, LogoMark, Row, Text } from '~/component-library';
import { useAppName } from '~/config/useAppName';

interface Props {
  title: string;
  body: string;
  fullWidth?: boolean;
}

/**
 * Width of the content when `fullWidth` is off; otherwise the content fills its parent.
 */
const NARROW = 300;

/** Shows an example of a notification from the app. */
export const NotificationAlert = memo(function NotificationAlert({
  title,
  body,
  fullWidth = false,
}: Props) {
  const appName = useAppName();
  return (
    <Card>
      <Box width={fullWidth ? '100%' : NARROW} p={2} gap={0.5}>
        <Row alignItems="center" gap={1}>
          <Box width={24} height={24} alignItems="center" justifyContent="center">
            <LogoMark variant="sunbeam" size={18} />
          </Box>
          <Text.CaptionRegular flex={1} uppercase color="qz-color-text-subtle">
            {appName}
          </Text.CaptionRegular>
          <Text.CaptionRegular color="qz-color-text-subtle">now</Text.CaptionRegular>
        </Row>
        <Text.ParagraphRegular weight="demibold">{title}</Text.ParagraphRegular>
        <Text.ParagraphRegular color="qz-color-text-subtle">{body}</Text.ParagraphRegular>
      </Box>
    </Card>
  );
});
