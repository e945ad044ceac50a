import { isNetworkFailure } from './isNetworkFailure';
import { sendJson } from './sendJson';

export interface ResetPasswordAnswer {
  status?: string;
  errors?: Record<string, string>;
}

/** Requests an email with a link for a new password. Never throws: a failure is in `errors`. */
export async function resetPassword(values: { email: string }): Promise<ResetPasswordAnswer> {
  try {
    const response = await sendJson('forgot-password', values);
    const answer = (await response.json()) as ResetPasswordAnswer;
    // Checks the content, because a failing service may also return valid JSON.
    if (answer.status === 'ok' || answer.errors) return answer;
    throw new Error(`Password reset failed with status ${response.status}`);
  } catch (error) {
    const login = isNetworkFailure(error)
      ? 'Request failed. Please check your internet connection'
      : 'Internal error please try again later';
    return { status: 'error', errors: { login } };
  }
}
