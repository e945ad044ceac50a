/*
 * Lets a person opt out of data sharing without logging in. The form posts an address, a link with
 * a one-time token goes to that address, and opening the link stores the choice. The token carries
 * the address from one step to the next, so nothing is saved until the link is opened.
 */
import { createOneTimeToken, spendOneTimeToken } from '../../auth/oneTimeTokens.ts';
import { isEmail } from '../../auth/profile.ts';
import { findUserByEmail } from '../../auth/users.ts';
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { textField } from '../../support/textField.ts';

const PATH = '/www/do-not-sell';
const LOOK = { brand: 'Velmor Money' };

/**
 * With an error the page has status 422 and still shows the typed address, so the person can
 * correct it.
 */
const form = (email: string, error: string | null = null): Answer =>
  hostedPage({
    ...LOOK,
    status: error ? 422 : 200,
    error,
    title: 'Do Not Sell My Info',
    text: 'California residents can opt out of the sharing of their data. We’ll email you a link to confirm.',
    form: {
      action: PATH,
      hidden: {},
      fields: [
        { name: 'email', label: 'Email', type: 'email', value: email, autocomplete: 'email' },
      ],
      button: 'Send the link',
    },
  });

/**
 * Emails a link to confirm, because anyone can enter any address. The response does not reveal
 * whether the address has an account.
 */
function askToConfirm({ service, fields }: RestRequest): Answer {
  const email = textField(fields, 'email');
  if (!isEmail(email)) return form(email, 'Email is invalid');
  const user = findUserByEmail(service.db, email);
  if (user) {
    // Uses the stored address and not the typed one, which may differ in case.
    const link = `${service.address}${PATH}/confirm?token=${createOneTimeToken(service.db, 'opt-out', user.email)}`;
    const text = `Open this link within an hour to opt out of data sharing: ${link}`;
    service.sendMail({ to: user.email, subject: 'Confirm your opt-out', text, link });
  }
  // This page is the same with and without an account, so it must not depend on `user`.
  return hostedPage({
    ...LOOK,
    title: 'Check your email',
    text: `If ${email} has an account, a link is on its way. It expires in one hour.`,
  });
}

function confirm({ service: { db }, query }: RestRequest): Answer {
  // Spending uses up the token, so opening the same link again leads to the 410 page.
  const email = spendOneTimeToken(db, 'opt-out', query.get('token') ?? '');
  // The address is looked up again, because the account may have changed since the link was sent.
  const user = email ? findUserByEmail(db, email) : undefined;
  if (!user) {
    return hostedPage({
      ...LOOK,
      status: 410,
      title: 'This link is no longer valid',
      links: [{ href: PATH, text: 'Ask for a new one' }],
    });
  }
  // The set keeps earlier choices and adds 'ccpa' at most once: `["partners"]` becomes
  // `["partners","ccpa"]`, and a second link leaves it like that.
  const choices = new Set([...(JSON.parse(user.dataSharingPreferences) as string[]), 'ccpa']);
  db.prepare('UPDATE users SET data_sharing_preferences = ? WHERE id = ?').run(
    JSON.stringify([...choices]),
    user.id,
  );
  // Status 303 makes the browser load the next page with GET, so reloading that page doesn't spend
  // the token again.
  return { status: 303, headers: { location: '/ccpa-opt-out' } };
}

const routes: Route[] = [
  { method: 'GET', path: PATH, handler: ({ query }) => form(query.get('email') ?? '') },
  { method: 'POST', path: PATH, handler: askToConfirm },
  { method: 'GET', path: `${PATH}/confirm`, handler: confirm },
];

export default routes;
