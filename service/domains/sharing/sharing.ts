import type { DatabaseSync } from 'node:sqlite';
import { isEmail, isName } from '../../auth/profile.ts';
import { digest, newSecret } from '../../auth/secrets.ts';
import { closeAllSessions } from '../../auth/sessions.ts';
import { findUser } from '../../auth/users.ts';
import { contextFor, momentOf, requirePerson, type ServiceContext } from '../../context.ts';
import { change, refuse } from '../../support/change.ts';
import { markFeedRead } from '../notifications/feed.ts';
import { moveOwnData } from './moveOwnData.ts';

const LINK_DAYS = 7;

export interface SharingRow {
  user_id: string;
  partner_id: string | null;
  invited_name: string;
  email: string;
  expires_at: number;
}

/**
 * Finds the sharing in which a user is the owner or the partner. It may be an invitation that
 * nobody has accepted yet.
 */
export const sharingOf = (db: DatabaseSync, userId: string) =>
  db.prepare('SELECT * FROM organizations WHERE user_id = ?1 OR partner_id = ?1').get(userId) as
    SharingRow | undefined;

export const findInvitation = (context: ServiceContext, secret: string) =>
  context.db
    .prepare('SELECT * FROM organizations WHERE link_digest = ? AND expires_at > ?')
    .get(digest(secret), context.now().toMillis()) as SharingRow | undefined;

export function invite(context: ServiceContext, input: { name: string; email: string }): void {
  const { db } = context;
  const mail = change(context, (householdId, personId) => {
    const [name, email] = [input.name.trim(), input.email.trim().toLowerCase()];
    const owner = findUser(db, personId)!;
    if (householdId !== personId) refuse('email', 'Only the account owner can invite someone');
    if (!isName(name)) refuse('name', 'Name is invalid');
    if (!isEmail(email)) refuse('email', 'Email is invalid');
    if (email === owner.email) refuse('email', 'You can’t invite yourself');

    const standing = sharingOf(db, personId);
    if (standing && standing.email !== email)
      refuse('email', 'You can share your account with only one person');
    // A repeated invitation to the same address changes only the invited person's name, and sends
    // no email.
    if (standing) {
      db.prepare('UPDATE organizations SET invited_name = ? WHERE user_id = ?').run(name, personId);
      return null;
    }

    const secret = newSecret();
    db.prepare('INSERT INTO organizations VALUES (?, NULL, ?, ?, ?, ?)').run(
      personId,
      name,
      email,
      digest(secret),
      context.now().plus({ days: LINK_DAYS }).toMillis(),
    );
    const link = `${context.address}/www/invitation?token=${secret}`;
    return {
      to: email,
      subject: `${owner.firstName} wants to share Velmor Money with you`,
      text: `Join within ${LINK_DAYS} days, with your own login: ${link}`,
      link,
    };
  });
  if (mail) context.sendMail(mail);
}

/** Returns the reason why a user cannot become a partner, or null if there is none. */
export function obstacleToJoining(db: DatabaseSync, userId: string): string | null {
  if (sharingOf(db, userId)?.partner_id)
    return 'You already share an account. End that sharing first, from your profile in the app.';
  const isPaidBack = db
    .prepare(
      `SELECT 1 FROM savings_plans JOIN savings_transfers ON plan_id = savings_plans.id
       WHERE user_id = ? AND state = 'pending'`,
    )
    .get(userId);
  if (isPaidBack)
    return 'Some of your savings are still being transferred. Once they’ve arrived, unlink your banks and come back to this page.';
  // Ignores the connection to the savings bank, because it remains even after the user has closed
  // all savings.
  const hasBanks = db
    .prepare(
      `SELECT 1 FROM master_accounts WHERE user_id = ? AND source NOT IN ('manual_debt', 'savings_plan')`,
    )
    .get(userId);
  return hasBanks
    ? 'You’ve linked your own banks. Unlink them first, or ask to be invited at a different email address.'
    : null;
}

/**
 * Deletes a sharing, and invalidates the "End sharing" button of open pages and emailed links.
 * Otherwise, this button could end the user's next sharing.
 */
function forgetSharing(db: DatabaseSync, { user_id: ownerId, partner_id }: SharingRow): void {
  db.prepare('DELETE FROM organizations WHERE user_id = ?').run(ownerId);
  db.prepare(
    `DELETE FROM one_time_tokens WHERE purpose = 'end-sharing' AND email IN (
       SELECT email FROM users WHERE id IN (?1, ?2)
       UNION SELECT email FROM velmor_accounts WHERE user_id IN (?1, ?2))`,
  ).run(ownerId, partner_id);
}

/**
 * Withdraws a user's invitation if nobody has accepted it. Keeps an invitation that expires later
 * than the time `by`.
 */
export function withdrawInvitation(db: DatabaseSync, userId: string, by = Infinity): void {
  const sharing = sharingOf(db, userId);
  if (sharing && !sharing.partner_id && sharing.expires_at <= by) forgetSharing(db, sharing);
}

export function accept(
  context: ServiceContext,
  { user_id: ownerId }: SharingRow,
  partnerId: string,
): void {
  const { db } = context;
  withdrawInvitation(db, partnerId);
  db.prepare('UPDATE organizations SET partner_id = ?, link_digest = NULL WHERE user_id = ?').run(
    partnerId,
    ownerId,
  );
  // Marks all notifications as read for the partner, because they are from before the partner
  // joined.
  markFeedRead(contextFor(context, partnerId));
  // The partner needs no onboarding, because the household is already set up.
  db.prepare('UPDATE users SET onboarded_at = coalesce(onboarded_at, ?) WHERE id = ?').run(
    momentOf(context),
    partnerId,
  );
}

/**
 * Ends the sharing, which both people can do at any time. A removed partner is signed out, because
 * their devices still show the household's money.
 */
export function dissolve(context: ServiceContext): void {
  const { db } = context;
  const personId = requirePerson(context);
  const sharing = sharingOf(db, personId);
  if (!sharing) return;
  forgetSharing(db, sharing);
  if (!sharing.partner_id) return;
  moveOwnData(context, sharing.user_id, sharing.partner_id);
  if (sharing.partner_id !== personId) closeAllSessions(db, sharing.partner_id);
}
