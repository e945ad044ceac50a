import { getQueryName } from './getQueryName';

interface DeferringDocument {
  __meta__?: { deferredFields?: Record<string, string[]> };
}

/** Returns false while deferred fields of the fragment are still missing. */
export function isFragmentReady(
  queryDocument: unknown,
  fragmentDocument: unknown,
  data: object | null | undefined,
): boolean {
  const deferred = (queryDocument as DeferringDocument).__meta__?.deferredFields;
  if (!deferred) return true;
  const fields = deferred[getQueryName(fragmentDocument) ?? ''] ?? [];
  return fields.length > 0 && !!data && fields.every((field) => field in data);
}
