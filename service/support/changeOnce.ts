import { sign } from '../auth/secrets.ts';
import type { ServiceContext } from '../context.ts';
import { requireText } from '../validation.ts';
import { change, refuse } from './change.ts';
import { forget } from './once.ts';

const withSortedKeys = (_: string, value: unknown) =>
  value && typeof value === 'object' && !Array.isArray(value)
    ? Object.fromEntries(Object.entries(value).sort(([a], [b]) => (a < b ? -1 : 1)))
    : value;

/**
 * Carries out `work` only once, even if the app repeats the request after a lost response. A
 * repeated `clientMutationId` returns the first result, which is stored as JSON and should contain
 * only ids. A refused request does not use up its key.
 *
 * `stands` returns whether the first result still exists. If the user has undone the change, a
 * request with the same key runs `work` again.
 *
 * `takeBack` is for forms that add one thing. If the user corrects the form after a lost response,
 * the same key arrives with other values. `takeBack` then removes the first result, and `work` adds
 * the corrected one.
 */
export function changeOnce<Result>(
  context: ServiceContext,
  mutation: string,
  input: { clientMutationId?: string | null },
  work: (householdId: string, personId: string, isFirst: boolean) => Result,
  stands: (result: Result) => boolean = () => true,
  takeBack?: (result: Result) => void,
): { result: Result; isRepeat: boolean } {
  const { db } = context;
  return change(context, (householdId, personId) => {
    const run = (isFirst: boolean) => work(householdId, personId, isFirst);
    if (!input.clientMutationId) return { result: run(true), isRepeat: false };
    const key = requireText('clientMutationId', input.clientMutationId);
    // Uses a signature instead of a plain hash. From a hash, the numbers in an input could be found
    // by trying them all.
    const digest = sign(db, `request:${JSON.stringify([mutation, input], withSortedKeys)}`);
    const first = db
      .prepare('SELECT input_digest, result FROM request_keys WHERE user_id = ? AND key = ?')
      .get(personId, key);
    if (first) {
      const { result } = JSON.parse(first['result'] as string) as { result: Result };
      const isSame = first['input_digest'] === digest;
      if (!isSame && !takeBack) refuse('clientMutationId', 'This key was used for another request');
      if (stands(result)) {
        if (isSame) return { result, isRepeat: true };
        takeBack?.(result);
      }
      // Makes `work` read all data again, instead of using what was read for this check.
      forget(context);
    }
    const result = run(!first);
    db.prepare('INSERT OR REPLACE INTO request_keys VALUES (?, ?, ?, ?)').run(
      personId,
      key,
      digest,
      JSON.stringify({ result }),
    );
    return { result, isRepeat: false };
  });
}
