/*
 * Serves the page behind a mailed confirmation link, and a placeholder for a provider's account
 * page. Opening the link answers the open prompt of the sign-in, and the bot then continues.
 */
import { contextFor } from '../../context.ts';
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { CONFIRM_PATH } from './pages.ts';
import { answerPrompt, digestOf, stepsOf, type RunRow } from './runs.ts';

function confirmSignIn({ service, params }: RestRequest): Answer {
  // The visitor need not be signed in, so the secret alone identifies the run.
  const context = contextFor(service, null);
  const secret = params['secret'] ?? '';
  // While a prompt is open, `step_at` is the time when it expires.
  const run = service.db
    .prepare('SELECT * FROM cancellation_runs WHERE secret_digest = ? AND step_at > ?')
    .get(digestOf(context, secret), context.now().toMillis()) as RunRow | undefined;
  // Digests of mailed codes are in the same column, so this check keeps a code from being used as
  // a link.
  if (!run || stepsOf(run)[0] !== 'confirm') {
    return hostedPage({ status: 404, title: 'This link has expired' });
  }
  // A right answer clears the digest, so opening the link again shows the page for an expired
  // link.
  answerPrompt(context, run, secret);
  return hostedPage({ title: 'Sign-in approved', text: 'You can go back to the app.' });
}

const account = (): Answer =>
  hostedPage({
    title: 'Your account',
    text: 'This page stands in for the provider’s own, where you would sign in and cancel.',
  });

const routes: Route[] = [
  { method: 'GET', path: `${CONFIRM_PATH}/:secret`, handler: confirmSignIn },
  { method: 'GET', path: '/www/providers/:slug/account', handler: account },
];

export default routes;
