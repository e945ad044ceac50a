import { useCallback, useMemo } from 'react';
import { authBrowser } from '~/platform/authBrowser/authBrowser';
import { setAndroidMiscBackground } from '~/state/slices/appState/setAndroidBackground';
import { createResultUrlHandler, type ResultHandlers } from './createResultUrlHandler';
import { useHandleResult } from './useHandleResult';

/** Opens a bank's pages and hands on what they return with. */
export function useEmbeddedWebBrowser({ onSuccess, onFailure, onNoMatch }: ResultHandlers) {
  const handleResultUrl = useMemo(
    () => createResultUrlHandler({ onSuccess, onFailure, onNoMatch }),
    [onSuccess, onFailure, onNoMatch],
  );
  const { handleResult } = useHandleResult({ handleResultUrl });

  const openEmbeddedWebBrowser = useCallback(
    async (url: string) => {
      // Logging in to a bank takes longer than a glance at another app, after which this one locks.
      setAndroidMiscBackground(true);
      await authBrowser.open(url);
      return handleResult();
    },
    [handleResult],
  );
  return { openEmbeddedWebBrowser };
}
