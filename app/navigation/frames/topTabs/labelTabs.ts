import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';

type Descriptors = MaterialTopTabBarProps['descriptors'];

/** Makes screen readers read each tab's text, unless the tab has its own accessibility label. */
export function labelTabs(descriptors: Descriptors): Descriptors {
  const labelled = Object.entries(descriptors).map(([key, descriptor]) => {
    const { tabBarAccessibilityLabel, tabBarLabel } = descriptor.options;
    if (tabBarAccessibilityLabel || typeof tabBarLabel !== 'string') return [key, descriptor];
    const options = { ...descriptor.options, tabBarAccessibilityLabel: tabBarLabel };
    return [key, { ...descriptor, options }];
  });
  return Object.fromEntries(labelled) as Descriptors;
}
