/*
 * Serves the window in which a user signs in to a practice bank and shares accounts with the app.
 * Each request goes through `withVisit`, which rebuilds the visit from the query or form, because
 * no state is kept between pages. A new link runs from the choice of a bank to the login, an
 * optional code, the consent and the closing page, and the handlers pass a sealed, expiring login
 * from step to step. The last step seals a public token, which the app exchanges for a connection.
 * Each page also reports its events to the app.
 */
import { randomUUID } from 'node:crypto';
import { contextFor, todayOf } from '../../context.ts';
import { sealTimed, unsealTimed } from '../../support/seal.ts';
import type { HostedPage } from '../../pages/hostedPage.ts';
import { closeKitWindow, kitPage, readKitWindow, type KitWindow } from '../../pages/kitWindow.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { textField } from '../../support/textField.ts';
import { institutionId, INSTITUTIONS, type StoredInstitution } from '../accounts/institutions.ts';
import { accountsAt } from './bankLinks.ts';
import { digestUsername, readLinkToken, sealPublicToken, type LinkToken } from './linkTokens.ts';

/** The code that banks send to a phone. All test banks accept only this one. */
const CODE = '123456';
/**
 * Applies to each step separately: the code page and the consent page each get a login with ten
 * minutes of its own.
 */
const LOGIN_LIFETIME_MS = 10 * 60 * 1000;

interface Visit extends KitWindow {
  request: RestRequest;
  /**
   * The token as received. The next page needs it in this form, while `link` holds what was read
   * from it.
   */
  token: string;
  link: LinkToken;
  linkSessionId: string;
  /**
   * Undefined until the user has chosen a bank, unless the link token names one.
   */
  bank: StoredInstitution | undefined;
}

interface Login {
  /**
   * The bank that accepted the sign-in. `readLogin` compares it with the bank of the current
   * request.
   */
  bank: string;
  /** A digest of the username. */
  username: string;
}

/**
 * A bank without `source` or `enabled` counts as an enabled Plaid bank.
 */
const isOffered = ({ source = 'plaid', enabled = true }: StoredInstitution): boolean =>
  enabled && source === 'plaid';

/**
 * The app knows banks by their Plaid id, while the window uses the short id from `INSTITUTIONS`.
 * The bank must have a row in the database, or this throws.
 */
const plaidIdOf = ({ request }: Visit, bank: StoredInstitution): string =>
  request.service.db
    .prepare('SELECT plaid_institution_id AS id FROM institutions WHERE id = ?')
    .get(institutionId(bank.id))!['id'] as string;

/**
 * `more` comes last, so it can add to the visit’s own fields or replace them.
 */
const addressOf = (visit: Visit, path: string, more: Record<string, string> = {}): string =>
  `/bank-link${path}?${new URLSearchParams({ ...fieldsOf(visit), ...more })}`;

/** Returns the data that each page passes on to the next one. */
function fieldsOf({ token, linkSessionId, returnTo, reports, bank }: Visit) {
  // The reports travel along only if there is a return address, because then the app gets them all
  // at the end, in the redirect. They are stored as JSON to fit into one field.
  return {
    token,
    linkSessionId,
    ...(bank && { bank: bank.id }),
    ...(returnTo && { returnTo, reports: JSON.stringify(reports) }),
  };
}

function describe(visit: Visit) {
  const { linkSessionId, bank } = visit;
  // Before a bank is chosen, the institution fields are left out rather than sent as undefined.
  return {
    linkSessionId,
    ...(bank && { institutionId: plaidIdOf(visit, bank), institutionName: bank.name }),
  };
}

/**
 * Returns a page of the window in which a user links a bank. The page reports `events` to the app,
 * and then its own name, `viewName`.
 */
function show(
  visit: Visit,
  viewName: string,
  makePage: (visit: Visit) => HostedPage,
  events: string[] = [],
  details: object = {},
): Answer {
  const metadata = { ...describe(visit), ...details };
  const reports = [
    ...events.map((eventName) => ({ eventName, metadata })),
    { eventName: 'TRANSITION_VIEW', metadata: { ...metadata, viewName } },
  ];
  // Adds this page’s reports before `makePage` runs. Links and forms must be built from `next`,
  // not from `visit`, or the reports of this page would be missing from the final redirect.
  const next = { ...visit, reports: [...visit.reports, ...reports] };
  const page = makePage(next);
  // The page can replace the default brand with the name of the bank. Only the new reports are
  // passed here, since earlier pages have already reported theirs.
  return kitPage({ brand: 'Bank Link', isDark: visit.link.isDark, ...page }, reports);
}

/**
 * Without `error`, the user has simply closed the window, and the status is null.
 */
function exit(visit: Visit, error?: { errorCode: string; displayMessage: string }): Answer {
  const { institutionId: id, institutionName: name } = describe(visit);
  return closeKitWindow(visit, {
    exit: {
      ...(error && { error: { ...error, errorMessage: error.displayMessage } }),
      metadata: {
        status: error ? 'requires_credentials' : null,
        linkSessionId: visit.linkSessionId,
        institution: id ? { id, name } : null,
        requestId: randomUUID(),
      },
    },
  });
}

/**
 * Banks that are down stay in the list with a note, so that the user can open them and ask to be
 * notified. Each link leads back to the start route, now with a bank.
 */
const chooseBank = (visit: Visit): Answer =>
  show(visit, 'SELECT_INSTITUTION', (next) => ({
    title: 'Choose your bank',
    items: INSTITUTIONS.filter(isOffered).map((bank) => ({
      text: bank.name,
      detail: bank.status === 'down' ? 'Not available' : undefined,
      href: addressOf({ ...next, bank }, ''),
      logo: `/static/logos/bank-${bank.id}.svg`,
    })),
  }));

const unavailable = (visit: Visit, bank: StoredInstitution): Answer =>
  show(visit, 'ERROR', (next) => ({
    title: `${bank.name} isn’t available`,
    text: 'This bank isn’t responding right now. We can let you know when it’s back.',
    links: [
      { href: addressOf(next, '/follow'), text: 'Notify me' },
      { href: addressOf(next, '/leave', { why: 'INSTITUTION_DOWN' }), text: 'Close' },
    ],
  }));

function signInPage(visit: Visit, bank: StoredInstitution, error: string | null = null): Answer {
  // Reported only when the login page first appears. A page that returns with an error would
  // otherwise report the same opening twice.
  const events = bank.oauth && !error ? ['OPEN_OAUTH'] : [];
  const makePage = (next: Visit): HostedPage => ({
    brand: bank.name,
    title: `Log in to ${bank.shortName}`,
    text:
      bank.signIn === 'refuses'
        ? 'This is a practice bank that rejects every login.'
        : 'This is a practice bank: any username and password will do.',
    error,
    status: error ? 401 : 200,
    form: {
      action: '/bank-link/sign-in',
      hidden: fieldsOf(next),
      fields: [
        { name: 'username', label: 'Username', type: 'text', autocomplete: 'off' },
        { name: 'password', label: 'Password', type: 'password', autocomplete: 'new-password' },
      ],
      button: 'Log in',
    },
    links: error
      ? [{ href: addressOf(next, '/leave', { why: 'INVALID_CREDENTIALS' }), text: 'Close' }]
      : [],
  });
  return show(visit, 'CREDENTIAL', makePage, events);
}

/**
 * Takes the login in its sealed form and puts it into the form unchanged. It is never opened here.
 */
function codePage(visit: Visit, login: string, error: string | null = null): Answer {
  return show(visit, 'MFA', (next) => ({
    brand: visit.bank!.name,
    title: 'Enter your code',
    text: `A real bank would text you a code. For this practice bank, enter ${CODE}.`,
    error,
    status: error ? 401 : 200,
    form: {
      action: '/bank-link/code',
      hidden: { ...fieldsOf(next), login },
      fields: [
        { name: 'code', label: 'Code', type: 'text', autocomplete: 'one-time-code', isCode: true },
      ],
      button: 'Continue',
    },
  }));
}

interface SharedAccount {
  id: string;
  name: string;
  mask: string;
  type: string;
  subtype: string;
}

const loginOf = ({ link }: Visit, bank: StoredInstitution, username: string) => ({
  userId: link.userId,
  personId: link.personId,
  institutionId: institutionId(bank.id),
  username,
});

/**
 * Lists the accounts for both the consent page and the final metadata, so that the app is told
 * about the same accounts that the user has seen.
 */
function accountsOf(visit: Visit, bank: StoredInstitution, username: string): SharedAccount[] {
  const { request, link } = visit;
  const { db } = request.service;
  // The link updates an existing connection, so the stored accounts count, whatever username was
  // entered.
  if (link.masterAccountId) {
    return db
      .prepare(
        `SELECT id, name, coalesce(number, '') AS mask, category AS type, custom_type AS subtype
         FROM accounts WHERE master_account_id = ?`,
      )
      .all(link.masterAccountId) as unknown as SharedAccount[];
  }
  // A new link may not have stored accounts yet. The list comes from the bank’s plan instead, and
  // the ids are the keys of that plan, not ids of rows.
  const today = todayOf(contextFor(request.service, link.userId));
  return accountsAt(db, loginOf(visit, bank, username), today).map(
    ({ key, name, number, category, customType }) => ({
      id: key,
      name,
      mask: number ?? '',
      type: category,
      subtype: customType,
    }),
  );
}

function consentPage(visit: Visit, bank: StoredInstitution, username: string): Answer {
  // Uses a different purpose from the code page. The share step asks for this purpose, so it
  // accepts only a login that has got as far as the consent page.
  const login = sealTimed(
    visit.request.service.db,
    'bank-consent',
    { bank: bank.id, username } satisfies Login,
    LOGIN_LIFETIME_MS,
  );
  return show(visit, 'SELECT_ACCOUNT', (next) => ({
    brand: bank.name,
    title: 'Share your accounts',
    text: 'Velmor Money will see the balances and transactions of these accounts.',
    items: accountsOf(visit, bank, username).map(({ name, mask }) => ({
      text: name,
      detail: `•••${mask}`,
    })),
    form: {
      action: '/bank-link/share',
      hidden: { ...fieldsOf(next), login },
      fields: [],
      button: 'Share',
    },
  }));
}

/** Returns the bank that the app asked for, or else the one that the user chose in the window. */
function findBank(link: LinkToken, chosen: string): StoredInstitution | undefined {
  // A bank named by the token wins over any choice in the window, and it need not be in the
  // offered list.
  if (link.institutionId) {
    return INSTITUTIONS.find(({ id }) => institutionId(id) === link.institutionId);
  }
  // The choice comes from the request, so it is checked against the offered banks again.
  return INSTITUTIONS.find((bank) => bank.id === chosen && isOffered(bank));
}

/**
 * Reads the token and the chosen bank from the request, and runs `page` with them. Without a bank,
 * runs `withoutBank`.
 */
function withVisit(
  page: (visit: Visit, bank: StoredInstitution) => Answer,
  withoutBank = chooseBank,
): Route['handler'] {
  return (request) => {
    // Links carry the fields in the query and forms carry them in the body. If both have a field,
    // the query wins.
    const get = (name: string) => request.query.get(name) ?? textField(request.fields, name);
    const token = get('token');
    const link = readLinkToken(request.service.db, token);
    const kitWindow = readKitWindow(get);
    // Nothing can be reported or resumed without a valid link, so the window ends here with status
    // 410.
    if (!link) {
      return kitPage(
        {
          status: 410,
          brand: 'Bank Link',
          title: 'This page has expired',
          text: 'Close it and try again.',
        },
        [],
      );
    }
    const bank = findBank(link, get('bank'));
    const linkSessionId = get('linkSessionId');
    const visit: Visit = { ...kitWindow, request, token, link, linkSessionId, bank };
    return bank ? page(visit, bank) : withoutBank(visit);
  };
}

const start = (visit: Visit, bank: StoredInstitution): Answer =>
  bank.status === 'down' ? unavailable(visit, bank) : signInPage(visit, bank);

function signIn(visit: Visit, bank: StoredInstitution): Answer {
  const { fields, service } = visit.request;
  // `start` checks this too, but the form can be posted without passing through it.
  if (bank.status === 'down') return unavailable(visit, bank);
  const username = textField(fields, 'username');
  // An empty username is treated like a rejected login. The password is not read at all.
  if (!username || bank.signIn === 'refuses') {
    return signInPage(visit, bank, 'Your username or password is incorrect.');
  }
  // From here on, the pages carry only a digest, not the username that was typed.
  const login: Login = { bank: bank.id, username: digestUsername(username) };
  return bank.signIn === 'asks-for-code'
    ? codePage(visit, sealTimed(service.db, 'bank-code', login, LOGIN_LIFETIME_MS))
    : consentPage(visit, bank, login.username);
}

/** Returns the sign-in that an earlier page has accepted, or null if it has expired. */
function readLogin({ request }: Visit, purpose: string, bank: StoredInstitution): Login | null {
  const login = unsealTimed<Login>(request.service.db, purpose, textField(request.fields, 'login'));
  // The bank arrives in a field of its own, apart from the sealed login. Comparing the two keeps a
  // sign-in at one bank from counting at another. An expired login is null and fails the same
  // comparison.
  return login?.bank === bank.id ? login : null;
}

function enterCode(visit: Visit, bank: StoredInstitution): Answer {
  // Comes before the check of the code, so an expired login is reported as expired even if the
  // code is wrong.
  const login = readLogin(visit, 'bank-code', bank);
  if (!login) return signInPage(visit, bank, 'Your session has expired. Please log in again.');
  const { fields } = visit.request;
  // Ignores spaces, so `123 456` is accepted. After a wrong code, the same sealed login goes back
  // into the page, so new attempts do not extend the ten minutes.
  return textField(fields, 'code').replace(/\s/g, '') === CODE
    ? consentPage(visit, bank, login.username)
    : codePage(visit, textField(fields, 'login'), 'That code is incorrect.');
}

function share(visit: Visit, bank: StoredInstitution): Answer {
  const login = readLogin(visit, 'bank-consent', bank);
  if (!login) return signInPage(visit, bank, 'Your session has expired. Please log in again.');
  const { request, link, linkSessionId } = visit;
  // `masterAccountId` is set only if the link updates a connection. The username in the token is
  // the digest from the sign-in.
  const publicToken = sealPublicToken(request.service.db, {
    ...loginOf(visit, bank, login.username),
    masterAccountId: link.masterAccountId,
  });
  const institution = { id: plaidIdOf(visit, bank), name: bank.name };
  const metadata = {
    institution,
    accounts: accountsOf(visit, bank, login.username),
    linkSessionId,
  };
  return closeKitWindow(visit, { success: { publicToken, metadata } });
}

/**
 * Tells the app about the request through the `ISSUE_FOLLOWED` event, which is reported before the
 * view of the same name. Its Close link gives no reason, so leaving from here is not an error.
 */
const follow = (visit: Visit, bank: StoredInstitution): Answer =>
  show(
    visit,
    'ISSUE_FOLLOWED',
    (next) => ({
      title: 'We’ll let you know',
      text: `You’ll hear from us when ${bank.name} is available again.`,
      links: [{ href: addressOf(next, '/leave'), text: 'Close' }],
    }),
    ['ISSUE_FOLLOWED'],
    {
      issueId: `issue_${bank.id}`,
      issueDescription: `${bank.name} does not answer`,
      issueDetectedAt: new Date().toISOString(),
    },
  );

/**
 * Also serves as the list of accepted reasons: a code that is not a key here is ignored.
 */
const REASONS: Record<string, (bank: StoredInstitution) => string> = {
  INSTITUTION_DOWN: ({ name }) => `${name} isn’t available at the moment. Please try again later.`,
  INVALID_CREDENTIALS: ({ name }) => `${name} didn’t accept your username or password.`,
};

function leave(visit: Visit, bank: StoredInstitution): Answer {
  const errorCode = visit.request.query.get('why') ?? '';
  // `Object.hasOwn` keeps inherited names out. With a plain lookup, `constructor` would find a
  // function and be reported as an error.
  const explain = Object.hasOwn(REASONS, errorCode) ? REASONS[errorCode] : undefined;
  return exit(visit, explain && { errorCode, displayMessage: explain(bank) });
}

/** The pages on which a user signs in to a test bank and links it. */
const routes: Route[] = [
  { method: 'GET', path: '/bank-link', handler: withVisit(start) },
  { method: 'POST', path: '/bank-link/sign-in', handler: withVisit(signIn) },
  { method: 'POST', path: '/bank-link/code', handler: withVisit(enterCode) },
  { method: 'POST', path: '/bank-link/share', handler: withVisit(share) },
  { method: 'GET', path: '/bank-link/follow', handler: withVisit(follow) },
  { method: 'GET', path: '/bank-link/leave', handler: withVisit(leave, exit) },
];

/**
 * Without a bank, the leave route closes the window through `exit`, while the other routes show
 * the list of banks.
 */
export default routes;
