import {
  MaterialTopTabBar,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { Box } from '~/component-library';
import { labelTabs } from './labelTabs';
import { TabBarRule } from './TabBarRule';

/** Tabs across the top of a page. */
export const TabNavigationPrimary = (props: MaterialTopTabBarProps) => (
  <Box backgroundColor="qz-component-screenNavigation-fill-tertiary">
    <MaterialTopTabBar {...props} descriptors={labelTabs(props.descriptors)} />
    <TabBarRule color="qz-color-border-default" />
  </Box>
);
