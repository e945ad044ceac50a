/*
 * Draws the icon and title for the top bar of the notifications page, announced as a header by
 * screen readers.
 */
import { Icon, Row, Text } from '~/component-library';

export const NotificationsFeedHeader = () => (
  <Row alignItems="center" gap={1}>
    <Icon name="notifications" color="qz-color-icon-alwaysLight" />
    <Text.HeadingSmall size={16} color="qz-color-text-alwaysLight" accessibilityRole="header">
      Notifications
    </Text.HeadingSmall>
  </Row>
);
