/*
 * Decides which accounts may fund savings, and protects those accounts while savings depend on
 * them. `canFund` judges the kind of account and `isConnected` the state of its connection. They
 * are separate because an unsuitable account is refused for good, while a lost connection can be
 * repaired by the user. `defaultSource` needs both to hold, and `requireSource` reports which one
 * fails.
 */
import { ServiceError, type ServiceContext } from '../../context.ts';
import { refuse, requireFound } from '../../support/change.ts';
import { addDigits } from '../accounts/addDigits.ts';
import { accounts, connections, hasOnlyStatements, type AccountRow } from '../accounts/rows.ts';
import { openPlans, plans } from './rows.ts';
import { unsettledPlans } from './settledFigures.ts';

const canFund = (account: AccountRow): boolean =>
  Boolean(account.enabled) &&
  account.category === 'cash' &&
  account.custom_type === 'checking' &&
  account.source !== 'manual' &&
  !hasOnlyStatements(account);

export const isConnected = (context: ServiceContext, account: AccountRow): boolean =>
  connections(context).get(account.master_account_id)?.status === 'ok';

/**
 * Returns the account itself, so that callers can check and use it in one expression.
 */
export function requireConnected(context: ServiceContext, account: AccountRow): AccountRow {
  if (isConnected(context, account)) return account;
  throw new ServiceError(
    'PLAID_RECONNECT_NEEDED_ERROR',
    `We lost the connection to ${addDigits(context, account)}. Reconnect it under Linked Accounts, then try again.`,
  );
}

/**
 * Checks the kind of account before the connection, so nobody is asked to reconnect an account
 * that could not fund savings anyway.
 */
export function requireSource(context: ServiceContext, id: string): AccountRow {
  const account = requireFound(accounts(context).get(id), 'sourceAccountNodeId');
  if (!canFund(account))
    refuse('sourceAccountNodeId', 'Savings can only come from a linked checking account');
  return requireConnected(context, account);
}

/** Returns the account that funds the newest plan, or else the first one that could. */
export function defaultSource(context: ServiceContext): AccountRow | undefined {
  // Plans are ordered by row id, so the last open one is the newest. Its account goes to the front
  // of the candidates but must pass the same checks, so a disconnected one gives way to the next.
  // It appears twice in the list, which does no harm because `find` stops at the first match.
  const inUse = accounts(context).get(openPlans(context).at(-1)?.source_account_id ?? '');
  return [...(inUse ? [inUse] : []), ...accounts(context).values()].find(
    (account) => canFund(account) && isConnected(context, account),
  );
}

/**
 * Call this before hiding or unlinking the accounts that `isMeant` selects. Throws an error if one
 * of them is a savings account, funds savings, or still receives money from closed savings.
 */
export function refuseIfUsedForSavings(
  context: ServiceContext,
  isMeant: (account: AccountRow) => boolean,
): void {
  const isIn = (id: string | null) => {
    const account = accounts(context).get(id ?? '');
    return account !== undefined && isMeant(account);
  };
  // Looks at closed plans as well, so a savings account stays protected after its plan is closed.
  const hasSavings = [...plans(context).values()].some((plan) => isIn(plan.account_id));
  const funded = unsettledPlans(context).filter((plan) => isIn(plan.source_account_id));
  if (!hasSavings && funded.length === 0) return;
  // True only if each plan that the account funds is closed or marked for closure. `funded` cannot
  // be empty here when `hasSavings` is false, because of the return above.
  const isReturning =
    !hasSavings && funded.every((plan) => plan.closed_at ?? plan.marked_for_closure_at);
  throw new ServiceError(
    'DISABLE_ACCOUNT_WITH_OPEN_SAVINGS_PLAN_ERROR',
    isReturning
      ? 'The money from your closed savings is still on its way back to this account. Please try again in a few days.'
      : 'Your savings depend on this account. Close the goals and savings accounts that it funds first.',
  );
}
