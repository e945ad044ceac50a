import {
  MaterialTopTabBar,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { useWindowDimensions } from 'react-native';
import { labelTabs } from './labelTabs';

/** The bar measures itself only after its first drawing, where tabs without a width overlap. */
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
