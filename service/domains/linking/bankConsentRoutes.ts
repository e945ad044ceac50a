/*
 * Serves the pages where a user signs in to a bank and agrees or declines to share accounts. Each
 * route passes through `withVisit`, which turns the token into a `Visit` or answers that the page
 * has expired. The form posts to `link`, which creates or repairs a connection, and `leave` then
 * reports the outcome to the app by redirect or by a message to the window that opened the page.
 * No state is kept between requests, so the token travels in the address and in a hidden field.
 */
import { contextFor, userDayOf } from '../../context.ts';
import { inTransaction } from '../../inTransaction.ts';
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { textField } from '../../support/textField.ts';
import { institutionId, INSTITUTIONS } from '../accounts/institutions.ts';
import { assignPayments } from '../recurring/assignPayments.ts';
import { findConnection, isFirstBank, linkBank, rememberName } from './bankLinks.ts';
import { readConsentToken, type ConsentToken } from './consentTokens.ts';
import { digestUsername } from './linkTokens.ts';
import { repairConnection } from './repairConnection.ts';

const RETURN_LINK = 'velmormoney:///inert';

/**
 * Combines what the token says with the request and the bank's display name, so that the page
 * functions need no lookups of their own.
 */
interface Visit extends ConsentToken {
  request: RestRequest;
  token: string;
  bank: string;
}

/**
 * The outcome goes into the fragment and the details into the query. Without an app origin the
 * browser is redirected to that link; with one, a page posts the link to its opener and names the
 * origin, so that a window showing another origin does not receive it.
 */
function leave(
  { appOrigin }: Visit,
  outcome: 'onSuccess' | 'onFailure',
  details: Record<string, string>,
): Answer {
  const returnUrl = `${RETURN_LINK}?${new URLSearchParams(details)}#__app__${outcome}`;
  if (!appOrigin) {
    return { status: 303, headers: { location: returnUrl, 'cache-control': 'no-store' } };
  }
  // Both values end up inside a script. Escaping `<` keeps text such as `</script>` from ending it
  // early, and the string still reads the same to JavaScript.
  const [message, target] = [{ returnUrl }, appOrigin].map((value) =>
    JSON.stringify(value).replaceAll('<', '\\u003c'),
  );
  return hostedPage({
    title: 'One moment…',
    text: 'You can close this window now.',
    script: `window.opener?.postMessage(${message}, ${target});`,
  });
}

/**
 * The message is spread in only when present. An undefined value would otherwise appear in the
 * address as the text `undefined`.
 */
const fail = (visit: Visit, code: string, message?: string): Answer =>
  leave(visit, 'onFailure', { code, ...(message && { message }) });

const signInPage = ({ token, bank }: Visit, error?: string): Answer =>
  hostedPage({
    brand: bank,
    title: 'Share your accounts',
    text: 'Log in to let Velmor Money see your balances and transactions.',
    error,
    status: error ? 401 : 200,
    form: {
      action: '/sso/link',
      hidden: { token },
      fields: [
        { name: 'username', label: 'Username', type: 'text', autocomplete: 'off' },
        { name: 'password', label: 'Password', type: 'password', autocomplete: 'new-password' },
      ],
      button: 'Log in and share',
    },
    links: [{ href: `/sso/link/refuse?token=${token}`, text: 'Don’t share' }],
  });

/**
 * A missing username shows the form again with status 401. Otherwise a usable connection with the
 * same login blocks a new link, but one that requires attention does not, and a repair skips this
 * check.
 */
function link(visit: Visit): Answer {
  const { request, userId, personId, institutionId: id, bank } = visit;
  const { db } = request.service;
  const username = textField(request.fields, 'username');
  if (!username) return signInPage(visit, 'Your username or password is incorrect.');

  const login = { userId, personId, institutionId: id, username: digestUsername(username) };
  const existing = findConnection(db, login);
  if (!visit.isRepair && existing && existing.meta_status !== 'requires_attention') {
    return fail(visit, 'user_error', 'You have already linked this account');
  }
  // Has to be worked out before the transaction, because the bank linked there would otherwise
  // count as an earlier one.
  const success = { institutionName: bank, isFLA: String(isFirstBank(db, userId)) };
  const context = contextFor(request.service, userId);
  const now = context.now();
  // Connection, remembered name and payment assignments are saved together or not at all.
  inTransaction(db, () => {
    if (visit.isRepair) {
      // Selects every connection of this user at this bank that requires attention, and leaves
      // other banks alone. If there are none, the repair still ends as a success.
      const broken = db
        .prepare(
          `SELECT id FROM master_accounts
           WHERE user_id = ? AND institution_id = ? AND meta_status = 'requires_attention'`,
        )
        .all(userId, id);
      for (const row of broken) repairConnection(db, userId, row['id'] as string, now);
      if (existing) rememberName(db, existing.id, login);
    } else {
      const connectionId = linkBank(db, { ...login, masterAccountId: null }, now, visit.purpose);
      db.prepare("UPDATE master_accounts SET source = 'akoya' WHERE id = ?").run(connectionId);
    }
    // Runs last, once linking or repairing may have brought in transactions, so that new payments
    // are matched to bills in both cases.
    assignPayments(userDayOf(context));
  });
  return leave(visit, 'onSuccess', success);
}

/**
 * Reads the token from the address first and then from the form, so one wrapper serves both GET
 * and POST. An unreadable token and a bank that is no longer in the list get the same 410 page,
 * and the wrapped page never runs without a valid visit.
 */
function withVisit(page: (visit: Visit) => Answer): Route['handler'] {
  return (request) => {
    const token = request.query.get('token') ?? textField(request.fields, 'token');
    const consent = readConsentToken(request.service.db, token);
    const bank = INSTITUTIONS.find(({ id }) => institutionId(id) === consent?.institutionId);
    if (consent && bank) return page({ ...consent, request, token, bank: bank.name });
    return hostedPage({
      status: 410,
      title: 'This page has expired',
      text: 'Close it and try again.',
    });
  };
}

/**
 * Simulated bank websites. Users sign in there to share their accounts, and then return to the app.
 */
const routes: Route[] = [
  { method: 'GET', path: '/sso/link', handler: withVisit((visit) => signInPage(visit)) },
  { method: 'POST', path: '/sso/link', handler: withVisit(link) },
  {
    method: 'GET',
    path: '/sso/link/refuse',
    handler: withVisit((visit) =>
      fail(visit, 'user_error', 'You chose not to share your accounts'),
    ),
  },
];

export default routes;
