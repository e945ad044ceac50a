/*
 * Shows the sign-up pages inside the app’s own scroll view and exchanges the code that they return
 * for tokens. The state lives in this component, which outlasts an attempt, so starting over has
 * to reset it. The header’s back button and Android’s both follow `canGoBack`, which the web view
 * reports after each navigation. `onSignupComplete` runs only after a successful exchange.
 */
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import {
  BackButton_Deprecated,
  Box,
  KeyboardScrollBox,
  ScreenLoader,
  Toast,
} from '~/component-library';
import type { Names } from '~/components/authentication/AuthUtils';
import { useSystemBackOnPage } from '~/components/webView/useSystemBackOnPage';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import type { WebViewHandle } from '~/platform/webView/types';
import { handleOauthWebviewCallback } from '~/sso/handleOauthWebviewCallback';
import type { InitialSsoData } from '~/sso/oauth';
import { useIsMounted } from '~/utilities/react/useIsMounted';
import { escapeName } from './escapeName';
import { reportCallbackError } from './reportCallbackError';
import { reportPageError } from './reportPageError';
import { SignOnWebView } from './SignOnWebView';
import { useSsoAttempt } from './useSsoAttempt';

interface Props {
  email: string;
  names?: Names;
  navigation: Pick<AppNavigation, 'setOptions' | 'goBack'>;
  /** Called after the app has stored the sign-in tokens of the new Velmor account. */
  onSignupComplete: () => Promise<void> | void;
}

/**
 * Added to each error report from this screen. `as const` keeps the type `true`, which the report
 * functions require, instead of `boolean`.
 */
const AUTH0 = { auth0: true } as const;

const showFailure = () =>
  Toast.show({
    variant: 'warning',
    description: 'There was an error during signup. Please try again',
  });

/** Shows the web pages on which the user creates a Velmor account. */
export function VelmorSignup({ email, names, navigation, onSignupComplete }: Props) {
  const page = useRef<WebViewHandle>(null);
  const [isLoaded, setIsLoaded] = useState(false);
  const [canGoBack, setCanGoBack] = useState(false);
  // Stays 0 until the page reports its height. The web view does not scroll itself, so its box
  // must be as tall as the page for the outer scroll view to reach all of it.
  const [height, setHeight] = useState(0);
  const isMounted = useIsMounted();
  const { attempt, startOver } = useSsoAttempt(
    {
      kind: 'signup',
      email,
      firstName: escapeName(names?.firstName),
      lastName: escapeName(names?.lastName),
    },
    () => {
      // Without an attempt there is no page to show, so the app leaves the screen and explains why
      // in a toast.
      showFailure();
      navigation.goBack();
    },
  );

  // Goes back one web page if there is one, and otherwise leaves the screen.
  const goBack = useCallback(() => {
    if (canGoBack) page.current?.goBack();
    else navigation.goBack();
  }, [canGoBack, navigation]);
  // Installs the button again whenever `goBack` changes. Otherwise the header would keep a
  // function with an old `canGoBack`.
  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <BackButton_Deprecated onPress={goBack} /> });
  }, [navigation, goBack]);
  useSystemBackOnPage(page, canGoBack);

  // Unlike in `VelmorLogin`, only the web view is replaced. Without these resets, the loader would
  // stay hidden and the back buttons would act on a page that is gone.
  const restart = () => {
    setIsLoaded(false);
    setCanGoBack(false);
    startOver();
  };

  // `finished` is the attempt whose page returned the code, so the exchange uses the data that
  // belongs to that code.
  const finish = async (url: string, finished: InitialSsoData) => {
    setIsLoaded(false);
    try {
      if (!(await handleOauthWebviewCallback(url, finished, isMounted))) return;
    } catch (error) {
      reportCallbackError(error, 'handleOauthWebviewCallback', AUTH0);
      // The error is reported even if the user has left, but a toast would then appear over an
      // unrelated screen.
      if (!isMounted()) return;
      restart();
      showFailure();
      return;
    }
    await onSignupComplete();
  };

  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      {attempt && (
        <KeyboardScrollBox keyboardShouldPersistTaps="handled" safeBottom flex={1}>
          <Box height={height}>
            <SignOnWebView
              key={attempt.codeVerifier}
              ref={page}
              title="Create your Velmor account"
              attempt={attempt}
              scrollEnabled={false}
              onHeightChanged={setHeight}
              onLoadEnd={() => setIsLoaded(true)}
              onNavigationStateChange={(navigated) => setCanGoBack(navigated.canGoBack)}
              onError={(error) => {
                reportPageError(error, AUTH0);
                // Without this message, the screen would stay empty, because a page that fails to
                // load has no height.
                showFailure();
              }}
              onCallback={(url) => void finish(url, attempt)}
              onCallbackError={(error) => {
                reportCallbackError(error, 'handleOauthWebviewCallback', AUTH0);
                restart();
              }}
            />
          </Box>
        </KeyboardScrollBox>
      )}
      <ScreenLoader loading={!attempt || !isLoaded} />
    </Box>
  );
}
