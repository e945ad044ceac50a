import { openModal } from '../openModal';
import { Route } from '../Route';

/**
 * Always false, because the app runs on Android and in browsers. The widget instructions need iOS
 * 17.
 */
export const isIOS17OrHigher = (): boolean => false;

export const openWidgetInstructionSheet = (params: object): Promise<void> =>
  openModal(Route.AppModal_WidgetInstructionsSheet, params);
