/*
 * Looks up the supported authentication type once after mounting and renders again with the
 * result. A null `authType` is a finished lookup, unlike `fetching: true`.
 */
import { useEffect, useState } from 'react';
import {
  getSupportedAuthenticationType,
  type SupportedAuthenticationType,
} from './getSupportedAuthenticationType';

export type SupportedAuthentication =
  { fetching: true } | { fetching: false; authType: SupportedAuthenticationType | null };

export function useSupportedAuthenticationType(): SupportedAuthentication {
  const [supported, setSupported] = useState<SupportedAuthentication>({ fetching: true });
  useEffect(() => {
    // The promise can't be cancelled, so this flag drops a result that arrives after unmounting.
    let isShown = true;
    void getSupportedAuthenticationType().then((authType) => {
      if (isShown) setSupported({ fetching: false, authType });
    });
    return () => {
      isShown = false;
    };
  }, []);
  return supported;
}
