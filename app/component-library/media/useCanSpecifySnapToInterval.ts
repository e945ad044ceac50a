import { hardwareKeyboardSetting } from './hardwareKeyboardSetting';

/** Carousels that snap can't be walked through by keyboard, so with one they scroll freely. */
export const useCanSpecifySnapToInterval = (): boolean => !hardwareKeyboardSetting.use();
