import type { ServiceContext } from '../context.ts';

const loaded = new WeakMap<ServiceContext, Map<string, unknown>>();

/** Reads something once per request, however many objects of the answer need it. */
export function once<Value>(context: ServiceContext, key: string, load: () => Value): Value {
  let values = loaded.get(context);
  if (!values) loaded.set(context, (values = new Map()));
  if (!values.has(key)) values.set(key, load());
  return values.get(key) as Value;
}

/** After a change, the rest of the request reads anew. */
export function forget(context: ServiceContext): void {
  loaded.delete(context);
}
