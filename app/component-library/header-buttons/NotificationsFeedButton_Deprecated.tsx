/*
 * Shows a bell in a screen header that opens the notifications modal. The total in the badge count
 * store drives three things at once: the number on the badge, whether the badge is visible, and
 * the hint for screen readers.
 */
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useNotificationsBadgeCountStore } from '~/state/stores/notificationsBadgeCount/useNotificationsBadgeCountStore';
import { Badge } from '../badge/Badge';
import { ScreenHeaderButton_Deprecated } from './ScreenHeaderButton_Deprecated';

const PRESS = 'Press to navigate to the notifications feed.';

/**
 * A count of 1 gives "You have 1 notification, Press to…", and 5 gives "notifications". Zero
 * leaves out the count, just as the badge is hidden then.
 */
const hint = (count: number): string =>
  count > 0 ? `You have ${count} notification${count === 1 ? '' : 's'}, ${PRESS}` : PRESS;

export function NotificationsFeedButton_Deprecated() {
  const count = useNotificationsBadgeCountStore((state) => state.total);
  return (
    <ScreenHeaderButton_Deprecated
      pr={2}
      pv={1}
      accessibilityRole="imagebutton"
      accessibilityLabel="Notifications"
      accessibilityHint={hint(count)}
      testID="notifications"
      hitSlop={{ top: 4, right: 4, bottom: 4, left: 0 }}
      onPress={() => void openModal(Route.AppModal_Notifications)}
    >
      <Badge
        variant="primaryOnDark"
        iconProps={{ name: 'notifications' }}
        label={String(count)}
        showBadge={count > 0}
        customPosition={{ yAxis: -8 }}
      />
    </ScreenHeaderButton_Deprecated>
  );
}
