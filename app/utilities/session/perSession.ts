import { onSessionEnd } from './currentSession';

/**
 * For what a module remembers, such as that it is busy: each session has its own. Who was busy when
 * the last one ended never says that it is done.
 */
export function perSession<Value extends object>(create: () => Value): () => Value {
  let value: Value | undefined;
  onSessionEnd(() => {
    value = undefined;
  });
  return () => (value ??= create());
}
