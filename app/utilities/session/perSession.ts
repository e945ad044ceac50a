import { onSessionEnd } from './currentSession';

/**
 * Resets a module's state at each logout, because the logout may interrupt its work. A module that
 * stays "busy" would block the next user.
 */
export function perSession<Value extends object>(create: () => Value): () => Value {
  let value: Value | undefined;
  onSessionEnd(() => {
    value = undefined;
  });
  return () => (value ??= create());
}
