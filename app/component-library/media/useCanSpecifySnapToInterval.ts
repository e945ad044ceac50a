import { hardwareKeyboardSetting } from './hardwareKeyboardSetting';

/**
 * Whether a carousel may snap to its items. With a physical keyboard it must scroll freely, because
 * keys cannot move a carousel that snaps.
 */
export const useCanSpecifySnapToInterval = (): boolean => !hardwareKeyboardSetting.use();
