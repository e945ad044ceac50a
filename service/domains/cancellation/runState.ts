/*
 * Converts a stored sign-in into what the app shows: its result, its error and at most one open
 * prompt. The first remaining step decides whether the prompt asks for a code or for opening a
 * link.
 */
import { field } from '../forms/field.ts';
import { stepsOf, type RunRow } from './runs.ts';

function promptOf(run: RunRow, id: string, serviceName: string) {
  // The count goes back to 0 after a right answer, so a second code starts without the retry
  // notice.
  const common = { id, answer: null, retry: run.wrong_codes > 0 };
  return stepsOf(run)[0] === 'code'
    ? {
        ...common,
        title: 'Enter your verification code',
        label: `${serviceName} emailed you a 6-digit code.`,
        formInput: field('Number', 'code', 'Verification code', {
          minLength: 6,
          maxLength: 6,
          preserveZeros: true,
        }),
      }
    : {
        ...common,
        title: 'Confirm it’s you',
        label: `${serviceName} emailed you a link. Open it to approve our sign-in.`,
        formInput: null,
      };
}

export const runState = (run: RunRow, serviceName: string) => ({
  errorMessage: run.error_message,
  loginResult: run.login_result,
  prompts: run.prompt_id ? [promptOf(run, run.prompt_id, serviceName)] : [],
});
