import { findUser } from '../../auth/users.ts';
import { ownContextOf, type ServiceContext } from '../../context.ts';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import { forget } from '../../support/once.ts';
import { institutionId } from '../accounts/institutions.ts';
import { voidNegotiation } from '../billNegotiation/tickets.ts';
import { REQUEST_OF_OTHERS } from '../billNegotiation/findPaymentMethod.ts';
import { forgetLoginsOf } from '../cancellation/runs.ts';
import { deliverBankData, linkBank } from '../linking/bankLinks.ts';
import { deleteBank, moveBank } from '../linking/moveBank.ts';
import { separateStatements } from '../linking/separateStatements.ts';
import { statementCustomerId } from '../linking/statementCustomerId.ts';
import { unlinkBank } from '../linking/unlinkBank.ts';
import { closePlan, takePlanOver } from '../savingsAccount/plans.ts';
import { openPlans, plans } from '../savingsAccount/rows.ts';
import { unsettledPlans } from '../savingsAccount/settledFigures.ts';

/** Tables with a person's ways to pay and their sign-ins to providers. */
const SIGN_INS = ['payment_methods', 'bill_links', 'insurance_links'];

interface Connection {
  id: string;
  status: string;
  meta_status: string;
  source: string;
  is_needed: number;
}

function forgetSignIns(context: ServiceContext, householdId: string, personId: string): void {
  const { db } = context;
  forgetLoginsOf(context, householdId, personId);
  for (const table of SIGN_INS) {
    db.prepare(`DELETE FROM ${table} WHERE user_id = ? AND person_id = ?`).run(
      householdId,
      personId,
    );
  }
}

/**
 * Unlinks a person's bank from the household that they leave. Returns the connections to which
 * savings will be paid back.
 */
function unlinkFromHousehold(there: ServiceContext, bankId: string): Connection[] {
  const { db } = there;
  const householdId = there.userId!;
  const keys = bankCustomerKeys(bankId);
  const sources = unsettledPlans(there).map((plan) => plan.source_account_id);
  // Keeps the manual transactions of this bank's visible accounts in the household. Otherwise, they
  // would be deleted when the bank is unlinked.
  db.prepare(
    `UPDATE transactions SET account_id = NULL
     WHERE user_id = ? AND manual = 1 AND hidden & 2 = 0 AND account_id GLOB ?`,
  ).run(householdId, keys.account('*'));
  const connections = db
    .prepare(
      `SELECT id, status, meta_status, source, id IN (SELECT master_account_id FROM accounts
         WHERE accounts.id IN (SELECT value FROM json_each(?))) AS is_needed
       FROM master_accounts WHERE id GLOB ?`,
    )
    .all(JSON.stringify(sources), keys.masterAccount('*')) as unknown as Connection[];
  for (const { id } of db
    .prepare('SELECT id FROM subscriptions WHERE bank_customer_id = ?')
    .all(bankId))
    voidNegotiation(there, id as number);
  // Deletes open cancellations of the bills that this bank has detected. Once the bank leaves the
  // household, there is no charge to cancel.
  db.prepare(
    `DELETE FROM cancellation_tickets WHERE status <> 'cancelled'
     AND subscription_id IN (SELECT id FROM subscriptions WHERE bank_customer_id = ?)`,
  ).run(bankId);
  for (const { id } of connections) unlinkBank(db, householdId, id);

  db.prepare('DELETE FROM todo_cards WHERE subject GLOB ?').run(keys.transaction('*'));
  const accounts = keys.account('*');
  db.prepare('DELETE FROM payment_methods WHERE account_id GLOB ?').run(accounts);
  db.prepare(
    `DELETE FROM asset_loans WHERE account_id GLOB ?
     AND asset_id IN (SELECT id FROM assets WHERE user_id = ?)`,
  ).run(accounts, householdId);
  // Replaces the account ids in the goals, so that the pay-down plan ignores these goals. If they
  // were deleted, those of an earlier month could apply again. `OR REPLACE` is needed when the same
  // person leaves for the second time.
  db.prepare(
    `UPDATE OR REPLACE debt_paydown_goals SET account_id = 'left_' || account_id
     WHERE account_id GLOB ? AND plan_id IN (SELECT id FROM debt_paydown_plans WHERE user_id = ?)`,
  ).run(accounts, householdId);
  db.prepare(
    'UPDATE subscriptions SET account_id = NULL WHERE user_id = ? AND account_id GLOB ? AND bank_customer_id IS NOT ?',
  ).run(householdId, accounts, bankId);
  return connections.filter((connection) => connection.is_needed);
}

interface ReleasedBank {
  id: string;
  /**
   * The connections to link again in the person's own household, because savings are paid back to
   * these banks.
   */
  needed: Connection[];
  /** The savings plans whose money is still being paid back. */
  returning: string[];
}

/** Unlinks a person's bank in the shared household, and moves it to their own household. */
function release(there: ServiceContext, personId: string, bankId: string): ReleasedBank {
  const { db } = there;
  const keys = bankCustomerKeys(bankId);
  const fed = [...plans(there).values()].filter((plan) =>
    plan.source_account_id?.startsWith(keys.account('')),
  );
  const returning = unsettledPlans(there).filter((plan) => fed.includes(plan));
  const needed = unlinkFromHousehold(there, bankId);
  const hasHome = findUser(db, personId) !== undefined;
  const home = ownContextOf(there, personId);
  for (const plan of fed) {
    if (hasHome && returning.includes(plan)) takePlanOver(home, plan);
    else db.prepare('DELETE FROM accounts WHERE id = ?').run(plan.account_id);
  }
  if (!hasHome) {
    deleteBank(db, bankId);
    return { id: bankId, needed: [], returning: [] };
  }
  moveBank(db, bankId, personId);
  // Other people may have asked to lower this bank's bills. Removes their card and other details
  // from these requests, because the bills now belong to this person.
  db.prepare(
    `UPDATE negotiation_tickets SET is_protected = 0, answers = NULL, request = ?2
     WHERE user_id = ?1 AND person_id <> ?1`,
  ).run(personId, REQUEST_OF_OTHERS);
  return { id: bankId, needed, returning: returning.map(({ id }) => id) };
}

/**
 * If savings are being paid back to this bank, links it in the person's own household. There, the
 * person can see the money arrive.
 */
function linkAtHome(
  home: ServiceContext,
  personId: string,
  { id: bankId, needed, returning }: ReleasedBank,
): void {
  const { db } = home;
  const keys = bankCustomerKeys(bankId);
  for (const { id, status, meta_status, source } of needed) {
    const institution = institutionId(id.slice(keys.masterAccount('').length));
    const { username } = db
      .prepare('SELECT username FROM bank_customers WHERE id = ?')
      .get(bankId)!;
    const login = {
      userId: personId,
      institutionId: institution,
      masterAccountId: null,
      ...(username && { username: username as string }),
    };
    linkBank(db, login, home.now(), 'onboarding_transactions');
    deliverBankData(db, personId, home.now());
    // A broken connection stays broken, so the app asks the person to repair it.
    db.prepare(
      'UPDATE master_accounts SET status = ?, meta_status = ?, source = ? WHERE id = ?',
    ).run(status, meta_status, source, id);
  }
  for (const id of returning) closePlan(home, plans(home).get(id)!);
}

/**
 * Moves a person's data out of a household that they leave: what they signed in to or opened in
 * their own name. Everything else stays with the owner.
 */
export function moveOwnData(context: ServiceContext, householdId: string, personId: string): void {
  const { db } = context;
  const there = ownContextOf(context, householdId);
  forgetSignIns(there, householdId, personId);
  const sources = unsettledPlans(there).map((plan) => plan.source_account_id);
  const banks = db
    .prepare(
      // The last bank in this list keeps the person's paycheck and bills. It is a bank to which
      // savings are paid back, or else the main bank.
      `SELECT id FROM bank_customers WHERE user_id = ? AND person_id = ? ORDER BY
         EXISTS (SELECT 1 FROM json_each(?) WHERE value GLOB 'account_' || bank_customers.id || '_*'),
         coalesce(plan ->> 'isSecondary', plan ->> 'isBeside') DESC`,
    )
    .all(householdId, personId, JSON.stringify(sources))
    .map(({ id }) => id as string);
  separateStatements(db, householdId, personId);
  const released = [...banks, statementCustomerId(personId)].map((id) =>
    release(there, personId, id),
  );
  for (const bank of released.toReversed())
    linkAtHome(ownContextOf(context, personId), personId, bank);
  // Lets the person add debts from their credit report again in their own household. The accounts
  // that they had added for these debts stay with the owner.
  db.prepare(
    `DELETE FROM credit_associations
     WHERE user_id = ? AND account_id IN (SELECT id FROM accounts WHERE user_id = ?)`,
  ).run(personId, householdId);
  // Loads the savings plans again, because some have just moved to the person's own household.
  forget(there);
  // Closes the savings plans that this person funded from the owner's accounts, which returns the
  // money to the owner.
  for (const plan of openPlans(there)) if (plan.person_id === personId) closePlan(there, plan);
}
