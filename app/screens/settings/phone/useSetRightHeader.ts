/*
 * Reuses the save button's hook with `showClose`, so pressing the header's button runs `onPress`.
 */
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { useSaveHeaderButton } from '~/components/header/useSaveHeaderButton';

export const useSetRightHeader = (
  onPress: () => void,
  setNavigationOptions: SetNavigationOptions,
): void => useSaveHeaderButton({ setNavigationOptions, onSave: onPress, showClose: true });
