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
  /** For a transfer, the `number` of the matching transaction in the other account. */
  pairedWith: number | null;
  /** Whether this payment pays off a loan, which ends the bill for the loan. */
  isLast?: boolean;
  /**
   * Whether `addPurchase` added the transaction. The simulation does not create such transactions,
   * so `resimulateBank` must add them again.
   */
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
  /** Only for cards: the last statement's amount and due date. */
  statement?: Statement | undefined;
}

/** The state of a bank customer at the end of a simulated day. The next day continues from it. */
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
  /**
   * Returns how much of its usual price a charge costs on a day. For example, 0.85 means 85
   * percent.
   */
  shareOn?: (key: string, day: string) => number;
  /**
   * Purchases that the simulation does not create itself, such as the fee for a bill negotiation.
   */
  added?: readonly SimulatedTransaction[];
  /**
   * If true, the simulation adds no cash purchases, because the user enters them manually. False
   * while the history of a new bank customer is created.
   */
  isAfterHistory?: boolean;
}

export type Entry = Partial<SimulatedTransaction> & { account: string };

/**
 * Records a bank customer's transactions and balances while days are simulated, whether or not the
 * bank is linked.
 */
export class Ledger {
  readonly transactions: SimulatedTransaction[] = [];
  readonly balances: SimulatedBalance[] = [];
  readonly plan: BankCustomerPlan;
  readonly state: BankCustomerState;
  readonly accounts: ReadonlyMap<string, PlannedAccount>;
  readonly isAfterHistory: boolean;
  day = '';
  /** `day` as the number of days since 1970. */
  number = 0;

  constructor(
    plan: BankCustomerPlan,
    state: BankCustomerState,
    { isAfterHistory = false }: SimulationOptions,
  ) {
    this.plan = plan;
    this.state = state;
    this.accounts = new Map(plan.accounts.map((account) => [account.key, account]));
    this.isAfterHistory = isAfterHistory;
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

  /**
   * Moves money between two of the customer's accounts, as two transactions that refer to each
   * other.
   */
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
