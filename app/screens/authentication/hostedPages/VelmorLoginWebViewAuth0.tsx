/*
 * Shows the sign-in page for one attempt and completes the sign-in when the page reaches its
 * callback URL. The phase runs from `loading` to `loaded`, back to `loading` during the exchange,
 * and to `hidden` before `onLogin` is called. A failed exchange or login asks the parent for a new
 * attempt, whereas a page that cannot load is passed to `onError`.
 */
import { useRef, useState } from 'react';
import { Box, Pressable, ScreenLoader, Text } from '~/component-library';
import { useSystemBackOnPage } from '~/components/webView/useSystemBackOnPage';
import type { WebViewHandle } from '~/platform/webView/types';
import { handleOauthWebviewCallback } from '~/sso/handleOauthWebviewCallback';
import type { InitialSsoData } from '~/sso/oauth';
import { useIsMounted } from '~/utilities/react/useIsMounted';
import { reportCallbackError } from './reportCallbackError';
import { reportPageError } from './reportPageError';
import { SignOnWebView } from './SignOnWebView';

interface Props {
  initialSsoData: InitialSsoData;
  onLogin: () => Promise<void> | void;
  onError?: () => void;
  /** Starts a new attempt to sign in. */
  onResetState: () => void;
}

/** Whether the sign-in would break if the user went back from the page at `url`. */
const isPointOfNoReturn = (url: string) => /^[^?#]*(?:\/mfa-|\/authorize\/resume)/.test(url);

/**
 * Belongs to a single attempt. `VelmorLogin` removes it when it starts over and uses the code
 * verifier as its key, so the next attempt begins with fresh state and nothing is reset here.
 */
export function VelmorLoginWebViewAuth0({ initialSsoData, onLogin, onError, onResetState }: Props) {
  const page = useRef<WebViewHandle>(null);
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'hidden'>('loading');
  const [canGoBack, setCanGoBack] = useState(false);
  // While the app completes the sign-in, Android's back button must not return to an earlier web
  // page.
  useSystemBackOnPage(page, canGoBack && phase === 'loaded');
  const isMounted = useIsMounted();

  // Handles failures of the exchange, an exception in `onLogin` and a rejected promise from it
  // separately, because they are not reported alike.
  const finish = async (url: string) => {
    setPhase('loading');
    try {
      // A false result ends the sign-in here, without an error and without a new attempt.
      if (!(await handleOauthWebviewCallback(url, initialSsoData, isMounted))) return;
    } catch (error) {
      reportCallbackError(error, 'handleOauthWebviewCallback');
      onResetState();
      return;
    }
    // Removes the page before `onLogin` runs, so it cannot be used again while the app continues.
    setPhase('hidden');
    // Declared outside the `try`, so that the call and the wait for its promise have separate
    // `catch` blocks.
    let login: Promise<void> | void;
    try {
      login = onLogin();
    } catch {
      // Starts a new attempt without an error message, because `LoginSSO` shows one before it
      // throws the error.
      onResetState();
      return;
    }
    try {
      await login;
    } catch (error) {
      reportCallbackError(error, 'onLogin');
      onResetState();
    }
  };

  // Must stay below the hooks, because React needs them to run in the same order in every render.
  if (phase === 'hidden') return null;
  return (
    <Box flex={1}>
      {canGoBack && (
        <Pressable
          accessibilityRole="button"
          onPress={() => page.current?.goBack()}
          ph={3}
          pv={1.5}
          bb={1}
          borderColor="qz-color-border-default"
        >
          <Text.ParagraphXLarge>Back</Text.ParagraphXLarge>
        </Pressable>
      )}
      <Box flex={1}>
        <SignOnWebView
          ref={page}
          title="Log in to your Velmor account"
          attempt={initialSsoData}
          style={{ flex: 1 }}
          onLoadEnd={() => setPhase('loaded')}
          onNavigationStateChange={(navigated) =>
            setCanGoBack(navigated.canGoBack && !isPointOfNoReturn(navigated.url))
          }
          onError={(error) => {
            reportPageError(error);
            onError?.();
          }}
          onCallback={(url) => void finish(url)}
          onCallbackError={(error) => {
            reportCallbackError(error, 'handleOauthWebviewCallback');
            onResetState();
          }}
        />
        <ScreenLoader loading={phase === 'loading'} />
      </Box>
    </Box>
  );
}
