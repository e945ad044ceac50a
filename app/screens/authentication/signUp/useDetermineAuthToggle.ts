import { useMemo } from 'react';
import type { SupportedAuthenticationType } from '~/sso/localAuthentication/getSupportedAuthenticationType';
import { useSupportedAuthenticationType } from '~/sso/localAuthentication/useSupportedAuthenticationType';

/** The way to stay signed in that the sign-up form offers. */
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
