import { View } from 'react-native';
import type { InertHtmlViewProps } from './types';

/** Loads nothing. A test finds it by its title and calls its properties. */
export function InertHtmlView(props: InertHtmlViewProps) {
  return <View {...props} ref={undefined} accessibilityLabel={props.title} />;
}
