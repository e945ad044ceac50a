/*
 * Serves the web pages on which an invited person joins a household, and those on which sharing is
 * ended with a token. Both the page and its submission look up the invitation, so one that expires
 * in between is still refused. Joining checks the token, then the password, then whether anything
 * prevents this person from joining, and only then accepts the invitation. A refusal in the later
 * steps shows the form again with the reason.
 */
import type { DatabaseSync } from 'node:sqlite';
import { countWrongGuess, mayGuess, TOO_MANY_GUESSES } from '../../auth/guesses.ts';
import { passwordMatches } from '../../auth/passwords.ts';
import { passwordField, passwordProblem } from '../../auth/profile.ts';
import { createUser, findUser, findUserByEmail } from '../../auth/users.ts';
import { findVelmorAccountByEmail, joinVelmorAccount } from '../../auth/velmorAccounts.ts';
import { catchUp } from '../../catchUp.ts';
import { contextFor } from '../../context.ts';
import { inTransaction } from '../../inTransaction.ts';
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { textField } from '../../support/textField.ts';
import { END_PATH, endSharing, linkedPage } from './afterReset.ts';
import { accept, findInvitation, obstacleToJoining, type SharingRow } from './sharing.ts';

const PATH = '/www/invitation';
const LOOK = { brand: 'Velmor Money' };

const noLongerValid = (): Answer =>
  hostedPage({
    ...LOOK,
    status: 410,
    title: 'This invitation is no longer valid',
    text: 'It has expired, was withdrawn, or was already used. Ask for a new one.',
  });

const EXPIRED = {
  status: 410,
  title: 'This page has expired',
  text: 'You can also end sharing from your profile in the app.',
};

/**
 * Returns the logins whose password the invited person can enter. Without such a login, the person
 * chooses a new password.
 */
function loginsOf(db: DatabaseSync, email: string) {
  const user = findUserByEmail(db, email);
  const account = findVelmorAccountByEmail(db, email);
  // Sign-up does not verify email addresses, so the Velmor account may belong to another person. In
  // this case, its password is not accepted.
  const isSamePerson = !user || account?.userId === user.id;
  // If a user has this email, an account with the same email counts only when it is linked to that
  // user; an account linked to nobody is left out. Without such a user, the account counts alone.
  return [user, isSamePerson ? account : undefined].filter((login) => login !== undefined);
}

/**
 * Shows the form for the first time with status 200, or again after a refusal with status 422 and
 * the `error`. The hidden field carries the token, because `join` reads it from the submitted
 * fields.
 */
function form(db: DatabaseSync, invitation: SharingRow, token: string, error?: string): Answer {
  const { firstName } = findUser(db, invitation.user_id)!;
  const isKnown = loginsOf(db, invitation.email).length > 0;
  return hostedPage({
    ...LOOK,
    status: error ? 422 : 200,
    error: error ?? null,
    title: `Join ${firstName}`,
    text: `You’ll both be able to see and manage the same accounts, each with your own login. ${isKnown ? 'Until the sharing ends, you won’t see what you’ve added to your own account, such as free trials, or get reminders about it. Log in as' : 'Choose a password for'} ${invitation.email}.`,
    form: {
      action: PATH,
      hidden: { token },
      fields: [
        {
          name: 'password',
          label: 'Password',
          type: 'password',
          autocomplete: isKnown ? 'current-password' : 'new-password',
        },
      ],
      button: 'Accept invitation',
    },
  });
}

/**
 * Returns null if the password is acceptable, otherwise the message for the form. Without a login,
 * the password is a new one and is checked as such; with two logins, matching either is enough.
 * The limit is checked before the comparison, so once it is reached, even the right password is
 * refused.
 */
function passwordRefusal(db: DatabaseSync, email: string, password: string): string | null {
  const logins = loginsOf(db, email);
  if (logins.length === 0) return passwordProblem(password);
  if (!mayGuess(db, 'password', email)) return TOO_MANY_GUESSES;
  if (logins.some(({ passwordDigest }) => passwordMatches(password, passwordDigest))) return null;
  countWrongGuess(db, 'password', email);
  return 'Wrong password';
}

/**
 * Runs only when the email leads to no user. If a Velmor account exists, `passwordRefusal` has
 * already matched the password against it, and the new user is linked to that account.
 */
function createPartner(
  db: DatabaseSync,
  { invited_name: name, email }: SharingRow,
  password: string,
): string {
  const familyAccount = findVelmorAccountByEmail(db, email);
  const id = createUser(db, { name, email, password, hasVelmorAccount: !familyAccount });
  if (familyAccount) joinVelmorAccount(db, familyAccount.id, id);
  return id;
}

function join({ service, fields }: RestRequest): Answer {
  const { db } = service;
  const context = contextFor(service, null);
  const [token, password] = [textField(fields, 'token'), passwordField(fields)];
  const invitation = findInvitation(context, token);
  if (!invitation) return noLongerValid();

  const refusal = passwordRefusal(db, invitation.email, password);
  if (refusal) return form(db, invitation, token, refusal);
  // The account’s link matters when the user’s own email differs from the invited one. Without it,
  // `join` would create a second user for the same person.
  const knownId =
    findUserByEmail(db, invitation.email)?.id ??
    findVelmorAccountByEmail(db, invitation.email)?.userId;
  // The invited person may be a sample user who has no data yet. Creates the data now, because it
  // may include linked banks, and a user with linked banks cannot join.
  if (knownId) catchUp(contextFor(service, knownId));
  // The owner may not have opened the app for days. Simulates these days before the partner joins,
  // so that the partner gets no notifications about them.
  catchUp(contextFor(service, invitation.user_id));
  // Someone without a user has nothing that could prevent joining, so the check is skipped.
  const obstacle = knownId && obstacleToJoining(db, knownId);
  if (obstacle) return form(db, invitation, token, obstacle);

  // One transaction covers both steps, so that a failure to accept does not leave a new user
  // behind, whose password the form would then ask for.
  inTransaction(db, () =>
    accept(context, invitation, knownId ?? createPartner(db, invitation, password)),
  );
  return hostedPage({
    ...LOOK,
    title: 'You’re in',
    text: `Open the app and log in as ${invitation.email}.`,
    links: [{ href: '/', text: 'Open Velmor Money' }],
  });
}

const routes: Route[] = [
  {
    method: 'GET',
    path: PATH,
    handler({ service, query }) {
      const token = query.get('token') ?? '';
      const invitation = findInvitation(contextFor(service, null), token);
      return invitation ? form(service.db, invitation, token) : noLongerValid();
    },
  },
  { method: 'POST', path: PATH, handler: join },
  {
    method: 'GET',
    path: END_PATH,
    handler: ({ service, query }) =>
      hostedPage(linkedPage(service, query.get('token') ?? '') ?? EXPIRED),
  },
  {
    method: 'POST',
    path: END_PATH,
    handler: ({ service, fields }) =>
      endSharing(service, textField(fields, 'token'))
        ? hostedPage({
            title: 'Sharing has ended',
            text: 'You can go back to the app now.',
          })
        : hostedPage(EXPIRED),
  },
];

export default routes;
