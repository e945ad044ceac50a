/*
 * Writes a household's manual debts to the database: adds them, corrects their terms, ties them to
 * a home or vehicle, and merges one into a linked account. A debt is a row in `accounts` with
 * dated rows in `account_balances`, and a row in `asset_loans` joins it to its asset.
 * `addAssetBackedDebt` builds on `addDebt` and hands back the ids that `undoAddAssetBackedDebt`
 * needs. `refuse` does not return, so a failed check ends the call where it stands.
 */
import { randomUUID } from 'node:crypto';
import { momentOf, requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import type {
  CreateManualAssetBackedDebtInput,
  CreateManualDebtInput,
  ManualLiabilityDetailsInput,
  ReplaceManualDebtWithLinkedAccountInput,
} from '../../schema.generated.ts';
import { refuse, requireFound } from '../../support/change.ts';
import { lookUp } from '../../support/lookUp.ts';
import { deleteAccount } from '../accounts/deleteAccount.ts';
import { institutionId } from '../accounts/institutions.ts';
import { type AccountRow, connections } from '../accounts/rows.ts';
import { moveManualTransactions } from '../transactions/manualTransactions.ts';
import { addAsset, requireAmount, requireName, requirePastDay } from './assetChanges.ts';
import { assetOfLoan, updateAssetOfLoan } from './assetOfLoan.ts';
import { associate, isAdded } from './associations.ts';
import { debtKindOf, COLLATERAL_TYPES } from './kinds.ts';
import { debtAccounts, collateralOf } from './rows.ts';

/**
 * The keys are the accepted debt types. Four of them become plain `loan`, so the finer type
 * survives in `manual_debt_type`, which `debtKindOf` falls back on.
 */
const CUSTOM_TYPES: Record<string, string> = {
  credit: 'credit',
  mortgage: 'mortgage',
  auto: 'loan',
  personal: 'loan',
  student: 'loan',
  other: 'loan',
};

/**
 * Null means that the rate is unknown. The test compares with null because 0 is a valid rate. Both
 * limits are allowed.
 */
const requireApr = (apr: number | null): number | null =>
  apr !== null && (apr < 0 || apr > 1000) ? refuse('apr', 'Must be between 0 and 1,000') : apr;

/**
 * Searches this context's debts alone, so the id of a savings account, for example, is not found.
 */
const requireDebt = (context: ServiceContext, id: string, field: string) =>
  requireFound(
    debtAccounts(context).find((account) => account.id === id),
    field,
  );

/**
 * Returns the connection that all manual debts share. Every account needs a connection, but a
 * manual debt has no bank.
 */
function manualConnection(context: ServiceContext): string {
  const existing = [...connections(context).values()].find(
    ({ source }) => source === 'manual_debt',
  );
  if (existing) return existing.id;
  // Derived from the household instead of random, so one household cannot end up with two
  // different ids for this connection.
  const id = `connection_debts_${requireHousehold(context)}`;
  context.db
    .prepare(
      `INSERT INTO master_accounts (id, user_id, institution_id, status, meta_status, source,
         attributes, created_at) VALUES (?, ?, ?, 'ok', 'ok', 'manual_debt', '[]', ?)`,
    )
    .run(id, requireHousehold(context), institutionId('manual'), momentOf(context));
  return id;
}

/**
 * Stores a manual debt and returns its id. The current balance is written twice: to the account
 * row, and to the history as today's entry.
 */
export function addDebt(
  context: ServiceContext,
  input: CreateManualDebtInput,
  id = `account_${randomUUID()}`,
): string {
  const { db } = context;
  const { type, creditAccountUid, initialBalanceCents } = input;
  const customType = lookUp(CUSTOM_TYPES, type) ?? refuse('type', 'Debt type is unknown');
  const balance = requireAmount('currentBalanceCents', input.currentBalanceCents);
  // `== null` also covers a missing field, while an amount of 0 still goes through the check.
  const borrowed =
    initialBalanceCents == null ? null : requireAmount('initialBalanceCents', initialBalanceCents);
  const start = input.startDate ? requirePastDay(context, 'startDate', input.startDate) : null;
  const apr = requireApr(input.apr ?? null);
  // Must come before the insert. Otherwise, the same credit report loan could be entered as two
  // debts.
  if (creditAccountUid && isAdded(context, creditAccountUid))
    refuse('creditAccountUid', 'This loan has already been added');

  db.prepare(
    `INSERT INTO accounts (id, user_id, master_account_id, name, category, custom_type, source,
       applicable, balance, apr, original_amount, origination_date, manual_debt_type, position,
       created_at) VALUES (?, ?, ?, ?, ?, ?, 'manual', 0, ?, ?, ?, ?, ?, 90, ?)`,
  ).run(
    id,
    requireHousehold(context),
    manualConnection(context),
    requireName(input.name),
    type === 'credit' ? 'credit' : 'loan',
    customType,
    balance,
    apr,
    borrowed,
    start,
    type,
    momentOf(context),
  );
  const saveBalance = db.prepare(
    `INSERT OR REPLACE INTO account_balances (account_id, date, balance, source) VALUES (?, ?, ?, 'manual')`,
  );
  // The start goes first, so that today's balance wins if the loan starts today: with 9,000
  // borrowed and 700 left, 700 stays. Without an original amount, the history starts at the
  // current balance.
  if (start) saveBalance.run(id, start, borrowed ?? balance);
  saveBalance.run(id, todayOf(context), balance);
  // Comes after the insert because the association points to the new account.
  if (creditAccountUid) associate(context, creditAccountUid, 'added', id);
  return id;
}

/**
 * Changes the interest rate, original amount and start date of a manual debt. Also updates the
 * first balance of its history.
 */
export function changeLoanDetails(
  context: ServiceContext,
  account: AccountRow,
  { apr, originalAmountCents: amount, originationDate: date }: ManualLiabilityDetailsInput,
): void {
  const { db } = context;
  // `addDebt` fills `manual_debt_type`, so an account without it did not come from there.
  if (!account.manual_debt_type)
    refuse('manualLiabilityDetails', 'This account is managed by your bank');
  const borrowed = amount == null ? null : requireAmount('originalAmountCents', amount);
  const start = date ? requirePastDay(context, 'originationDate', date) : null;
  // Writes all three columns. A detail that the caller leaves out is cleared, not kept.
  db.prepare(
    'UPDATE accounts SET apr = ?, original_amount = ?, origination_date = ? WHERE id = ?',
  ).run(requireApr(apr ?? null), borrowed, start, account.id);
  // `account` was read before the update, so it still holds the old details. Returning here keeps
  // a first balance that the user has deleted from coming back.
  if (start === account.origination_date && borrowed === account.original_amount) return;

  // Replaces the balance on the loan's first day, unless the user has edited that balance. The
  // current balance never changes, even if the loan starts today.
  const isOlder = 'date < (SELECT max(date) FROM account_balances WHERE account_id = :id)';
  // Matches the old date and the old amount together. If the user has changed a first balance of
  // 900 to 850, nothing matches and the 850 stays. An old date or amount of null matches nothing
  // either.
  db.prepare(
    `DELETE FROM account_balances
     WHERE account_id = :id AND date = :date AND balance = :cents AND ${isOlder}`,
  ).run({ id: account.id, date: account.origination_date, cents: account.original_amount });
  // The inner SELECT names the values, so that `isOlder` can test the new date like a column. A
  // null date fails that test, and so does a start date of today. `OR IGNORE` keeps a balance that
  // the day already has.
  db.prepare(
    `INSERT OR IGNORE INTO account_balances (account_id, date, balance, source)
     SELECT :id, date, cents, 'manual' FROM (SELECT :date AS date, :cents AS cents)
     WHERE cents IS NOT NULL AND ${isOlder}`,
  ).run({ id: account.id, date: start, cents: borrowed });
}

/**
 * Checks that an existing debt can take an asset, and changes nothing. The asset check is needed
 * separately: a mortgage that already has a home would pass the comparison of types.
 */
function takeOver(context: ServiceContext, id: string, type: string): string {
  const loan = requireDebt(context, id, 'existingDebtId');
  if (collateralOf(context, loan)) refuse('existingDebtId', 'This loan already has an asset');
  if (debtKindOf(context, loan) !== type)
    refuse('existingDebtId', 'This is a different kind of debt');
  return loan.id;
}

interface LoanWithAsset {
  loanId: string;
  /** Null if the asset already existed. */
  newAssetId: string | null;
}

export function addAssetBackedDebt(
  context: ServiceContext,
  input: CreateManualAssetBackedDebtInput,
): LoanWithAsset {
  const { existingDebtId, startDate, currentAssetValueCents: current } = input;
  // Accepts `mortgage` and `auto`. Any other type, such as `student`, has no matching asset and is
  // refused.
  const type = lookUp(COLLATERAL_TYPES, input.type) ?? refuse('type', 'Debt type is unknown');
  const loanId = existingDebtId
    ? takeOver(context, existingDebtId, input.type)
    : addDebt(context, input);
  // An asset that is found here is updated and joined to the loan, so that the same home or
  // vehicle is not added twice.
  const asset = assetOfLoan(context, input);
  if (asset) updateAssetOfLoan(context, asset, input);
  const assetId =
    asset?.id ??
    addAsset(context, {
      ...input,
      type,
      purchaseDate: startDate ? requirePastDay(context, 'startDate', startDate) : null,
      originalValueCents: requireAmount('assetValueCents', input.assetValueCents),
      currentValueCents: current == null ? null : requireAmount('currentAssetValueCents', current),
    });
  // Names no columns, so the values must follow the table's order: the loan, then the asset.
  context.db.prepare('INSERT INTO asset_loans VALUES (?, ?)').run(loanId, assetId);
  // Null tells `undoAddAssetBackedDebt` to keep the asset.
  return { loanId, newAssetId: asset ? null : assetId };
}

/**
 * Undoes `addAssetBackedDebt`, but keeps a linked loan and an asset that already existed. Returns
 * the id of the kept asset, if any.
 */
export function undoAddAssetBackedDebt(
  { db }: ServiceContext,
  { loanId, newAssetId }: LoanWithAsset,
): string | null {
  // Reads the asset's id while deleting the row, because afterwards nothing links the loan to it.
  const joined = db
    .prepare('DELETE FROM asset_loans WHERE account_id = ? RETURNING asset_id')
    .get(loanId) as { asset_id: string } | undefined;
  if (!joined) return null;
  // A linked loan fails this test and loses only its tie to the asset.
  if (db.prepare("SELECT 1 FROM accounts WHERE id = ? AND source = 'manual'").get(loanId))
    deleteAccount(db, loanId);
  if (!newAssetId) return joined.asset_id;
  db.prepare('DELETE FROM assets WHERE id = ?').run(newAssetId);
  return null;
}

/**
 * Moves what belongs to a manual debt over to a linked account, then deletes the manual debt.
 */
export function replaceDebt(
  context: ServiceContext,
  input: ReplaceManualDebtWithLinkedAccountInput,
): void {
  const manual = requireDebt(context, input.manualDebtNodeId, 'manualDebtNodeId');
  const linked = requireDebt(context, input.linkedAccountNodeId, 'linkedAccountNodeId');
  if (manual.source !== 'manual')
    refuse('manualDebtNodeId', 'This account is managed by your bank');
  // Together with the check above, this also refuses the same account given for both.
  if (linked.source === 'manual') refuse('linkedAccountNodeId', 'This account is not linked');
  // One asset is fine, because its row in `asset_loans` moves along. Two would leave the linked
  // loan with a second asset.
  if (collateralOf(context, manual) && collateralOf(context, linked))
    refuse('linkedAccountNodeId', 'This loan already has an asset');
  for (const name of [
    'asset_loans',
    'balance_alerts',
    'credit_associations',
    'debt_paydown_goals',
    'subscriptions',
  ]) {
    // If a paydown plan contains both the manual and the linked debt, it keeps the goal of the
    // linked one.
    context.db
      .prepare(`UPDATE OR IGNORE ${name} SET account_id = ? WHERE account_id = ?`)
      .run(linked.id, manual.id);
  }
  // Moves the manual debt's balances to the linked account, up to the day before the bank's first
  // balance. If the bank has delivered none yet, its history will begin after `delivered_to`.
  context.db
    .prepare(
      `UPDATE account_balances SET account_id = :linked WHERE account_id = :manual AND date <= coalesce(
         (SELECT date(min(date), '-1 day') FROM account_balances WHERE account_id = :linked), :known)`,
    )
    .run({ linked: linked.id, manual: manual.id, known: linked.delivered_to });
  moveManualTransactions(context.db, manual.id, linked.id);
  // Must come last, because the steps above find their rows by the manual debt's id.
  deleteAccount(context.db, manual.id);
}
