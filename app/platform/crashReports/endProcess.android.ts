import { ProcessEnd } from './ProcessEnd';

/** A fatal error is raised again in the native code, which takes the process down. */
export const endProcess = ({ message }: Error): void =>
  ErrorUtils.getGlobalHandler()(new ProcessEnd(message), true);
