/*
 * Shows a web page as a screen; a title in the route parameters overrides the default.
 */
import { WebView } from '~/components/webView/WebView';
import type { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';

export const WebviewScreen = ({ route }: ScreenProps<Route.AppModal_Webview>) => (
  <WebView title="Web page" {...route.params} />
);
