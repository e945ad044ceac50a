import { syncAccounts } from '~/mutations/accounts/syncAccounts';
import { perSession } from '~/utilities/session/perSession';

const THROTTLE_MS = 600_000;

interface Sync {
  at: number;
  result: ReturnType<typeof syncAccounts>;
}

const inSession = perSession((): { last?: Sync | undefined } => ({}));

export function forgetLastSync(): void {
  inSession().last = undefined;
}

/**
 * Contacts the banks at most once in ten minutes. After a failed attempt, the next one need not
 * wait.
 */
export function throttledSyncAccounts(): ReturnType<typeof syncAccounts> {
  const { last } = inSession();
  if (last && Date.now() - last.at < THROTTLE_MS) return last.result;

  const result = syncAccounts({});
  inSession().last = { at: Date.now(), result };
  result.catch(() => inSession().last?.result === result && forgetLastSync());
  return result;
}
