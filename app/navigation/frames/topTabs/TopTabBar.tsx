import {
  MaterialTopTabBar,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { useWindowDimensions } from 'react-native';
import { labelTabs } from './labelTabs';

/**
 * Uses the width of the window for the first render, when the tab bar's own width is still 0.
 * Otherwise, the tabs would overlap.
 */
export function TopTabBar({ layout, descriptors, ...props }: MaterialTopTabBarProps) {
  const { width } = useWindowDimensions();
  return (
    <MaterialTopTabBar
      {...props}
      layout={layout.width > 0 ? layout : { ...layout, width }}
      descriptors={labelTabs(descriptors)}
    />
  );
}
