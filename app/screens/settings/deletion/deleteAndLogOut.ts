import { ApiError } from '~/api/ApiError';
import { deleteAccount } from '~/api/deleteAccount';
import { withRetries } from '~/api/withRetries';
import { forgetRequestKeys } from '~/graphql/withRequestKey';
import { transferKeys } from '~/mutations/goals/transferKeys';
import { showAlert } from '~/navigation/helpers/showAlert';
import { logOut } from '~/state/slices/session/logOut';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';

/** The session whose deletion went without an answer: it may have gone along with its user. */
let sessionInDoubt: string | null | undefined;

/** Whoever is unknown at a second try was deleted by the first. At a first try the session has run out. */
function acceptEarlierDeletion(error: unknown): void {
  const sessionId = getState_UNSAFE()?.session.sessionId;
  const status = error instanceof ApiError ? error.statusCode : null;
  if (status === 401 && sessionId && sessionId === sessionInDoubt) return;
  sessionInDoubt = status === null || status >= 500 ? sessionId : null;
  throw error;
}

/** Answers whether the account is gone; where it isn't, the user has been told. */
export async function deleteAndLogOut(userId: number | string): Promise<boolean> {
  try {
    await withRetries(() => deleteAccount(userId).catch(acceptEarlierDeletion), {
      delaysMs: [1000],
      isWorthIt: () => Boolean(sessionInDoubt),
    });
    forgetRequestKeys();
    transferKeys.forgetRequestKeys();
    logOut();
    return true;
  } catch {
    void showAlert({ title: 'Alert', message: 'Error deleting account' });
    return false;
  }
}
