import { useSaveHeaderButton } from '~/components/header/useSaveHeaderButton';

/** `useSaveHeaderButton` from inside a screen's elements. Draws nothing where it stands. */
export function HeaderSaveButtonManager(options: Parameters<typeof useSaveHeaderButton>[0]) {
  useSaveHeaderButton(options);
  return null;
}
