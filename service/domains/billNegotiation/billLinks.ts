/*
 * Simulates the sign-in to a bill's provider, with one stored row per link as its state machine.
 * `beginLink` stores the planned outcome as `waiting_auth`. Once `due_at` has passed, `dueLinks`
 * returns the row and `settleLink` moves it on: to `ok`, to `error`, or to `requires_mfa` with a
 * mailed challenge. `answerChallenge` puts it back to `waiting`, and the next settling sends
 * another challenge or finishes. `linkStatus` only reports the state, so nothing advances unless
 * due links are settled.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { isSignedBy, newSecret, sign } from '../../auth/secrets.ts';
import { findUser } from '../../auth/users.ts';
import { requireHousehold, requirePerson, type ServiceContext } from '../../context.ts';
import type { LinkedSubscription, SubmitBillMfaInput } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { lookUp } from '../../support/lookUp.ts';
import { checkAnswers } from '../forms/checkAnswers.ts';
import { CREDENTIAL_FIELDS, WRONG_PASSWORD } from '../services/providerLogins.ts';

type Challenge = 'code' | 'confirmation';

/**
 * `challenges` is a JSON array of the challenges still to pass, the open one first. `due_at` is in
 * milliseconds, and null means that the link has nothing to wait for.
 */
interface LinkRow {
  subscription_id: number;
  person_id: string;
  status: string;
  error: string | null;
  challenges: string;
  request_id: string | null;
  secret_digest: string | null;
  was_wrong: number;
  due_at: number | null;
}

export const CONFIRM_PATH = '/www/providers/confirm-bill-link';

const ANSWER_MS = 3000;
/**
 * Ten minutes to answer a challenge.
 */
const CHALLENGE_LIFETIME_MS = 600_000;

/**
 * The login name selects the outcome. A name that is not listed here succeeds without a challenge.
 */
const LOGINS: Record<string, { challenges?: Challenge[]; error?: string; isEndless?: boolean }> = {
  code: { challenges: ['code'] },
  twice: { challenges: ['code', 'code'] },
  confirm: { challenges: ['confirmation'] },
  locked: {
    error: 'Your provider has locked this account. Unlock it on their site and try again.',
  },
  forever: { isEndless: true },
};

const PROMPTS: Record<Challenge, [first: string, again: string]> = {
  code: [
    'Enter the code that was emailed to you',
    'That code was incorrect. Enter the new one that was emailed to you',
  ],
  confirmation: [
    'Open the link that was emailed to you',
    'The link hasn’t been opened yet. Open the new one that was emailed to you',
  ],
};

const links = (context: ServiceContext) =>
  context.db
    .prepare('SELECT * FROM bill_links WHERE user_id = ?')
    .all(requireHousehold(context)) as unknown as LinkRow[];

const linkOf = (context: ServiceContext, subscriptionNumber: number) =>
  links(context).find((link) => link.subscription_id === subscriptionNumber);

const challengesOf = (link: LinkRow) => JSON.parse(link.challenges) as Challenge[];

/**
 * Writes the whole row, so callers must pass every field and usually spread the loaded link.
 */
function store(context: ServiceContext, link: LinkRow): void {
  context.db
    .prepare(
      `INSERT OR REPLACE INTO bill_links VALUES (:subscription_id, :user_id, :person_id, :status,
         :error, :challenges, :request_id, :secret_digest, :was_wrong, :due_at)`,
    )
    .run({ ...link, user_id: requireHousehold(context) });
}

/**
 * Simulates a sign-in to a bill's provider. Decides the result at once, because the login is not
 * stored. The app sees the result a few seconds later.
 */
export function beginLink(
  context: ServiceContext,
  subscriptionNumber: number,
  credentials: unknown,
): void {
  const { login } = checkAnswers(CREDENTIAL_FIELDS, credentials);
  // The wrong password takes precedence over the login name. The cast checks nothing, so
  // `checkAnswers` has to run first.
  const isWrong = (credentials as { password: unknown }).password === WRONG_PASSWORD;
  const {
    challenges = [],
    error = null,
    isEndless,
  } = isWrong
    ? { error: 'Your username or password is incorrect.' }
    : (lookUp(LOGINS, String(login).trim().toLowerCase()) ?? {});
  store(context, {
    subscription_id: subscriptionNumber,
    person_id: requirePerson(context),
    status: 'waiting_auth',
    error,
    challenges: JSON.stringify(challenges),
    request_id: null,
    secret_digest: null,
    was_wrong: 0,
    due_at: isEndless ? null : context.now().toMillis() + ANSWER_MS,
  });
}

function challenge(context: ServiceContext, link: LinkRow, kind: Challenge): void {
  const requestId = randomUUID();
  // The mail goes to the person who began the sign-in, even if someone else in the household is
  // using the app now.
  const to = findUser(context.db, link.person_id)!.email;
  // Padding keeps codes at six digits: 42 becomes 000042.
  const secret = kind === 'code' ? String(randomInt(1_000_000)).padStart(6, '0') : newSecret();
  // The digest of a code includes the request id, so a code counts only for its own challenge. A
  // link's digest can't include it, because `confirmLink` knows only the token. `was_wrong` is
  // kept from the link and selects the prompt.
  store(context, {
    ...link,
    status: 'requires_mfa',
    request_id: requestId,
    secret_digest: sign(context.db, `bill-link:${kind === 'code' ? requestId : ''}${secret}`),
    due_at: context.now().toMillis() + CHALLENGE_LIFETIME_MS,
  });
  const url = `${context.address}${CONFIRM_PATH}?token=${secret}`;
  context.sendMail(
    kind === 'code'
      ? {
          to,
          subject: 'Your provider’s sign-in code',
          text: `Your code is ${secret}.`,
          code: secret,
        }
      : { to, subject: 'Confirm your provider sign-in', text: url, link: url },
  );
}

/**
 * Endless and finished links have no `due_at`, so they never appear here.
 */
export const dueLinks = (context: ServiceContext): LinkRow[] =>
  links(context).filter(({ due_at: due }) => due !== null && due <= context.now().toMillis());

export function settleLink(context: ServiceContext, link: LinkRow): void {
  // A link that is due while it still requires an answer has run out of time. Otherwise the error
  // is the one that `beginLink` chose.
  const error =
    link.status === 'requires_mfa'
      ? 'The verification has expired. Please sign in again.'
      : link.error;
  const [next] = challengesOf(link);
  // An error ends the sign-in even if challenges remain. With the login `twice`, this branch runs
  // two times before the link becomes `ok`.
  if (next && !error) challenge(context, link, next);
  else
    store(context, {
      ...link,
      status: error ? 'error' : 'ok',
      error,
      secret_digest: null,
      due_at: null,
    });
}

/**
 * Checks the response to a sign-in challenge, such as a mailed code. Ignores it if the challenge is
 * no longer open, because the app may repeat a request.
 */
export function answerChallenge(
  context: ServiceContext,
  subscriptionNumber: number,
  { mfaRequestId, mfaResponses }: SubmitBillMfaInput,
): void {
  const link =
    linkOf(context, subscriptionNumber) ?? refuse('mfaRequestId', 'Please sign in again');
  // After an answer the status is `waiting`, so the same request sent again stops here.
  if (link.status !== 'requires_mfa' || link.request_id !== mfaRequestId) return;
  const open = challengesOf(link);
  const response = mfaResponses[0]?.response;
  // A mailed code must match `secret_digest`. A mailed link deletes `secret_digest` when the user
  // opens it, so null means that the user has confirmed the sign-in.
  const isRight =
    open[0] === 'code'
      ? typeof response === 'string' &&
        isSignedBy(context.db, `bill-link:${mfaRequestId}${response}`, link.secret_digest ?? '')
      : link.secret_digest === null;
  // A right answer removes the first challenge: two codes become one. A wrong one keeps the list,
  // so `settleLink` sends a new code or link, this time with the second prompt.
  store(context, {
    ...link,
    status: 'waiting',
    challenges: JSON.stringify(isRight ? open.slice(1) : open),
    secret_digest: null,
    was_wrong: Number(!isRight),
    due_at: context.now().toMillis() + ANSWER_MS,
  });
}

/**
 * Returns false for a token that is unknown, expired or already used, because the first use clears
 * the digest. The `LIKE` pattern depends on `JSON.stringify` writing no spaces, and it limits the
 * update to links whose open challenge is a confirmation.
 */
export const confirmLink = (context: ServiceContext, token: string): boolean =>
  context.db
    .prepare(
      `UPDATE bill_links SET secret_digest = NULL WHERE secret_digest = ? AND due_at > ? AND challenges LIKE '["confirmation"%'`,
    )
    .run(sign(context.db, `bill-link:${token}`), context.now().toMillis()).changes > 0;

export function linkStatus(
  context: ServiceContext,
  subscriptionNumber: number,
): LinkedSubscription | null {
  const link = linkOf(context, subscriptionNumber);
  if (!link) return null;
  const { status, error, request_id: id } = link;
  const [type] = challengesOf(link);
  // The planned error is stored from the start, but is shown only once the status is `error`. The
  // open challenge uses the request id as its own id.
  return {
    status,
    errors: status === 'error' && error ? [error] : [],
    mfaChallenges:
      status === 'requires_mfa' && type && id
        ? {
            mfaRequestId: id,
            challenges: [{ id, type, prompt: PROMPTS[type][link.was_wrong ? 1 : 0] }],
          }
        : null,
  };
}
