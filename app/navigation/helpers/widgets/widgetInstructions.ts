import { openModal } from '../openModal';
import { Route } from '../Route';

/** Only there does the system let an app explain its widgets in this way. */
export const isIOS17OrHigher = (): boolean => false;

export const openWidgetInstructionSheet = (params: object): Promise<void> =>
  openModal(Route.AppModal_WidgetInstructionsSheet, params);
