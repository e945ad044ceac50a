/*
 * Serves a small sample streaming site under /www/stream/, with a GET route for each entry of
 * PAGES and a POST route for each entry of FORMS. Signing in turns the typed login into an account
 * type, which then travels in the query string from the watch page to the account page and picks
 * the plan shown there. From the cancel page on, the type is dropped, so those pages are the same
 * for each account. The forms store nothing and answer only with redirects.
 */
import { DateTime } from 'luxon';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { lookUp } from '../../support/lookUp.ts';
import { WRONG_PASSWORD } from '../services/providerLogins.ts';
import { sitePage } from './sitePage.ts';

/**
 * Runs for each request, so the date moves with the calendar. Both forms of the date come from one
 * DateTime and cannot differ: on 20 March they are 04-09 with its year and “April 9”. The fixed
 * locale keeps the month name English on any server.
 */
const paidUntil = () => {
  const day = DateTime.local().plus({ days: 20 }).setLocale('en-US');
  return `<time id="until" datetime="${day.toISODate()}">${day.toFormat('MMMM d')}</time>`;
};

/**
 * The sample site's account pages, by type of account. The site has no cookies, so its addresses
 * contain the type.
 */
const PLANS: Record<string, () => string> = {
  premium: () =>
    '<p>Premium, billed monthly.</p><a id="cancel-plan" class="button" href="cancel">Cancel plan</a>',
  canceled: () => `<p id="plan-ended">Your plan is canceled. Watch until ${paidUntil()}.</p>`,
  free: () => '<p id="plan-free">You are on the free plan.</p>',
  store: () => '<p id="plan-store">Your plan is billed by your app store.</p>',
  nobutton: () => '<p>Premium, billed monthly. Call us to make changes.</p>',
};

/**
 * Null, an empty word or a word without a plan becomes “premium”. The account page relies on this
 * for its lookup in PLANS, and it keeps free text from the address out of the HTML, which sitePage
 * does not escape.
 */
const kindOf = (word: string | null) => (word && lookUp(PLANS, word) ? word : 'premium');

/**
 * Status 303 makes the browser fetch the target with GET, even after a POST. The relative location
 * replaces the last part of the path, so “watch” leads to /www/stream/watch.
 */
const goTo = (location: string): Answer => ({ status: 303, headers: { location } });

const signInPage = ({ query }: RestRequest) =>
  sitePage(
    'Sign in',
    `${query.has('refused') ? '<p id="sign-in-error" role="alert">That didn’t match our records.</p>' : ''}
    <form method="post" action="sign-in">
      <label>Email or username<input name="login" autocapitalize="none" required></label>
      <label>Password<input name="password" type="password" autocomplete="new-password" required></label>
      <button>Sign in</button>
    </form>
    <a href="reset-password">Forgot password?</a>`,
  );

function signIn({ fields: { login, password } }: RestRequest): Answer {
  // “refused” is sent without a value, so the sign-in page must test it with has(): get() would
  // return an empty, falsy string.
  if (typeof login !== 'string' || !login || !password || password === WRONG_PASSWORD) {
    return goTo('sign-in?refused');
  }
  const word = login.trim().toLowerCase().split('@')[0]!;
  return goTo(word === 'partner' ? 'partner' : `watch?account=${kindOf(word)}`);
}

const PAGES: Record<string, (request: RestRequest) => Answer> = {
  start: () =>
    sitePage(
      'Shows, films and live sport',
      '<p>This site stands in for the service’s own.</p><a class="button" href="sign-in">Sign in</a>',
    ),
  'sign-in': signInPage,
  partner: () => sitePage('Continue with your TV provider', '<p>Your provider signs you in.</p>'),
  'reset-password': () =>
    sitePage(
      'Reset your password',
      `<form method="post" action="reset-password">
        <label>Email or username<input name="login" autocapitalize="none" required></label>
        <button>Send reset link</button>
      </form>`,
    ),
  'reset-sent': () =>
    sitePage('Password reset', '<p>This sample site now takes any password but “wrong”.</p>'),
  watch: ({ query }) =>
    sitePage(
      'Welcome back',
      `<p>Pick up where you left off.</p><a href="account?account=${kindOf(query.get('account'))}">Account</a>`,
    ),
  // The plan is in the page from the start. Only the #loading paragraph disappears, 400 ms after
  // the load event.
  account: ({ query }) =>
    sitePage(
      'Your plan',
      `<p id="loading">Loading…</p>${PLANS[kindOf(query.get('account'))]!()}`,
      "addEventListener('load', () => setTimeout(() => document.getElementById('loading').remove(), 400));",
    ),
  cancel: () =>
    sitePage(
      'Before you go',
      `<p>New shows arrive every week.</p>
      <a id="continue-to-cancel" class="button" href="confirm">Continue to cancel</a>`,
    ),
  confirm: () =>
    sitePage(
      'Cancel your plan?',
      '<form method="post" action="confirm"><button id="confirm-cancel">Cancel my plan</button></form>',
    ),
  canceled: () =>
    sitePage('Your plan is canceled', `<p id="confirmation">Watch until ${paidUntil()}.</p>`),
};

const FORMS: Record<string, (request: RestRequest) => Answer> = {
  'sign-in': signIn,
  'reset-password': () => goTo('reset-sent'),
  confirm: () => goTo('canceled'),
};

/**
 * A name found in both maps, such as “sign-in”, gets two routes with the same path, so a form can
 * post to the address of its own page.
 */
const routesOf = (method: Route['method'], handlers: typeof PAGES): Route[] =>
  Object.entries(handlers).map(([name, handler]) => ({
    method,
    path: `/www/stream/${name}`,
    handler,
  }));

export default [...routesOf('GET', PAGES), ...routesOf('POST', FORMS)];
