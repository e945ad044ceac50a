/*
 * Turns the viewer's fragments into one object for the accounts card: lists of accounts per type,
 * their totals in cents, and flags for the rows and prompts to show. Connections are first
 * unwrapped into plain arrays of nodes, and the totals and flags are then derived from those
 * arrays. Savings plans take a separate path, because getPlanBalance has to pick the balance of
 * each one. The exported types follow the returned object, so a change to it reaches them
 * directly.
 */
import { DateTime } from 'luxon';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import {
  AccountRow_AccountConnectionFragmentDoc as LinkedDocument,
  AccountRow_SavingsAccountConnectionFragmentDoc as PlansDocument,
  AccountsCardData_ViewerFragmentDoc as ViewerDocument,
  AutopilotAccountRow_AccountFragmentDoc as PlanDocument,
} from './AccountsCard.generated';
import { getPlanBalance } from './getPlanBalance';

const nodesOf = (connection: FragmentType<typeof LinkedDocument>) =>
  getFragment(LinkedDocument, connection).edges.map(({ node }) => node);

/**
 * A balance of null counts as zero, and an empty list adds up to zero.
 */
const sum = (accounts: readonly { displayedBalance: number | null }[]) =>
  accounts.reduce((total, account) => total + (account.displayedBalance ?? 0), 0);

/** Groups the accounts by type, and adds up the balances of each type in cents. */
export function formatAccountsCardData(source: { viewer: FragmentType<typeof ViewerDocument> }) {
  const viewer = getFragment(ViewerDocument, source.viewer);
  const checkingAccounts = nodesOf(viewer.checkingAccounts);
  const creditAccounts = nodesOf(viewer.creditAccounts);
  const savingsAccounts = nodesOf(viewer.savingsAccounts);
  const investmentAccounts = [
    ...nodesOf(viewer.investmentAccounts),
    ...nodesOf(viewer.investedCash),
  ];
  // A viewer without this connection gets an empty list, so the sum and the filters below still
  // work.
  const plans =
    getFragment(PlansDocument, viewer.savingsPlanAccounts)?.edges.map(({ node }) => node) ?? [];
  const isHighYield = (account: (typeof plans)[number]) =>
    account.savingsPlan?.type === 'high_yield';

  const sumOfPlans = plans
    .map((account) => getPlanBalance(getFragment(PlanDocument, account)) ?? 0)
    .reduce((total, cents) => total + cents, 0);

  const hasAppleLink = viewer.applePlaidIntegrationCohort.slug === 'apple-plaid-integration_on';
  const appleCard = viewer.appleCardAccounts.edges[0]?.node;
  const lastMonth = DateTime.local().minus({ months: 1 }).toFormat('yyyy-MM');
  // Stays false without an enabled card. Otherwise, an empty history or entries without a date
  // count as a missing statement.
  const lacksStatement =
    appleCard?.enabled === true &&
    !appleCard.balanceHistory.edges.some(({ node }) => node.date?.startsWith(lastMonth));

  // Credit balances are positive amounts owed, hence the subtraction: 120,000 in checking and
  // 50,000 in credit give a netBalance of 70,000. Plans count in netSavingsBalance and
  // hasSavingsAccounts, but not in savingsBalance or accounts.
  return {
    accounts: [...checkingAccounts, ...creditAccounts, ...investmentAccounts, ...savingsAccounts],
    checkingAccounts,
    creditAccounts,
    savingsAccounts,
    investmentAccounts,
    savingsPlanHighYieldAccounts: plans.filter(isHighYield),
    savingsPlanFinancialGoalsAccounts: plans.filter((account) => !isHighYield(account)),
    appleCardAccounts: viewer.appleCardAccounts,
    checkingBalance: sum(checkingAccounts),
    creditBalance: sum(creditAccounts),
    savingsBalance: sum(savingsAccounts),
    investmentBalance: sum(investmentAccounts),
    netBalance: sum(checkingAccounts) - sum(creditAccounts),
    netSavingsBalance: sum(savingsAccounts) + sumOfPlans,
    hasCheckingAccounts: checkingAccounts.length > 0,
    hasCreditAccounts: creditAccounts.length > 0,
    hasInvestmentAccounts: investmentAccounts.length > 0,
    hasCreditAccountsWithBalances: creditAccounts.length > 0,
    hasSavingsAccounts: plans.length + savingsAccounts.length > 0,
    showImportAppleCardStatement: lacksStatement && !hasAppleLink,
    showConnectPlaidAppleCard:
      hasAppleLink && appleCard?.enabled === true && !viewer.hasPlaidAppleCardAccount,
    shouldShowNetCash: creditAccounts.length > 0,
  };
}

export type AccountsCardData = ReturnType<typeof formatAccountsCardData>;
export type ListedAccount = AccountsCardData['accounts'][number];
export type ListedSavingsAccount = AccountsCardData['savingsPlanHighYieldAccounts'][number];
