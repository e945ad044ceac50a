/*
 * Draws one button for each route in the bar, followed by the "More" button. Both kinds of button
 * combine the navigator's focused route with the menu's open state, so that exactly one of them
 * appears selected. Pressing a route's button closes the menu and then either navigates or, on the
 * selected tab, emits an event to that tab's screen.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { Icon, Row } from '~/component-library';
import type { Route } from '~/navigation/helpers/Route';
import { useIsMoreMenuOpen, useMoreMenuDispatch } from '../moreMenu/MoreMenuProvider';
import { BottomTabButton } from './BottomTabButton';
import { BottomTabIcon } from './BottomTabIcon';
import type { TabBarDetails } from './useTabBarDetails';
import { useTabName } from './useTabName';

interface Props {
  navigation: BottomTabBarProps['navigation'];
  details: TabBarDetails;
}

function RouteButton({ route, navigation, details }: Props & { route: Route }) {
  const label = useTabName(route);
  const isMenuOpen = useIsMoreMenuOpen();
  const closeMenu = useMoreMenuDispatch('close');
  // While the menu is open, no route counts as focused, because the "More" button is selected
  // instead.
  const isFocused = route === details.focusedRoute && !isMenuOpen;

  const press = (): void => {
    closeMenu();
    // `isFocused` still has its value from the last render, although the menu has just been told
    // to close. So a press on the current tab while the menu is open navigates to that tab and
    // emits no `tabPress`.
    if (isFocused) {
      // React Navigation addresses events by the route's key, not by its name.
      const target = details.routeNameToKeyMap[route] ?? '';
      navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
    } else {
      navigation.dispatch(CommonActions.navigate(route));
    }
  };

  return (
    <BottomTabButton
      label={label}
      icon={<BottomTabIcon route={route} isFocused={isFocused} />}
      isFocused={isFocused}
      onPress={press}
    />
  );
}

function MoreButton({ details }: { details: TabBarDetails }) {
  const isMenuOpen = useIsMoreMenuOpen();
  const toggleMenu = useMoreMenuDispatch('toggle');
  // Also selected if the focused tab has no button of its own, such as `Home_Goals`, which is
  // reached through the menu.
  const isFocused = isMenuOpen || !details.bottomTabRoutes.includes(details.focusedRoute);
  return (
    <BottomTabButton
      label="More"
      icon={
        <Icon
          name="menu"
          color={isFocused ? 'qz-component-tabBar-icon-selected' : 'qz-color-icon-subtle'}
        />
      }
      isFocused={isFocused}
      onPress={toggleMenu}
    />
  );
}

export function BottomTabBarRow({ navigation, details }: Props) {
  return (
    <Row
      testID="tab_bar"
      accessibilityRole="tablist"
      backgroundColor="qz-color-fill-default"
      bt={1}
      borderColor="qz-component-tabBar-border"
    >
      {details.bottomTabRoutes.map((route) => (
        <RouteButton key={route} route={route} navigation={navigation} details={details} />
      ))}
      <MoreButton details={details} />
    </Row>
  );
}
