/*
 * Draws the top tab bar and a translucent rule with no background, so the page's own background
 * shows through.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { TabBarRule } from './TabBarRule';
import { TopTabBar } from './TopTabBar';

export const TabNavigationPrimaryOnDark = (props: MaterialTopTabBarProps) => (
  <>
    <TopTabBar {...props} />
    <TabBarRule color="qz-color-border-translucent" />
  </>
);
