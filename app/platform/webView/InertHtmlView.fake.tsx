import { View } from 'react-native';
import type { InertHtmlViewProps } from './types';

/** Loads nothing. Tests find the view by its title and call its props. */
export function InertHtmlView(props: InertHtmlViewProps) {
  return <View {...props} ref={undefined} accessibilityLabel={props.title} />;
}
