/*
 * Chooses the icon for a tab, and adds a badge to the tabs that have a badge key. The table of
 * icons decides which path a route takes: with a key, the icon's props go to the badge component,
 * and otherwise straight to `Icon`. Both paths share the same name and color.
 */
import { Badge, Icon, type IconName, type IconProps } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import {
  useIsOnboardingTabBadgeVisible,
  type TabBadgeKey,
} from '~/components/tabBadge/useIsOnboardingTabBadgeVisible';

/**
 * Must have an entry for each route in `bottomTabRoutes` of `getTabRoutes`, because
 * `BottomTabIcon` throws for a route without one.
 */
const ICONS = new Map<Route, { name: IconName; badgeKey?: TabBadgeKey }>([
  [Route.Home_Dashboard, { name: 'dashboard' }],
  [Route.Home_Recurring, { name: 'eventRepeat', badgeKey: 'onboardingTabBadgeRecurring' }],
  [Route.Home_Spending, { name: 'moneyStack', badgeKey: 'onboardingTabBadgeSpending' }],
  [Route.Home_Transactions, { name: 'search' }],
]);

interface BadgeIconProps {
  badgeKey: TabBadgeKey;
  iconProps: IconProps;
}

/**
 * A component of its own, because hooks must not be called conditionally: only tabs with a badge
 * key need this one.
 */
function OnboardingTabBadgeIcon({ badgeKey, iconProps }: BadgeIconProps) {
  const { isVisible } = useIsOnboardingTabBadgeVisible(badgeKey);
  return (
    <Badge
      iconProps={iconProps}
      label="1"
      markSize={18}
      customPosition={{ xAxis: -12, yAxis: -6 }}
      showBadge={isVisible}
    />
  );
}

export function BottomTabIcon({ route, isFocused }: { route: Route; isFocused: boolean }) {
  const entry = ICONS.get(route);
  if (!entry) throw new Error(`${route} has no place in the tab bar`);
  const iconProps: IconProps = {
    name: entry.name,
    color: isFocused ? 'qz-component-tabBar-icon-selected' : 'qz-color-icon-subtle',
  };
  return entry.badgeKey ? (
    <OnboardingTabBadgeIcon badgeKey={entry.badgeKey} iconProps={iconProps} />
  ) : (
    <Icon {...iconProps} />
  );
}
