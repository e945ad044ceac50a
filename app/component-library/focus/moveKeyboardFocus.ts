import type { ViewRef } from './requestUpdateFocus';

/**
 * Does nothing on purpose. Android moves the focus by itself, and in the browser every screen
 * that opens would take it from the field in which the user has begun to write.
 */
export const moveKeyboardFocus = (_view: ViewRef): void => {};
