/*
 * Offers the switch for the app lock and reports its use. The hook decides whether the device has
 * a usable check, and the row reads the current state from the store and passes changes to
 * `toggleTouchId`.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { ContentRowSelectable } from '~/component-library';
import { toggleTouchId } from '~/sso/localAuthentication/toggleTouchId';
import { useSupportedAuthenticationType } from '~/sso/localAuthentication/useSupportedAuthenticationType';
import { useRedux } from '~/state/store/useRedux';

function AppLockRow({ authType }: { authType: string }) {
  const { name: page } = useRoute();
  const isOn = useRedux((state) => state.session.touchIdEnabled === true);
  // The effect depends on `page` alone, so flipping the switch does not count as another view.
  useEffect(() => {
    trackEvent('Biometrics toggle viewed', { page });
  }, [page]);
  const onToggle = (enabled: boolean): void => {
    trackEvent('Mobile Signup Page Biometric Toggle', { enabled, page });
    toggleTouchId(enabled, page, 'user_toggle');
  };
  return (
    <ContentRowSelectable
      input="switch"
      icon="lock"
      label={`Enable ${authType}`}
      formProps={{ selected: isOn, onToggle }}
    />
  );
}

/**
 * `settingsProfileSecurity` is the switch for the app lock. It is null if the app cannot use the
 * device's fingerprint, face or passcode check.
 */
export function useSettingsProfileSecurity() {
  const supported = useSupportedAuthenticationType();
  // While the supported type is still loading, there is no name for the label, so the row stays
  // hidden.
  const authType = supported.fetching ? null : supported.authType;
  return { settingsProfileSecurity: authType ? <AppLockRow authType={authType} /> : null };
}
