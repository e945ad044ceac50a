/*
 * Writes the button, alert and explanation texts for closing a set of savings accounts, choosing
 * the wording by whether any of them still holds money.
 */
import { FINANCIAL_GOALS_LABEL as LABEL } from './financialGoalFeatureName';

export interface ClosingAccount {
  displayedBalance?: number | null;
  savingsPlan?: {
    sourceAccount?: { number?: string | null; institution: { name: string } } | null;
  } | null;
}

/**
 * Names every checking account that receives money, because each savings account returns its
 * balance to its own source account.
 */
export function describeClosure(accounts: readonly ClosingAccount[]) {
  // Throws for an empty list too. Only the first account is checked, and later ones without a
  // source account are skipped below.
  if (!accounts[0]?.savingsPlan?.sourceAccount)
    throw new Error('sourceAccount missing in CloseSmartSavings');
  const sources = accounts.flatMap(({ savingsPlan }) => savingsPlan?.sourceAccount ?? []);
  // The whole phrase is the key, so two accounts at one bank stay separate if their numbers
  // differ, while repeats collapse in first-seen order.
  const names = new Set(
    sources.map(
      ({ institution, number }) =>
        `your ${institution.name} checking account${number ? ` ending in ${number}` : ''}`,
    ),
  );
  const hasBalance = accounts.some(({ displayedBalance }) => (displayedBalance ?? 0) > 0);
  const action = hasBalance ? 'withdraw and ' : '';

  return {
    explanation: `Tap below to ${action}close your ${LABEL} accounts. We’ll transfer the balances to ${[...names].join(' and ')}.`,
    buttonLabel: hasBalance ? 'Withdraw & Close My Accounts' : 'Close My Accounts',
    alertTitle: `${hasBalance ? 'Withdraw and ' : ''}Close ${LABEL} Accounts`,
    alertMessage: `Are you sure you want to ${action}close your ${LABEL} Accounts?`,
  };
}
