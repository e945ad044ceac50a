import { getApiUrl } from '~/config/getApiUrl';
import { supportChat } from '~/platform/supportChat/supportChat';
import { getCarvolinHttpHeaders } from '~/sso/getCarvolinHttpHeaders';
import { logger } from '~/utilities/logger/logger';
import { apiFetch } from './apiFetch';
import { withErrorHandling } from './withErrorHandling';

/** Permanently deletes the user's account, and then signs the user out of the support chat. */
export async function deleteAccount(userId: number | string): Promise<Response> {
  const response = await withErrorHandling(
    apiFetch(getApiUrl('delete-account'), {
      method: 'POST',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        ...getCarvolinHttpHeaders(),
      },
      body: JSON.stringify({ user_id: userId, reason: 'none (deleted via mobile app)' }),
    }),
  );
  // Only logs a failed logout from the support chat, because the account is already deleted.
  await supportChat
    .logout()
    .catch((error: unknown) => logger.warn('The support chat kept its user', { error }));
  return response;
}
