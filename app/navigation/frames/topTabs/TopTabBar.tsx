import {
  MaterialTopTabBar,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { useWindowDimensions } from 'react-native';
import { labelTabs } from './labelTabs';

/**
 * Uses the width of the window at first, because the tab bar knows its own width only after the
 * first render. Until then, its tabs would overlap.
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
