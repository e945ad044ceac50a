import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { Box } from '~/component-library';
import { TabBarRule } from './TabBarRule';
import { TopTabBar } from './TopTabBar';

/**
 * The usual tab bar at the top of a page. For a dark background, use `TabNavigationPrimaryOnDark`.
 */
export const TabNavigationPrimary = (props: MaterialTopTabBarProps) => (
  <Box backgroundColor="qz-component-screenNavigation-fill-tertiary">
    <TopTabBar {...props} />
    <TabBarRule color="qz-color-border-default" />
  </Box>
);
