import { useSaveHeaderButton } from '~/components/header/useSaveHeaderButton';

/**
 * Calls `useSaveHeaderButton` as a component, for use among a screen's elements. Renders nothing.
 */
export function HeaderSaveButtonManager(options: Parameters<typeof useSaveHeaderButton>[0]) {
  useSaveHeaderButton(options);
  return null;
}
