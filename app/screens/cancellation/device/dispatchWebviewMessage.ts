import { logger } from '~/utilities/logger/logger';
import { deviceAssistedMessageSchema, unknownMessageSchema, type MessageOf } from './messages';
import { withoutQueries } from './withoutQueries';

interface Handlers {
  handleLogMessage: (message: MessageOf<'logMessage'>) => void;
  handleLogActionsPerformedMessage: (message: MessageOf<'logActionsPerformed'>) => void;
  handleStepResultMessage: (message: MessageOf<'stepResult'>) => Promise<void>;
  handleDeviceAssistedCancellationErrorMessage: (
    message: MessageOf<'deviceAssistedCancellationError'>,
  ) => void;
}

export const dispatchWebviewMessage = (handlers: Handlers) =>
  async function handleMessage(text: string): Promise<void> {
    let json: unknown;
    try {
      json = JSON.parse(text);
    } catch (error) {
      logger.warn('Error while JSON parsing webview message; disregarding', {
        text: withoutQueries(text).slice(0, 50),
        error,
      });
      return;
    }
    const { data: message } = deviceAssistedMessageSchema.safeParse(json);
    switch (message?.type) {
      case 'logMessage':
        return handlers.handleLogMessage(message);
      case 'logActionsPerformed':
        return handlers.handleLogActionsPerformedMessage(message);
      case 'stepResult':
        return handlers.handleStepResultMessage(message);
      case 'deviceAssistedCancellationError':
        return handlers.handleDeviceAssistedCancellationErrorMessage(message);
      default: {
        const received = { message: withoutQueries(text) };
        if (unknownMessageSchema.safeParse(json).success) {
          logger.info(
            'Unknown device-assisted message received; this is expected for older app versions',
            received,
          );
        } else {
          logger.warn(
            'Unexpected message received from device-assisted webview; disregarding',
            received,
          );
        }
      }
    }
  };
