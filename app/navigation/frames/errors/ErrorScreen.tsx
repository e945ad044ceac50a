/*
 * Shows the page that stands in for failed content and reports the failure when the page appears.
 * The outer component deals with what a failed startup leaves undone, namely the splash screen and
 * the safe area. The inner one sends the report and then either gives way to the update page or
 * combines the words for the `kind` with the ways out: back, retry and support.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import {
  SafeAreaInsetsContext,
  SafeAreaProvider,
  SafeAreaView,
} from 'react-native-safe-area-context';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  Button,
  ButtonIcon,
  Link,
  Pictogram,
  Text,
  useScreenWrapperContext,
  type PictogramName,
  type ScreenWrapperValue,
} from '~/component-library';
import { asksForUpdate } from '~/graphql/asksForUpdate';
import type { ParsedGraphQLError } from '~/graphql/parseGraphQLError';
import { network } from '~/platform/network/network';
import { splash } from '~/platform/splash/splash';
import {
  showSupportChat,
  showSupportChatUnidentifiedUser,
} from '~/navigation/helpers/support/showSupportChat';
import { isUpdateAvailable } from '~/startup/otaUpdates';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { logger } from '~/utilities/logger/logger';
import { AppUpdateRequiredError } from './AppUpdateRequiredError';
import { buildErrorReport, type ErrorScreenKind } from './errorReport';
import { HeaderExitContext } from './HeaderExitContext';

/**
 * Passes the type on, so that the error boundary can import it together with `ErrorScreen`.
 */
export type { ErrorScreenKind };

interface Props {
  kind: ErrorScreenKind;
  /**
   * Has to fit `kind`. For `graphql` it must be the parsed error, not the one that was thrown,
   * because the page casts it without a check.
   */
  error: unknown;
  /**
   * If absent, the page has no "Try again" button.
   */
  onRetry?: () => void;
}

interface Words {
  picture: PictogramName;
  title: string;
  description: string;
}

/**
 * The `Record` type demands an entry for each kind, which matters because the page looks up its
 * words without a fallback.
 */
const WORDS: Record<ErrorScreenKind, Words> = {
  network: {
    picture: 'networkError',
    title: 'We can’t connect right now',
    description: 'Your accounts aren’t affected. Check your connection, then try again.',
  },
  firewall: {
    picture: 'networkError',
    title: 'Your connection was blocked',
    description:
      'Our security system blocked this request. If you’re using a VPN, turn it off, then try again.',
  },
  graphql: {
    picture: 'networkError',
    title: 'This page didn’t load',
    description: 'Something went wrong on our side. Nothing was changed. Please try again.',
  },
  client: {
    picture: 'networkError',
    title: 'This page didn’t load',
    description: 'Something went wrong in the app. Nothing was changed. Please try again.',
  },
};

async function report(kind: ErrorScreenKind, error: unknown, screen: ScreenWrapperValue) {
  // Describes the network at the time of the report, which may differ from the moment of the
  // failure.
  const state = await network.getState();
  const record = buildErrorReport(kind, error, {
    screen,
    network: state,
    updateAvailable: isUpdateAvailable(),
  });
  // Logs the error itself as well, because only its stack shows the line that failed.
  logger.error('Error screen displayed', { ...record, ...(error instanceof Error && { error }) });
  // Sends the record without the error object, which goes only to the log.
  trackEvent('Error Screen Displayed', record);
}

/** Opens the support chat. Before the sign-in, the chat has to start with an unidentified user. */
function contactSupport(): void {
  // Missing state counts as signed out, so the button also works if the app failed before there
  // was a session.
  if (getState_UNSAFE()?.session.sessionId) showSupportChat();
  else void showSupportChatUnidentifiedUser();
}

function ErrorPage({ kind, error, onRetry }: Props) {
  const screen = useScreenWrapperContext();
  // Undefined outside a navigator, in which case the page has no back button.
  const navigation = use(NavigationContext);
  // A function, so the header is asked on each render. Without a provider the default returns
  // false, and a screen that can go back gets the arrow.
  const hasHeaderExit = use(HeaderExitContext);
  // Runs again only if the kind, the error or the screen context changes, not on each render. It
  // stands above the early return, so the update page is reported too and the order of the hooks
  // stays the same.
  useEffect(() => {
    report(kind, error, screen).catch((failure: unknown) =>
      logger.warn('An error report could not be made', { error: failure }),
    );
  }, [kind, error, screen]);

  const parsed = kind === 'graphql' ? (error as ParsedGraphQLError) : undefined;
  // Replaces the whole layout, including "Try again" and "Contact Support".
  if (asksForUpdate(parsed)) {
    return <AppUpdateRequiredError message={parsed?.message} />;
  }
  const { picture, title, description } = WORDS[kind];
  return (
    <Box flex={1} backgroundColor="qz-color-fill-default">
      <SafeAreaView style={{ flex: 1 }}>
        {navigation?.canGoBack() && !hasHeaderExit() && (
          <Box alignSelf="flex-start" ph={1} pt={1}>
            <ButtonIcon icon="arrowBack" accessibilityLabel="Back" onPress={navigation.goBack} />
          </Box>
        )}
        <Box flex={1} justifyContent="center" ph={3} pb={3}>
          <Pictogram name={picture} hasContainer size={160} />
          <Text.HeadingLarge accessibilityRole="header" style={{ marginTop: 24 }}>
            {title}
          </Text.HeadingLarge>
          <Text.ParagraphLarge color="qz-color-text-subtle" style={{ marginTop: 8 }}>
            {description}
          </Text.ParagraphLarge>
        </Box>
        <Box ph={3} pb={3} gap={3}>
          {onRetry && <Button variant="primary" label="Try again" onPress={onRetry} />}
          <Link alignSelf="center" label="Contact Support" onPress={contactSupport} />
        </Box>
      </SafeAreaView>
    </Box>
  );
}

/**
 * Shows an error page. If the whole app failed, no parent provides the safe area, so this component
 * does.
 */
export function ErrorScreen(props: Props) {
  // The context is null only if there is no provider above, so an existing safe area isn't wrapped
  // in a second one.
  const isInsideApp = use(SafeAreaInsetsContext) !== null;
  // Hides the splash screen, which is still visible if the app failed during startup.
  useEffect(() => void splash.hide(), []);
  const page = <ErrorPage {...props} />;
  return isInsideApp ? page : <SafeAreaProvider>{page}</SafeAreaProvider>;
}
