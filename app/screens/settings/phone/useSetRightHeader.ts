import { useSaveHeaderButton } from '~/components/header/useSaveHeaderButton';

export type SetNavigationOptions = Parameters<
  typeof useSaveHeaderButton
>[0]['setNavigationOptions'];

export const useSetRightHeader = (
  onPress: () => void,
  setNavigationOptions: SetNavigationOptions,
): void => useSaveHeaderButton({ setNavigationOptions, onSave: onPress, showClose: true });
