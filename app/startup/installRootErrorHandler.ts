import { Platform } from 'react-native';
import { logger } from '~/utilities/logger/logger';

type Handler = (error: unknown, isFatal?: boolean) => void;

interface ErrorUtils {
  getGlobalHandler: () => Handler;
  setGlobalHandler: (handler: Handler) => void;
}

const report = (error: unknown, isFatal: boolean): void =>
  logger.error('Uncaught error', { error, isFatal });

/** What nobody caught is logged before the platform deals with it. */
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
    next?.(error, isFatal);
  });
}
