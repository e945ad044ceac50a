import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { TabBarRule } from './TabBarRule';
import { TopTabBar } from './TopTabBar';

/** Tabs across the top of a page, over its dark cover. */
export const TabNavigationPrimaryOnDark = (props: MaterialTopTabBarProps) => (
  <>
    <TopTabBar {...props} />
    <TabBarRule color="qz-color-border-translucent" />
  </>
);
