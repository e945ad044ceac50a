import { Platform } from 'react-native';
import { ProcessEnd } from '~/platform/crashReports/ProcessEnd';
import { logger } from '~/utilities/logger/logger';

type Handler = (error: unknown, isFatal?: boolean) => void;

interface ErrorUtils {
  getGlobalHandler: () => Handler;
  setGlobalHandler: (handler: Handler) => void;
}

const report = (error: unknown, isFatal: boolean): void =>
  logger.error('Uncaught error', { error, isFatal });

let isAppShown = false;

/** Call this once the user sees the app. From then on, an uncaught error no longer ends it. */
export function noteAppShown(): void {
  isAppShown = true;
}

/** Logs uncaught errors and promise rejections. */
export function installRootErrorHandler(): void {
  if (Platform.OS === 'web') {
    globalThis.addEventListener('error', ({ error }) => report(error, false));
    globalThis.addEventListener('unhandledrejection', ({ reason }) => report(reason, false));
    return;
  }
  const { ErrorUtils, HermesInternal } = globalThis as unknown as {
    ErrorUtils?: ErrorUtils;
    HermesInternal?: { enablePromiseRejectionTracker?: (options: object) => void };
  };
  // Skips development builds, because React Native already tracks rejections there to show them on
  // the screen.
  if (!__DEV__) {
    HermesInternal?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_id: number, reason: unknown) => report(reason, false),
    });
  }
  const next = ErrorUtils?.getGlobalHandler();
  ErrorUtils?.setGlobalHandler((error, isFatal = false) => {
    report(error, isFatal);
    // Until the first screen is visible, errors end the app, so that `expo-updates` can undo a
    // broken update. Afterwards, the app survives errors, so that the user keeps what they have
    // typed. Do not pass these errors to React Native, because with `expo-updates`, it would close
    // the screens but not the app, and leave an empty window (expo/expo#41543).
    const endsApp = !isAppShown || error instanceof ProcessEnd;
    if (__DEV__ || !isFatal || endsApp) next?.(error, isFatal);
  });
}
