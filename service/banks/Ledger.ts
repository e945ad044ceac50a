import { toBusinessDay, toDay } from '../support/days.ts';
import type { BankCustomerPlan, PlannedAccount } from './bankCustomerPlan.ts';

export interface SimulatedTransaction {
  number: number;
  account: string;
  day: string;
  postedDay: string;
  amount: number;
  bankName: string;
  cleanName: string;
  category: string;
  service: string | null;
  charge: string | null;
  type: string;
  manual: boolean;
  /** The number of the transaction on the other side of a transfer. */
  pairedWith: number | null;
  /** Pays off what its charge was for. */
  isLast?: boolean;
  /** Added from outside the simulation, which couldn't create it a second time. */
  isAdded?: boolean;
}

interface Statement {
  amount: number;
  due: string;
}

export interface SimulatedBalance {
  account: string;
  day: string;
  balance: number;
  /** What a card's last statement asked for, and when it is due. */
  statement?: Statement | undefined;
}

/** All that one day needs to know of those before it. */
export interface BankCustomerState {
  seed: string;
  count: number;
  checkNumber: number;
  balances: Record<string, number>;
  statements: Record<string, Statement>;
  refundable: { account: string; merchant: string; amount: number; day: string }[];
}

export interface SimulationOptions {
  from: string;
  to: string;
  /** The last day of each charge that has ended, by the charge's key. */
  lastDays?: ReadonlyMap<string, string>;
  /** Returns the share of a charge's usual price that it costs on a day, such as 0.85 once lowered. */
  shareOn?: (key: string, day: string) => number;
  /** Purchases from outside the simulation, which are added again on their days. */
  added?: readonly SimulatedTransaction[];
  /** The user has the accounts by now: what they keep by hand is not written on for them. */
  isInUse?: boolean;
}

export type Entry = Partial<SimulatedTransaction> & { account: string };

/**
 * A customer's books while their days go by, whether the user sees them or not. Every balance
 * follows its transactions.
 */
export class Ledger {
  readonly transactions: SimulatedTransaction[] = [];
  readonly balances: SimulatedBalance[] = [];
  readonly plan: BankCustomerPlan;
  readonly state: BankCustomerState;
  readonly accounts: ReadonlyMap<string, PlannedAccount>;
  readonly isInUse: boolean;
  day = '';
  /** The same day as a number, for sums. */
  number = 0;

  constructor(
    plan: BankCustomerPlan,
    state: BankCustomerState,
    { isInUse = false }: SimulationOptions,
  ) {
    this.plan = plan;
    this.state = state;
    this.accounts = new Map(plan.accounts.map((account) => [account.key, account]));
    this.isInUse = isInUse;
  }

  beginDay(number: number): void {
    this.number = number;
    this.day = toDay(number);
  }

  endDay(): void {
    for (const { key } of this.plan.accounts) {
      const { balances, statements } = this.state;
      const [balance, statement] = [balances[key]!, statements[key]];
      this.balances.push({ account: key, day: this.day, balance, statement });
    }
  }

  add(fields: Entry): SimulatedTransaction {
    const isPurchase = fields.type === 'purchase';
    this.state.count += 1;
    const transaction: SimulatedTransaction = {
      number: this.state.count,
      day: this.day,
      postedDay: isPurchase ? toDay(toBusinessDay(this.number + 2, 1)) : this.day,
      amount: 0,
      bankName: '',
      cleanName: '',
      category: 'other',
      service: null,
      charge: null,
      type: 'purchase',
      manual: false,
      pairedWith: null,
      ...fields,
    };
    const isDebt = ['credit', 'loan'].includes(this.accounts.get(fields.account)!.category);
    this.state.balances[fields.account]! += isDebt ? transaction.amount : -transaction.amount;
    this.transactions.push(transaction);
    return transaction;
  }

  /** Money that leaves one of the user's accounts and reaches another. */
  move(from: Entry & { amount: number }, to: Entry): void {
    const sent = this.add({ type: 'transfer', category: 'transfer', ...from });
    const received = this.add({
      type: 'transfer',
      category: from.category ?? 'transfer',
      ...to,
      amount: -from.amount,
    });
    sent.pairedWith = received.number;
    received.pairedWith = sent.number;
  }
}
