import { syncAccounts } from '~/mutations/accounts/syncAccounts';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';

const THROTTLE_MS = 600_000;

let last: { sessionId: unknown; at: number; result: ReturnType<typeof syncAccounts> } | undefined;

export function forgetLastSync(): void {
  last = undefined;
}

/** The banks are asked once in ten minutes. A failure doesn't count, nor does another user's sync. */
export function throttledSyncAccounts(): ReturnType<typeof syncAccounts> {
  const sessionId = CarvolinManager.getSessionId();
  if (last && last.sessionId === sessionId && Date.now() - last.at < THROTTLE_MS)
    return last.result;

  const result = syncAccounts({});
  last = { sessionId, at: Date.now(), result };
  result.catch(() => last?.result === result && forgetLastSync());
  return result;
}
