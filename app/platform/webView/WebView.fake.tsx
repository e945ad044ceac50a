import { View } from 'react-native';
import type { WebViewProps } from './types';

/** Loads nothing. Tests find the view by its title and call its props. */
export function WebView(props: WebViewProps) {
  return <View {...props} ref={undefined} accessibilityLabel={props.title} />;
}
