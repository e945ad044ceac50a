import { useCallback, useEffect, useRef } from 'react';
import { authBrowser } from '~/platform/authBrowser/authBrowser';
import { externalLinks } from '~/platform/externalLinks/externalLinks';
import { RETURN_TO_APP_DEEPLINK } from './RETURN_TO_APP_DEEPLINK';

/**
 * Stores the link with which a bank's website leads back to the app. After the website has closed,
 * call `handleResult` to pass the link to `handleResultUrl`.
 */
export function useHandleResult({ handleResultUrl }: { handleResultUrl: (url: string) => void }) {
  const returnUrl = useRef<string | null>(null);
  useEffect(
    () =>
      externalLinks.subscribe((url) => {
        if (url.startsWith(RETURN_TO_APP_DEEPLINK)) returnUrl.current = url;
      }),
    [],
  );

  const handleResult = useCallback(() => {
    const linkUrlWasHandled = returnUrl.current !== null;
    if (returnUrl.current !== null) handleResultUrl(returnUrl.current);
    else void authBrowser.waitForLateReturn(RETURN_TO_APP_DEEPLINK).then(handleResultUrl);
    return { linkUrlWasHandled };
  }, [handleResultUrl]);
  return { handleResult };
}
