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
 * Calls the function `work` only once, even if the app repeats a request because the response was
 * lost. Repeated requests get the stored result. It should contain only ids, because all other data
 * may have changed.
 *
 * - `stands` checks whether the first change still applies. If the user has undone it, a repeated
 *   request calls `work` again.
 * - `takeBack` removes the first entry if the user corrects the form and sends it again. `work`
 *   then adds the corrected entry.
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
    // Stores a signature instead of a plain hash. Otherwise, a reader of the database could find
    // out an amount by hashing every possible one.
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
      // Forgets the data that this request has loaded so far, because `takeBack` may have changed
      // it.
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
