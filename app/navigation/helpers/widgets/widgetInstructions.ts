import { openModal } from '../openModal';
import { Route } from '../Route';

/**
 * Whether the phone can show the widget instructions, which need iOS 17. Always false, because the
 * app runs on Android and in browsers.
 */
export const isIOS17OrHigher = (): boolean => false;

export const openWidgetInstructionSheet = (params: object): Promise<void> =>
  openModal(Route.AppModal_WidgetInstructionsSheet, params);
