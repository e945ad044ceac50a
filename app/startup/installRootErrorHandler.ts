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

/** Logs what nobody caught. The app stays open, as a page in a browser does. */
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
  // Development builds track rejections themselves, for their overlay.
  if (!__DEV__) {
    HermesInternal?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_id: number, reason: unknown) => report(reason, false),
    });
  }
  const next = ErrorUtils?.getGlobalHandler();
  ErrorUtils?.setGlobalHandler((error, isFatal = false) => {
    report(error, isFatal);
    // In a release, React Native ends the app for an error in a mere tap, and what the user has typed
    // is lost. Errors while drawing never come here, since boundaries catch them.
    if (__DEV__ || !isFatal || error instanceof ProcessEnd) next?.(error, isFatal);
  });
}
