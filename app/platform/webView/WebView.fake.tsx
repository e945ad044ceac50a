import { View } from 'react-native';
import type { WebViewProps } from './types';

/** Loads nothing. A test finds it by its title and calls its properties. */
export function WebView(props: WebViewProps) {
  return <View {...props} ref={undefined} accessibilityLabel={props.title} />;
}
