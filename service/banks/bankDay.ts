/*
 * Books the money movements that fall on the ledger's current day: charges, card and loan
 * payments, interest and market changes. The functions share one ledger, reading its balances to
 * work out amounts and recording entries through `add` and `move`. Closing a statement stores an
 * amount and a due date in `ledger.state.statements`, and the card payment looks them up later.
 * Due dates must match the day exactly, so a skipped day would leave a card unpaid.
 */
import { addDays, addMonths, isWeekend } from '../support/days.ts';
import type { PlannedCharge } from './bankCustomerPlan.ts';
import type { Ledger } from './Ledger.ts';
import type { Random } from './random.ts';

const PAYMENT_DAYS = 21;

/**
 * The result is strictly before `day`: with closing day 12, 2024-03-13 gives 2024-03-12, but
 * 2024-03-12 itself gives 2024-02-12.
 */
export function previousClosing(day: string, closingDay: number): string {
  const closing = `${day.slice(0, 8)}${String(closingDay).padStart(2, '0')}`;
  return closing < day ? closing : addMonths(closing, -1);
}

export function dueAfterClosing(closing: string): string {
  return addDays(closing, PAYMENT_DAYS);
}

/**
 * A former price takes precedence over seasons and no longer applies on `until` itself. With
 * seasons, 13,450 cents at a factor of 1.55 become 19,388 to 22,307 for draws from 0 to 1.
 */
function amountOn(charge: PlannedCharge, day: string, random: Random): number {
  const { amount, formerPrice, seasons } = charge;
  if (formerPrice && day < formerPrice.until) return formerPrice.amount;
  if (!seasons) return amount;
  const season = seasons[Number(day.slice(5, 7)) - 1]!;
  return Math.round(amount * season * (0.93 + random.next() * 0.14));
}

const CARD_PAYMENT = {
  bankName: 'AUTOMATIC PAYMENT - THANK YOU',
  cleanName: 'Payment, Thank You',
  category: 'credit_card_payment',
  type: 'payment',
};

const PRINCIPAL_PAYMENT = {
  bankName: 'PRINCIPAL PAYMENT',
  cleanName: 'Principal Payment',
  category: 'transfer',
  type: 'payment',
};
const LOAN_MONTHS = 360;

const payCard = (ledger: Ledger, account: string, payment: Parameters<Ledger['move']>[0]): void =>
  ledger.move({ ...payment, type: 'payment' }, { account, ...CARD_PAYMENT });

export function collect(
  ledger: Ledger,
  charge: PlannedCharge,
  share: number,
  random: Random,
): void {
  const { loan } = charge;
  const owed = loan ? ledger.state.balances[loan.account]! : 0;
  if (loan && owed <= 0) return;
  const principal = Math.min(loan?.principal ?? 0, owed);
  const usual = Math.round(amountOn(charge, ledger.day, random) * share);
  // The last payment covers only the principal still owed, while the rest of the usual amount
  // stays. With 38,902 usual, 30,685 planned principal and 10,000 owed, this gives 18,217.
  const amount = usual - (loan?.principal ?? 0) + principal;
  const fields = {
    account: charge.account,
    amount,
    bankName: charge.statement ?? charge.name.toUpperCase(),
    cleanName: charge.name,
    category: charge.category,
    service: charge.service,
    charge: charge.key,
  };
  if (charge.to && ledger.accounts.get(charge.to)!.category === 'credit') {
    payCard(ledger, charge.to, fields);
    return;
  }
  if (charge.to) {
    ledger.move(fields, {
      account: charge.to,
      bankName: `TRANSFER FROM ${ledger.accounts.get(charge.account)!.name.toUpperCase()}`,
      cleanName: `From ${ledger.accounts.get(charge.account)!.name}`,
    });
    return;
  }
  ledger.add({
    ...fields,
    type: charge.isIncome ? 'deposit' : 'payment',
    ...(loan && principal === owed && { isLast: true }),
  });
  // A loan's balance is the amount owed, so the negative entry lowers it.
  if (loan) {
    ledger.add({ account: loan.account, amount: -principal, ...PRINCIPAL_PAYMENT });
  }
}

export function payCards(ledger: Ledger): void {
  for (const [key, statement] of Object.entries(ledger.state.statements)) {
    // The amount was fixed at closing, so later purchases wait for the next statement.
    if (statement.due !== ledger.day || statement.amount <= 0) continue;
    if (key === ledger.plan.checking) {
      // The card is the customer's only account at this bank, so the payment comes from another
      // bank.
      ledger.add({ account: key, amount: -statement.amount, ...CARD_PAYMENT });
      continue;
    }
    const { name, number, institution } = ledger.accounts.get(key)!;
    payCard(ledger, key, {
      account: ledger.plan.checking,
      amount: statement.amount,
      bankName: `${name.toUpperCase()} AUTOPAY ${number}`,
      cleanName: `${name} Payment`,
      category: 'credit_card_payment',
      service: institution,
      charge: `card_${key}`,
    });
  }
}

/** Adds the monthly payments for loans that the customer pays from another bank. */
export function payLoans(ledger: Ledger): void {
  const { accounts, charges } = ledger.plan;
  for (const { key, category, originalAmount = 0, originationDate } of accounts) {
    if (category !== 'loan' || originationDate?.slice(8) !== ledger.day.slice(8)) continue;
    // Loans with a planned charge are reduced in `collect`, and would otherwise be paid twice.
    if (charges.some(({ loan }) => loan?.account === key)) continue;
    const owed = ledger.state.balances[key]!;
    // Repays equal parts without interest: 24,000,000 cents give 66,667 a month, until less than
    // that is owed.
    const principal = Math.min(owed, Math.round(originalAmount / LOAN_MONTHS));
    if (principal > 0) ledger.add({ account: key, amount: -principal, ...PRINCIPAL_PAYMENT });
  }
}

export function closeStatements(ledger: Ledger): void {
  for (const { key, closingDay } of ledger.plan.accounts) {
    if (closingDay === Number(ledger.day.slice(8))) {
      // An overpaid card has a negative balance, which counts as nothing due.
      const amount = Math.max(0, ledger.state.balances[key]!);
      ledger.state.statements[key] = { amount, due: dueAfterClosing(ledger.day) };
    }
  }
}

export function payInterest(ledger: Ledger): void {
  const account = ledger.plan.savings ?? ledger.plan.checking;
  // `checking` can name a card, which earns no interest.
  if (ledger.accounts.get(account)?.category === 'credit') return;
  ledger.add({
    account,
    amount: -Math.max(1, Math.round((ledger.state.balances[account]! * 0.038) / 12)),
    bankName: 'INTEREST PAYMENT',
    cleanName: 'Interest Payment',
    category: 'income',
    type: 'interest',
  });
}

export function moveMarkets(ledger: Ledger, random: Random): void {
  // Drawn before the weekend check, so that each day uses up the same three random numbers. Draws
  // from 0 to 1 give a change between -1.77% and +1.83%.
  const change = 0.0003 + (random.next() + random.next() + random.next() - 1.5) * 0.012;
  if (isWeekend(ledger.number)) return;
  for (const { key, category, name } of ledger.plan.accounts) {
    if (category !== 'investment') continue;
    const share = name.includes('Retirement') ? 0.7 : 1;
    // Changes the balance directly, so no transaction appears for it.
    ledger.state.balances[key] = Math.round(ledger.state.balances[key]! * (1 + change * share));
  }
}
