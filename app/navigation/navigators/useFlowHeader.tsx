import type { HeaderOptions } from '~/components/header/useHeaderOptions';
import { useBareHeader } from './useBareHeader';
import { withBackButton } from './withBackButton';

/** Returns `screenOptions` that give each screen of a flow a back arrow and a centered title. */
export function useFlowHeader() {
  const header = useBareHeader();
  return (screen: Parameters<typeof withBackButton>[0]): HeaderOptions => ({
    ...header,
    headerTitleAlign: 'center',
    ...withBackButton(screen),
  });
}
