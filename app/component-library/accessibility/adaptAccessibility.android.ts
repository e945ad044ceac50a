import type { ViewProps } from 'react-native';

/**
 * Native views take the accessibility properties as they are. React Native leaves a view without a
 * look of its own out of the native tree, even one that announces its changes. Nothing would be
 * announced then.
 */
export const adaptAccessibility = <Props extends object>(props: Props): Props =>
  (props as ViewProps).accessibilityLiveRegion ? { ...props, collapsable: false } : props;
