/**
 * Interprets the state that a cancellation bot reports at each poll. From the same `Poll`,
 * `judgeRunState` derives the next step and `getEventProps` the properties of an event. Both are
 * pure, so the caller must keep count of `pollTime`, in milliseconds.
 */
export const POLL_INTERVAL_MS = 5000;
export const ALMOST_DONE_MS = 60_000;
const TIME_LIMIT_MS = 120_000;

export interface RunState {
  errorMessage?: string | null;
  loginResult?: string | null;
  prompts?: readonly { answer?: string | null }[] | null;
}

interface Poll {
  automationRunState: RunState | null | undefined;
  pollTime: number;
  reliableForNMI: boolean;
  forConfirmationPrompt?: boolean | undefined;
}

/**
 * The keys decide which results `judgeRunState` may treat as errors; the values are just the
 * wording for events.
 */
const LOGIN_FAILURES = new Map([
  ['invalidCredentials', 'Invalid Credentials'],
  ['thirdPartyLogin', 'Third Party Login'],
  ['missingPassword', 'Missing Password'],
  ['accountNotSetUp', 'Account Not Set Up'],
]);

/**
 * Decides what the app does next while a bot cancels the subscription. A timeout and some failed
 * logins count as `success`, because our team then completes the cancellation.
 */
export function judgeRunState(poll: Poll): 'error' | 'mfa' | 'success' | 'again' {
  const { errorMessage, loginResult, prompts } = poll.automationRunState ?? {};
  if (errorMessage) return 'error';
  // Prompts are checked before the time limit, so while a confirmation prompt is present the
  // answer stays `again`, even at 125,000 ms.
  if (prompts?.length) return poll.forConfirmationPrompt ? 'again' : 'mfa';
  // This must precede the lookup below, which contains `invalidCredentials` too and would return
  // `error`.
  if (loginResult === 'invalidCredentials' && !poll.reliableForNMI) return 'success';
  if (loginResult && LOGIN_FAILURES.has(loginResult)) return 'error';
  // Any other result ends the polling, even `failure` or an unknown one.
  return loginResult || poll.pollTime > TIME_LIMIT_MS ? 'success' : 'again';
}

function describeLogin(result: string, isReliable: boolean): Record<string, string> {
  if (result === 'success') return { status: 'Login Success' };
  if (result === 'failure') return { status: 'Bot Failed' };
  return {
    status: 'Login Failed',
    details: LOGIN_FAILURES.get(result) ?? `Unexpected result ${result}`,
    ...(result === 'invalidCredentials' && { 'Service Reliable': isReliable ? 'True' : 'False' }),
  };
}

export function getEventProps(poll: Poll): Record<string, string> {
  const { errorMessage, loginResult, prompts } = poll.automationRunState ?? {};
  // Later spreads overwrite earlier ones, so a timeout replaces the status of a login, and an
  // error message replaces any status but keeps the `details` already set.
  return {
    ...(prompts?.some(({ answer }) => !answer) && {
      status: 'MFA Prompt Found',
      mfaType: poll.forConfirmationPrompt ? 'Confirmation' : 'Input',
    }),
    ...(loginResult && describeLogin(loginResult, poll.reliableForNMI)),
    ...(poll.pollTime > TIME_LIMIT_MS && { status: 'MFA Error', details: 'Polling Timed Out' }),
    ...(errorMessage && { status: 'MFA Error' }),
  };
}
