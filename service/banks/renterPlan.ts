import {
  checkingAndCardPlan,
  type BankCustomerPlan,
  type PlannedCharge,
} from './bankCustomerPlan.ts';

const monthly = (
  key: string,
  name: string,
  amount: number,
  day: string,
  more: Partial<PlannedCharge> = {},
): PlannedCharge => ({
  key,
  name,
  amount,
  anchor: `2024-01-${day}`,
  frequency: 12,
  service: null,
  serviceType: 'bill',
  category: 'bills_utilities',
  account: 'checking',
  ...more,
});

/**
 * The monthly purchases with the second card: day, cents, merchant and category. They add up to
 * $890, the monthly payment for this card.
 */
const ON_OTHER_CARD = [
  [4, 21_480, 'Maple Outfitters', 'shopping'],
  [9, 8635, 'Corner Market', 'groceries'],
  [13, 33_900, 'Lakefront Bikes', 'entertainment_recreation'],
  [18, 9745, 'Corner Market', 'groceries'],
  [24, 15_240, 'Harbor Grill', 'dining_drinks'],
] as const;

/**
 * Plans the accounts and charges of a person who has linked only some of their accounts. Their main
 * account at another bank and their second card are not linked.
 */
export function renterPlan(): BankCustomerPlan {
  const plan = checkingAndCardPlan(1);
  return {
    ...plan,
    name: 'renter',
    busyness: 0.4,
    fixedBalance: 3215,
    accounts: [
      ...plan.accounts,
      {
        key: 'other_card',
        institution: 'summit',
        name: 'Summit Card',
        number: '2000',
        category: 'credit',
        customType: 'credit',
        opening: 89_000,
        creditLimit: 500_000,
        apr: 22.49,
        isUnlinked: true,
      },
    ],
    monthly: ON_OTHER_CARD.map(([day, amount, name, category]) => [
      day,
      'other_card',
      amount,
      name,
      category,
      'purchase',
    ]),
    charges: [
      ...plan.charges,
      monthly('rent', 'Birchwood Apartments', 145_000, '01', { category: 'home_housing' }),
      monthly('other_card', 'Summit Card Payment', 89_000, '01', {
        service: 'summit',
        serviceType: 'credit_card_payment',
        category: 'credit_card_payment',
        to: 'other_card',
      }),
      monthly('verizon', 'Verizon Wireless', 7420, '19', { service: 'verizon' }),
      monthly('xfinity', 'Xfinity', 6499, '27', { service: 'xfinity' }),
      monthly('badger-power', 'Badger Power & Light', 8235, '28', {
        service: 'badger-power',
        serviceType: 'utility',
      }),
    ],
  };
}
