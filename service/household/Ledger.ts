import { toBusinessDay, toDay } from '../support/days.ts';
import type { HouseholdPlan, PlannedAccount } from './householdPlan.ts';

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
}

export interface SimulatedBalance {
  account: string;
  day: string;
  balance: number;
}

/** All that one day needs to know of those before it. */
export interface HouseholdState {
  seed: string;
  count: number;
  checkNumber: number;
  balances: Record<string, number>;
  statements: Record<string, { amount: number; due: string }>;
  refundable: { account: string; merchant: string; amount: number; day: string }[];
}

export interface SimulationOptions {
  from: string;
  to: string;
  /** Charges that the user has ended. */
  ended?: ReadonlySet<string>;
  /** What is left of a charge's usual amount, where it was lowered. */
  priceShares?: ReadonlyMap<string, number>;
  /** The last day that arrives from an account whose connection is broken. */
  lastDays?: Readonly<Record<string, string>>;
}

export type Entry = Partial<SimulatedTransaction> & { account: string };

/** The household's books while its days go by. Every balance follows its transactions. */
export class Ledger {
  readonly transactions: SimulatedTransaction[] = [];
  readonly balances: SimulatedBalance[] = [];
  readonly plan: HouseholdPlan;
  readonly state: HouseholdState;
  readonly accounts: ReadonlyMap<string, PlannedAccount>;
  readonly #lastDays: Readonly<Record<string, string>>;
  day = '';
  /** The same day as a number, for sums. */
  number = 0;

  constructor(plan: HouseholdPlan, state: HouseholdState, { lastDays = {} }: SimulationOptions) {
    this.plan = plan;
    this.state = state;
    this.accounts = new Map(plan.accounts.map((account) => [account.key, account]));
    this.#lastDays = lastDays;
  }

  beginDay(number: number): void {
    this.number = number;
    this.day = toDay(number);
  }

  endDay(): void {
    for (const { key } of this.plan.accounts) {
      if (!this.arrives(key)) continue;
      this.balances.push({ account: key, day: this.day, balance: this.state.balances[key]! });
    }
  }

  /** Nothing does from an account whose connection is broken. */
  arrives(account: string): boolean {
    const lastDay = this.#lastDays[account];
    return lastDay === undefined || this.day <= lastDay;
  }

  add(fields: Entry): SimulatedTransaction | null {
    if (!this.arrives(fields.account)) return null;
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
    if (sent && received) {
      sent.pairedWith = received.number;
      received.pairedWith = sent.number;
    }
  }
}
