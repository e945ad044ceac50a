import { isNetworkFailure } from './isNetworkFailure';
import { sendJson } from './sendJson';

export interface ResetPasswordAnswer {
  status?: string;
  errors?: Record<string, string>;
}

/** Asks for an e-mail with a link to a new password. Never fails. */
export async function resetPassword(values: { email: string }): Promise<ResetPasswordAnswer> {
  try {
    const response = await sendJson('forgot-password', values);
    const answer = (await response.json()) as ResetPasswordAnswer;
    // A failing service sends readable answers too, with nothing in them for the user.
    if (answer.status === 'ok' || answer.errors) return answer;
    throw new Error(`Password reset failed with status ${response.status}`);
  } catch (error) {
    const login = isNetworkFailure(error)
      ? 'Request failed. Please check your internet connection'
      : 'Internal error please try again later';
    return { status: 'error', errors: { login } };
  }
}
