import type { HeaderOptions } from '~/components/header/useHeaderOptions';
import { useBareHeader } from './useBareHeader';
import { withBackButton } from './withBackButton';

/** The header of a flow's inner screens: a centred title behind a back arrow. */
export function useFlowHeader() {
  const header = useBareHeader();
  return (screen: Parameters<typeof withBackButton>[0]): HeaderOptions => ({
    ...header,
    headerTitleAlign: 'center',
    ...withBackButton(screen),
  });
}
