import { useMemo } from 'react';
import type { SupportedAuthenticationType } from '~/sso/localAuthentication/getSupportedAuthenticationType';
import { useSupportedAuthenticationType } from '~/sso/localAuthentication/useSupportedAuthenticationType';

/** The checkbox in the sign-up form with which the user can skip the password next time. */
export type AuthToggle =
  | { toggle: 'none' }
  | { toggle: 'remember-me' }
  | { toggle: 'biometrics'; type: SupportedAuthenticationType };

export function useDetermineAuthToggle(): AuthToggle {
  const supported = useSupportedAuthenticationType();
  return useMemo(() => {
    if (supported.fetching) return { toggle: 'none' };
    const { authType } = supported;
    return authType ? { toggle: 'biometrics', type: authType } : { toggle: 'remember-me' };
  }, [supported]);
}
