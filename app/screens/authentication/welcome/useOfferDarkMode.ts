import { useDeviceCohortSlug } from '~/experiments/useDeviceCohortSlug';
import { getStore } from '~/state/store/getStore';
import { useColorSchemeSetting } from '~/state/stores/theme/useColorSchemeSetting';
import { useSetColorSchemeSetting } from '~/state/stores/theme/useSetColorSchemeSetting';

const isNewDevice = () => getStore().getState().session.loginCount === 0;

/**
 * Part of an experiment on new devices. In the variant `on`, the returned function makes the app
 * follow the system’s color scheme. If the user has already chosen a color scheme, it stays.
 */
export function useOfferDarkMode(): () => void {
  const setting = useColorSchemeSetting();
  const change = useSetColorSchemeSetting();
  const slug = useDeviceCohortSlug('dark-mode-device', { eligibility: isNewDevice });
  return () => {
    if (slug === 'dark-mode-device_on' && setting === 'unset') change('system');
  };
}
