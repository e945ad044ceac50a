import { useDeviceCohortSlug } from '~/experiments/useDeviceCohortSlug';
import { getStore } from '~/state/store/getStore';
import { useColorSchemeSetting } from '~/state/stores/theme/useColorSchemeSetting';
import { useSetColorSchemeSetting } from '~/state/stores/theme/useSetColorSchemeSetting';

const isNewDevice = () => getStore().getState().session.loginCount === 0;

/** Lets a new device follow its system's colours. A choice that somebody made stays. */
export function useOfferDarkMode(): () => void {
  const setting = useColorSchemeSetting();
  const change = useSetColorSchemeSetting();
  const slug = useDeviceCohortSlug('dark-mode-device', { eligibility: isNewDevice });
  return () => {
    if (slug === 'dark-mode-device_on' && setting === 'unset') change('system');
  };
}
