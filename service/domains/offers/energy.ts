/*
 * Lets a person start or end a household's enrollment with the energy partner through an emailed
 * link. `mailEnergyLink` stores a digest of a new token and mails the token itself,
 * `findEnergyLink` finds the row again by that digest, and `spendEnergyLink` deletes the row and
 * saves the result. The enrollment is a household setting, while links belong to one person.
 */
import type { DatabaseSync } from 'node:sqlite';
import { digest, newSecret } from '../../auth/secrets.ts';
import { findUser } from '../../auth/users.ts';
import { requirePerson, type ServiceContext } from '../../context.ts';
import { PARTNERS_PATH } from '../../pages/partnerPage.ts';
import { change } from '../../support/change.ts';
import { householdSettings, saveHouseholdSetting } from '../../support/settings.ts';
import { billAt } from '../recurring/billAt.ts';

export const ENERGY_PATH = `${PARTNERS_PATH}/energy`;

const SETTING = 'energy_partner';
const LINK_LIFETIME_MS = 3_600_000;
/**
 * The pause between two emailed links. Anyone can request a link for any user, and could otherwise
 * flood a mailbox or replace a link that was just sent.
 */
const MAIL_PAUSE_MS = 60_000;

export const electricityBill = (context: ServiceContext) => billAt(context, ['badger-power']);

export const isEnrolled = (context: ServiceContext): boolean =>
  householdSettings(context).get(SETTING) === 'enrolled';

/**
 * Finds a user by their id or by their row number in the database, because the app's links to
 * partners contain either.
 */
export const findUserByPartnerId = (db: DatabaseSync, partnerId: string) =>
  db.prepare('SELECT id FROM users WHERE id = ?1 OR CAST(rowid AS TEXT) = ?1').get(partnerId)?.[
    'id'
  ] as string | undefined;

/**
 * Whether the link enrolls or ends an enrollment is decided here and stored with it, so the link
 * does what its email said even if the setting changes later.
 */
export function mailEnergyLink(context: ServiceContext): void {
  const userId = requirePerson(context);
  const [token, now, enrolls] = [newSecret(), context.now().toMillis(), !isEnrolled(context)];
  // Each user has one row, so a new link overwrites the old one. The condition skips the update
  // during the pause: after a link sent at 100,000 ms, the next is accepted from 160,000 ms on.
  const { changes } = context.db
    .prepare(
      `INSERT INTO energy_links VALUES (?, ?, ?, ?) ON CONFLICT (user_id) DO UPDATE
       SET token_digest = excluded.token_digest, enrolls = excluded.enrolls, sent_at = excluded.sent_at
       WHERE sent_at <= excluded.sent_at - ?`,
    )
    .run(userId, digest(token), Number(enrolls), now, MAIL_PAUSE_MS);
  // No row changed, so the new token was not stored and a mail with it would contain a dead link.
  if (!changes) return;
  const link = `${context.address}${ENERGY_PATH}/confirm?token=${token}`;
  context.sendMail({
    to: findUser(context.db, userId)!.email,
    subject: enrolls ? 'Confirm your energy enrollment' : 'End your energy enrollment',
    text: `This link expires in one hour. If you didn’t ask for it, you can ignore this email. ${link}`,
    link,
  });
}

/**
 * A link that is exactly one hour old no longer counts.
 */
export const findEnergyLink = (db: DatabaseSync, token: string, now: number) =>
  db
    .prepare('SELECT user_id, enrolls FROM energy_links WHERE token_digest = ? AND sent_at > ?')
    .get(digest(token), now - LINK_LIFETIME_MS) as { user_id: string; enrolls: number } | undefined;

export const spendEnergyLink = (context: ServiceContext, enrolls: boolean): void =>
  change(context, (_, personId) => {
    // Deleting the row makes the link work only once. It also ends the pause, so the person can
    // request the next link immediately.
    context.db.prepare('DELETE FROM energy_links WHERE user_id = ?').run(personId);
    saveHouseholdSetting(context, SETTING, enrolls ? 'enrolled' : null);
  });
