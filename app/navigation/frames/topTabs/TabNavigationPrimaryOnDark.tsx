import {
  MaterialTopTabBar,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { labelTabs } from './labelTabs';
import { TabBarRule } from './TabBarRule';

/** Tabs across the top of a page, over its dark cover. */
export const TabNavigationPrimaryOnDark = (props: MaterialTopTabBarProps) => (
  <>
    <MaterialTopTabBar {...props} descriptors={labelTabs(props.descriptors)} />
    <TabBarRule color="qz-color-border-translucent" />
  </>
);
