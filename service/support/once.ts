import type { ServiceContext } from '../context.ts';

const loaded = new WeakMap<ServiceContext, Map<string, unknown>>();

/** Loads something only once per request, even if many objects of the response need it. */
export function once<Value>(context: ServiceContext, key: string, load: () => Value): Value {
  let values = loaded.get(context);
  if (!values) loaded.set(context, (values = new Map()));
  if (!values.has(key)) values.set(key, load());
  return values.get(key) as Value;
}

/** Makes the rest of the request load its data again. Call this after a change. */
export function forget(context: ServiceContext): void {
  loaded.delete(context);
}
