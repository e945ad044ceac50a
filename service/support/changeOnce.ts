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
 * A `change` that a new try after a lost answer doesn't carry out again. A `clientMutationId` that
 * was sent before answers what `work` answered then; that is kept as JSON, so let it be ids. Where
 * the user can take the change back, `stands` says whether they haven't: otherwise they mean it anew.
 * A refusal uses up no key, and without a key every call counts.
 *
 * Where a form adds one thing, the same key with other values is the user's correction of what they
 * never heard was added: `takeBack` removes that, if it still `stands`, and `work` adds the new one.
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
    // Keyed, since an input may hold numbers that could be found from a plain digest by trying.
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
      // What was read to find this out must not be taken for what the work leaves.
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
