import type { HeaderOptions } from '~/components/header/useHeaderOptions';
import { useBareHeader } from './useBareHeader';
import { withBackButton } from './withBackButton';

/** Returns the header of a flow's inner screens: a centered title and a back arrow. */
export function useFlowHeader() {
  const header = useBareHeader();
  return (screen: Parameters<typeof withBackButton>[0]): HeaderOptions => ({
    ...header,
    headerTitleAlign: 'center',
    ...withBackButton(screen),
  });
}
