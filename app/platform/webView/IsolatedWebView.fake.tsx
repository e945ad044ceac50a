import { View } from 'react-native';
import type { IsolatedWebViewProps } from './types';

/** Loads nothing. A test finds it by its title and calls its properties. */
export function IsolatedWebView(props: IsolatedWebViewProps) {
  return <View {...props} ref={undefined} accessibilityLabel={props.title} />;
}
