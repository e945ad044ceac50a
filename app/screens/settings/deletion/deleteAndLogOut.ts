import { ApiError } from '~/api/ApiError';
import { deleteAccount } from '~/api/deleteAccount';
import { withRetries } from '~/api/withRetries';
import { forgetRequestKeys } from '~/graphql/withRequestKey';
import { transferKeys } from '~/mutations/goals/transferKeys';
import { showAlert } from '~/navigation/helpers/showAlert';
import { logOut } from '~/state/slices/session/logOut';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';

/**
 * The id of the session whose user may already be deleted, because the deletion request got no
 * response or a server error.
 */
let possiblyDeletedSession: string | null | undefined;

/**
 * Ignores a 401 if an earlier attempt in this session may have deleted the user. Otherwise a 401
 * means that the session has expired.
 */
function acceptEarlierDeletion(error: unknown): void {
  const sessionId = getState_UNSAFE()?.session.sessionId;
  const status = error instanceof ApiError ? error.statusCode : null;
  if (status === 401 && sessionId && sessionId === possiblyDeletedSession) return;
  possiblyDeletedSession = status === null || status >= 500 ? sessionId : null;
  throw error;
}

/** Deletes the user and logs out. Returns whether the user is deleted. If not, shows an alert. */
export async function deleteAndLogOut(userId: number | string): Promise<boolean> {
  try {
    await withRetries(() => deleteAccount(userId).catch(acceptEarlierDeletion), {
      delaysMs: [1000],
      isWorthIt: () => Boolean(possiblyDeletedSession),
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
