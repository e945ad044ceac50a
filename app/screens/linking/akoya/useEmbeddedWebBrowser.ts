import { useCallback, useMemo } from 'react';
import { authBrowser } from '~/platform/authBrowser/authBrowser';
import { setAndroidMiscBackground } from '~/state/slices/appState/setAndroidBackground';
import { createResultUrlHandler, type ResultHandlers } from './createResultUrlHandler';
import { useHandleResult } from './useHandleResult';

/**
 * Returns a function that opens a bank's website. After the website has closed, one of the three
 * handlers is called.
 */
export function useEmbeddedWebBrowser({ onSuccess, onFailure, onNoMatch }: ResultHandlers) {
  const handleResultUrl = useMemo(
    () => createResultUrlHandler({ onSuccess, onFailure, onNoMatch }),
    [onSuccess, onFailure, onNoMatch],
  );
  const { handleResult } = useHandleResult({ handleResultUrl });

  const openEmbeddedWebBrowser = useCallback(
    async (url: string) => {
      // Gives the user more time before the app locks, because signing in to a bank can take a
      // while.
      setAndroidMiscBackground(true);
      await authBrowser.open(url);
      return handleResult();
    },
    [handleResult],
  );
  return { openEmbeddedWebBrowser };
}
