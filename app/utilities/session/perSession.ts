import { onSessionEnd } from './currentSession';

/**
 * Keeps a module's state separately for each session. For example, a module that is busy at logout
 * would otherwise stay busy, because its work never reports that it is done.
 */
export function perSession<Value extends object>(create: () => Value): () => Value {
  let value: Value | undefined;
  onSessionEnd(() => {
    value = undefined;
  });
  return () => (value ??= create());
}
