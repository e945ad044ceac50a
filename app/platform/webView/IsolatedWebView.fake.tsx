import { View } from 'react-native';
import type { IsolatedWebViewProps } from './types';

/** Loads nothing. Tests find the view by its title and call its props. */
export function IsolatedWebView(props: IsolatedWebViewProps) {
  return <View {...props} ref={undefined} accessibilityLabel={props.title} />;
}
