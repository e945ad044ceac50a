import { checkingAndCardPlan, type BankCustomerPlan } from './bankCustomerPlan.ts';
import { renterPlan } from './renterPlan.ts';

/**
 * Plans the accounts and charges of a person whose bank does not recognize their regular paycheck
 * as recurring.
 */
export function paydayPlan(): BankCustomerPlan {
  const bills = renterPlan().charges.filter(({ serviceType }) =>
    ['bill', 'utility', 'subscription'].includes(serviceType),
  );
  const plan = checkingAndCardPlan(1);
  return {
    ...plan,
    // A low balance keeps the monthly interest below $20, so the budget setup does not list it as
    // income.
    accounts: plan.accounts.map((account) =>
      account.key === plan.checking ? { ...account, opening: 260_000 } : account,
    ),
    name: 'payday',
    busyness: 0.4,
    charges: [
      {
        key: 'pay',
        name: 'Brightwater Design',
        service: null,
        serviceType: 'income',
        category: 'other',
        account: 'checking',
        frequency: 26,
        anchor: '2024-01-05',
        amount: -171_540,
        isIncome: true,
        isUndetected: true,
        statement: 'BRIGHTWATER DESIGN ACH',
      },
      ...bills,
    ],
  };
}
