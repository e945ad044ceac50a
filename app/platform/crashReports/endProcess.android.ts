import { ProcessEnd } from './ProcessEnd';

/**
 * Ends the app by reporting a fatal error. The native code raises the error again, which stops the
 * process.
 */
export const endProcess = ({ message }: Error): void =>
  ErrorUtils.getGlobalHandler()(new ProcessEnd(message), true);
