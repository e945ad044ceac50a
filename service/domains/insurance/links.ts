/*
 * Keeps at most one linked insurance policy per household and works out when its search for quotes
 * ends. Linking unseals the reference that the app sends back, computes the end time and stores
 * both the policy's name and that time in one row. No timer runs here: readers compare `ready_at`
 * with the clock of the context. `mailWhenReady` can therefore be called at any moment and as
 * often as needed, since the row itself records whether an email is still owed.
 */
import { randomUUID } from 'node:crypto';
import { findUser } from '../../auth/users.ts';
import {
  requireHousehold,
  requirePerson,
  ServiceError,
  type ServiceContext,
} from '../../context.ts';
import { appLink } from '../../support/appLink.ts';
import { refuse } from '../../support/change.ts';
import { unseal } from '../../support/seal.ts';
import { POLICIES, POLICY_SEAL, type Policy, type PolicyName } from './policies.ts';

export interface LinkRow {
  person_id: string;
  reference_id: string;
  policy: PolicyName;
  ready_at: number;
  /**
   * SQLite has no boolean type, so this is 1 while an email is owed and 0 otherwise.
   */
  is_mail_due: number;
}

/** If a search for quotes takes this long, the app lets the user leave and promises an email. */
const PATIENCE_MS = 60_000;

export const linkOf = (context: ServiceContext) =>
  context.db
    .prepare('SELECT * FROM insurance_links WHERE user_id = ?')
    .get(requireHousehold(context)) as LinkRow | undefined;

/**
 * Gives 0 both for a finished search and for a household without a link, so callers that must tell
 * these apart have to look at the link itself.
 */
export const msUntilReady = (context: ServiceContext, link: LinkRow | undefined): number =>
  link ? Math.max(0, link.ready_at - context.now().toMillis()) : 0;

export function linkPolicy(context: ServiceContext, reference: string): void {
  const chosen =
    (unseal(context.db, POLICY_SEAL, reference) as PolicyName | null) ??
    refuse('accountReference', 'This policy is unknown');
  // Linking an outdated policy again brings it up to date.
  const name = chosen === 'outOfDate' && linkOf(context)?.policy === chosen ? 'usual' : chosen;
  // `name` can differ from the user's choice: the first link of `outOfDate` is stored as such, and
  // the second one in a row is stored as `usual`.
  const { isRefused, searchMs }: Policy = POLICIES[name];
  // Throws before the insert, so a refused policy leaves an earlier link as it was.
  if (isRefused) {
    throw new ServiceError('EXTERNAL_SERVICE_ERROR', 'Your insurer didn’t share this policy.');
  }
  // The primary key is the household, so a new link replaces the old row and restarts the search.
  // For `slow`, 70,000 ms reaches the limit of 60,000 and an email is owed; for `usual`, 1,500 ms
  // does not.
  context.db
    .prepare('INSERT OR REPLACE INTO insurance_links VALUES (?, ?, ?, ?, ?, ?)')
    .run(
      requireHousehold(context),
      requirePerson(context),
      randomUUID(),
      name,
      context.now().toMillis() + searchMs,
      Number(searchMs >= PATIENCE_MS),
    );
}

export function mailWhenReady(context: ServiceContext): void {
  const link = linkOf(context);
  // Returns early without a link, without an email owed, or while the search still runs, so most
  // calls cost a single read.
  if (!link?.is_mail_due || msUntilReady(context, link) > 0) return;
  // Clears the flag before sending, and only if it is still set. A second call then changes no row
  // and stops below, so the same search can't lead to two emails.
  const { changes } = context.db
    .prepare('UPDATE insurance_links SET is_mail_due = 0 WHERE user_id = ? AND is_mail_due')
    .run(requireHousehold(context));
  if (changes === 0) return;
  const address = appLink('/link/trellis');
  // The email goes to the person who linked the policy, who need not be the one whose request led
  // here.
  context.sendMail({
    to: findUser(context.db, link.person_id)!.email,
    subject: 'Your car insurance quotes are ready',
    text: `See them in the app: ${address}`,
    link: address,
  });
}
