/*
 * Simulates a household day by day and collects its transactions and the evening balance of each
 * account. simulateDays builds a Simulation, which first sorts the planned charges by due day and
 * then lives each day in a fixed order: markets, interest, charges, card payments, purchases and
 * other money, and at the end statements and transfers between accounts. Transactions pass through
 * #add, which also moves the balance. The state is changed in place, so a later run can go on from
 * the day after the last one.
 */
import { MERCHANTS } from '../domains/services/merchants.ts';
import { dueDays } from '../domains/subscriptions/schedule.ts';
import {
  addDays,
  addMonths,
  isWeekend,
  toBusinessDay,
  toDay,
  toNumber,
  weekdayOf,
} from '../support/days.ts';
import { amountOf, AWAY, HABITS, timesOn, TRIPS, type Habit, type Trip } from './habits.ts';
import type { HouseholdPlan, PlannedAccount, PlannedCharge } from './householdPlan.ts';
import { randomFrom, type Random } from './random.ts';

export interface SimulatedTransaction {
  number: number;
  account: string;
  day: string;
  /**
   * Two days later than `day`, or more, for a purchase; the same day for the rest.
   */
  postedDay: string;
  /**
   * Positive when money goes out, negative when it comes in. On a card or loan, a positive amount
   * makes the debt grow.
   */
  amount: number;
  bankName: string;
  cleanName: string;
  category: string;
  service: string | null;
  /**
   * The key of the planned charge, or `card_` and the account's key for the payment of a card.
   */
  charge: string | null;
  type: string;
  manual: boolean;
  /** The number of the transaction on the other side of a transfer. */
  pairedWith: number | null;
}

/**
 * What an account holds once all of a day's transactions are booked.
 */
export interface SimulatedBalance {
  account: string;
  day: string;
  balance: number;
}

/** All that one day needs to know of those before it. */
export interface HouseholdState {
  /**
   * Together with the date it determines a day's random numbers.
   */
  seed: string;
  /**
   * The number of the latest transaction. It runs on from one simulation to the next, so numbers
   * don't repeat.
   */
  count: number;
  checkNumber: number;
  balances: Record<string, number>;
  /**
   * By card, the sum of its latest closed statement and the day on which it is paid.
   */
  statements: Record<string, { amount: number; due: string }>;
  /**
   * Purchases that may still be sent back, oldest first.
   */
  refundable: { account: string; merchant: string; amount: number; day: string }[];
}

export interface SimulationOptions {
  /**
   * Both this day and `to` are lived through.
   */
  from: string;
  to: string;
  /** Charges that the user has ended. */
  ended?: ReadonlySet<string>;
  /** What is left of a charge's usual amount, where it was lowered. */
  priceShares?: ReadonlyMap<string, number>;
  /** The last day that arrives from an account whose connection is broken. */
  lastDays?: Readonly<Record<string, string>>;
}

const CITY = 'MADISON WI';
/**
 * The card payments in subscriptions are anchored with the same 21 days, so the two have to change
 * together.
 */
const PAYMENT_DAYS = 21;

/** Comes once a year. */
const YEARLY: Record<string, Partial<SimulatedTransaction>> = {
  '03-12': {
    amount: 18_900,
    bankName: 'NORTHSIDE TAX SERVICE',
    cleanName: 'Northside Tax Service',
    category: 'taxes',
    type: 'purchase',
  },
  '04-02': {
    amount: -184_300,
    bankName: 'IRS TREAS 310 DES:TAX REF',
    cleanName: 'IRS Tax Refund',
    category: 'income',
    type: 'deposit',
  },
  '10-22': {
    amount: 24_500,
    bankName: 'HOLLIS & WARD LLP',
    cleanName: 'Hollis & Ward',
    category: 'legal',
    type: 'purchase',
  },
};

/**
 * A card starts with its opening balance as an already closed statement. From 2024-03-10 with
 * closing day 5, that one closed on 2024-03-05 and is due on 2024-03-26.
 */
export function firstState(plan: HouseholdPlan, seed: string, from: string): HouseholdState {
  const cards = plan.accounts.filter(({ closingDay }) => closingDay);
  return {
    seed,
    count: 0,
    checkNumber: 1041,
    balances: Object.fromEntries(plan.accounts.map(({ key, opening }) => [key, opening])),
    statements: Object.fromEntries(
      cards.map(({ key, opening, closingDay = 1 }) => [
        key,
        { amount: opening, due: dueAfterClosing(previousClosing(from, closingDay)) },
      ]),
    ),
    refundable: [],
  };
}

function previousClosing(day: string, closingDay: number): string {
  const closing = `${day.slice(0, 8)}${String(closingDay).padStart(2, '0')}`;
  // The closing must lie before the day itself, as the simulation closes that day's own statement.
  // For 2024-03-05 and closing day 5 the answer is 2024-02-05.
  return closing < day ? closing : addMonths(closing, -1);
}

function dueAfterClosing(closing: string): string {
  return addDays(closing, PAYMENT_DAYS);
}

/**
 * One run over a span of days. The plan is only read, while the state passed in is changed as the
 * days go by.
 */
class Simulation {
  readonly transactions: SimulatedTransaction[] = [];
  readonly balances: SimulatedBalance[] = [];
  readonly #plan: HouseholdPlan;
  readonly #state: HouseholdState;
  readonly #options: SimulationOptions;
  readonly #accounts: Map<string, PlannedAccount>;
  /**
   * The charges by the day they fall due, worked out once for the whole span.
   */
  readonly #charges = new Map<string, PlannedCharge[]>();
  /**
   * The current day as a date, and below as a number for sums. run sets both together.
   */
  #day = '';
  #number = 0;

  constructor(plan: HouseholdPlan, state: HouseholdState, options: SimulationOptions) {
    this.#plan = plan;
    this.#state = state;
    this.#options = options;
    this.#accounts = new Map(plan.accounts.map((account) => [account.key, account]));
    for (const charge of plan.charges) {
      if (options.ended?.has(charge.key)) continue;
      const from = charge.start && charge.start > options.from ? charge.start : options.from;
      // A charge that ends within the span is asked for up to the day before its end: an end on
      // 2024-05-10 makes 2024-05-09 the last day.
      const to = charge.end && charge.end < options.to ? addDays(charge.end, -1) : options.to;
      for (const day of dueDays(charge, from, to)) {
        const due = this.#charges.get(day);
        if (due) due.push(charge);
        else this.#charges.set(day, [charge]);
      }
    }
  }

  run(): void {
    const last = toNumber(this.#options.to);
    // Nothing happens if `from` lies after `to`.
    for (let number = toNumber(this.#options.from); number <= last; number += 1) {
      this.#number = number;
      this.#day = toDay(number);
      // Each day starts its own random numbers from seed and date, so they don't depend on where a
      // run began.
      this.#live(randomFrom(`${this.#state.seed}:${this.#day}`));
      for (const { key } of this.#plan.accounts) {
        // After its last day an account gets no more balances, just as it gets no transactions.
        if (!this.#arrives(key)) continue;
        const balance = this.#state.balances[key]!;
        this.balances.push({ account: key, day: this.#day, balance });
      }
    }
  }

  /**
   * All steps draw from the same random numbers in turn. Another draw, or another order, changes
   * everything that follows on that day.
   */
  #live(random: Random): void {
    const monthAndDay = this.#day.slice(5);
    this.#moveMarkets(random);
    // Interest comes before the day's transactions, so it is reckoned on what the day before left.
    if (monthAndDay.endsWith('-01')) this.#payInterest();
    for (const charge of this.#charges.get(this.#day) ?? []) this.#charge(charge, random);
    this.#payCards();

    // While a trip lasts, the habits for being away replace the usual ones.
    const trip = this.#plan.travels ? TRIPS.find((entry) => isDuring(entry, monthAndDay)) : null;
    this.#buy(trip ? AWAY : HABITS, random);
    if (this.#plan.travels) this.#travel(monthAndDay);
    this.#useOtherMoney(random);
    this.#refund(random);
    const yearly = this.#plan.travels && YEARLY[monthAndDay];
    if (yearly) this.#add({ account: this.#plan.checking, ...yearly });
    this.#addMonthly();

    // Closes after the day's purchases, refunds and payments, so that these still count in the
    // statement.
    this.#closeStatements();
    this.#balanceAccounts();
    // Has to be last: any later transaction on checking would move it away from the balance it
    // should keep.
    this.#sweep();
  }

  #addMonthly(): void {
    for (const [day, account, amount, cleanName, category, type] of this.#plan.monthly ?? []) {
      // An entry for day 31 is left out in shorter months.
      if (day !== Number(this.#day.slice(8))) continue;
      this.#add({ account, amount, bankName: cleanName.toUpperCase(), cleanName, category, type });
    }
  }

  #sweep(): void {
    const { checking: account, keeps } = this.#plan;
    // With `keeps` at 3215, a balance of 148,215 sends 145,000 away, and one of -8000 brings in
    // 11,215. Only this side is booked, as the other account isn't in the plan.
    const amount = keeps === undefined ? 0 : this.#state.balances[account]! - keeps;
    if (amount === 0) return;
    const cleanName = `Transfer ${amount > 0 ? 'to' : 'from'} Account 6204`;
    const bankName = cleanName.toUpperCase();
    this.#add({ account, amount, bankName, cleanName, category: 'transfer', type: 'transfer' });
  }

  #arrives(account: string): boolean {
    const lastDay = this.#options.lastDays?.[account];
    // The last day itself still arrives. Dates in this form compare correctly as text.
    return lastDay === undefined || this.#day <= lastDay;
  }

  /**
   * Books one transaction and moves its account's balance. Where the account no longer arrives it
   * returns null and changes neither count nor balance. The account has to be in the plan.
   */
  #add(fields: Partial<SimulatedTransaction> & { account: string }): SimulatedTransaction | null {
    if (!this.#arrives(fields.account)) return null;
    const isPurchase = fields.type === 'purchase';
    this.#state.count += 1;
    // `fields` is spread last and wins over the defaults, even with a value of undefined.
    const transaction: SimulatedTransaction = {
      number: this.#state.count,
      day: this.#day,
      postedDay: isPurchase ? toDay(toBusinessDay(this.#number + 2, 1)) : this.#day,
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
    const isDebt = ['credit', 'loan'].includes(this.#accounts.get(fields.account)!.category);
    // A purchase of 5000 takes a checking balance from 20,000 to 15,000, but a card's debt from
    // 20,000 to 25,000.
    this.#state.balances[fields.account]! += isDebt ? transaction.amount : -transaction.amount;
    this.transactions.push(transaction);
    return transaction;
  }

  /** Money that leaves one of the user's accounts and reaches another. */
  #move(
    from: Partial<SimulatedTransaction> & { account: string; amount: number },
    to: Partial<SimulatedTransaction> & { account: string },
  ): void {
    const sent = this.#add({ type: 'transfer', category: 'transfer', ...from });
    // The amount comes after `to`, so the two sides always cancel out. The category follows the
    // sender's unless `to` names its own.
    const received = this.#add({
      type: 'transfer',
      category: from.category ?? 'transfer',
      ...to,
      amount: -from.amount,
    });
    // If only one of the accounts still arrives, its side is booked alone and without a pair.
    if (sent && received) {
      sent.pairedWith = received.number;
      received.pairedWith = sent.number;
    }
  }

  #charge(charge: PlannedCharge, random: Random): void {
    const share = this.#options.priceShares?.get(charge.key) ?? 1;
    // A usual amount of 7420 with a share of 0.8 is charged as 5936.
    const amount = Math.round(amountOn(charge, this.#day, random) * share);
    const fields = {
      account: this.#arrives(charge.account) ? charge.account : this.#plan.pays.everyday,
      amount,
      bankName: charge.statement ?? charge.name.toUpperCase(),
      cleanName: charge.name,
      category: charge.category,
      service: charge.service,
      charge: charge.key,
    };
    // A charge with a target is a transfer between two accounts, so neither the income nor the
    // loan case below applies to it.
    if (charge.to) {
      this.#move(fields, {
        account: charge.to,
        bankName: `TRANSFER FROM ${this.#accounts.get(charge.account)!.name.toUpperCase()}`,
        cleanName: `From ${this.#accounts.get(charge.account)!.name}`,
      });
      return;
    }
    this.#add({ ...fields, type: charge.isIncome ? 'deposit' : 'payment' });
    // The full payment has left the paying account above; only the principal lowers the debt. Of a
    // payment of 1500 with 1000 principal, the loan falls by 1000.
    if (charge.loan) {
      this.#add({
        account: charge.loan.account,
        amount: -charge.loan.principal,
        bankName: 'PRINCIPAL PAYMENT',
        cleanName: 'Principal Payment',
        category: 'transfer',
        type: 'payment',
      });
    }
  }

  #buy(habits: Habit[], random: Random): void {
    const month = Number(this.#day.slice(5, 7));
    // Some months cost more than others, for no reason that anyone could name.
    const mood = 0.86 + randomFrom(`${this.#state.seed}:${this.#day.slice(0, 7)}`).next() * 0.34;
    const { busyness, pays } = this.#plan;
    for (const habit of habits) {
      // The mood is drawn from seed and month, so it is the same on all days of a month. A habit
      // of 2 per week with mood 1 and busyness 0.4 is wanted 0.8 times.
      const wanted = { ...habit, perWeek: habit.perWeek * mood * busyness };
      for (let count = timesOn(this.#number, month, wanted, random); count > 0; count -= 1) {
        const merchant = MERCHANTS.get(random.pick(habit.merchants))!;
        const amount = amountOf(habit, random);
        const preferred = habit.payWith ? pays[habit.payWith] : pays.everyday;
        // A card that no longer arrives is replaced by the everyday account.
        const account = this.#arrives(preferred) ? preferred : pays.everyday;
        this.#purchase(merchant.slug, account, amount);
        // Only shopping above 1500 can come back as a refund. The list is part of the state, so a
        // refund may fall in a later run.
        if (merchant.category === 'shopping' && amount > 1500) {
          this.#state.refundable.push({ account, merchant: merchant.slug, amount, day: this.#day });
        }
      }
    }
  }

  #purchase(slug: string, account: string, amount: number): void {
    const merchant = MERCHANTS.get(slug)!;
    this.#add({
      account,
      amount,
      bankName: `${merchant.statement} ${CITY}`,
      cleanName: merchant.name,
      category: merchant.category,
      service: slug,
      type: 'purchase',
    });
  }

  #travel(monthAndDay: string): void {
    const { travelCard, everyday } = this.#plan.pays;
    const account = this.#arrives(travelCard) ? travelCard : everyday;
    for (const trip of TRIPS) {
      if (trip.booked === monthAndDay && trip.fare > 0) this.#purchase('delta', account, trip.fare);
      if (trip.to === monthAndDay) {
        // Both dates are set in the same year, so a trip can't reach over New Year. From 07-10 to
        // 07-14 makes 4 nights, and a car for 4 × 6120 = 24,480.
        const nights = toNumber(`2023-${trip.to}`) - toNumber(`2023-${trip.from}`);
        this.#purchase(trip.stay, account, nights * trip.nightly);
        if (trip.fare > 0) this.#purchase('hertz', account, nights * 6120);
      }
    }
  }

  /** Cash, checks, money between friends: what banks can't name. */
  #useOtherMoney(random: Random): void {
    const { checking, travels } = this.#plan;
    if (random.next() < 0.08) {
      this.#add({
        account: checking,
        amount: random.between(1500, 9000),
        bankName: `VENMO PAYMENT ${random.between(10_000, 99_999)}`,
        cleanName: 'Venmo',
        type: 'payment',
      });
    }
    if (random.next() < 0.03) {
      // Raised before use and kept in the state: the first check is 1042, and later runs count on
      // from there.
      this.#state.checkNumber += 1;
      this.#add({
        account: checking,
        amount: random.between(40, 320) * 100,
        bankName: `CHECK ${this.#state.checkNumber}`,
        cleanName: `Check #${this.#state.checkNumber}`,
        category: 'cash_checks',
        type: 'check',
      });
    }
    // Cash and reimbursements belong only to households that travel.
    if (!travels) return;
    if (this.#arrives('cash')) this.#useCash(random);
    // On the 20th of every second month, beginning in February.
    if (/-(02|04|06|08|10|12)-20$/.test(this.#day)) {
      this.#add({
        account: checking,
        amount: -random.between(4200, 23_800),
        bankName: 'LAKESIDE HEALTH DES:EXP REIMB',
        cleanName: 'Lakeside Health Expenses',
        category: 'reimbursement',
        type: 'deposit',
      });
    }
  }

  /**
   * Needs an account with the key `cash` in the plan.
   */
  #useCash(random: Random): void {
    const { checking } = this.#plan;
    // The random number is drawn only on this weekday, because the first test ends the condition
    // on others.
    if (weekdayOf(this.#number) === 6 && random.next() < 0.6) {
      this.#add({
        account: 'cash',
        amount: random.between(12, 38) * 100,
        bankName: 'Farmers Market',
        cleanName: 'Farmers Market',
        category: 'groceries',
        manual: true,
        type: 'cash',
      });
    }
    // Cash is filled up by 20,000 once it falls below 10,000: 9000 becomes 29,000. The fee is
    // booked apart, so the transfer's two sides stay equal.
    if (this.#state.balances['cash']! < 10_000) {
      this.#move(
        {
          account: checking,
          amount: 20_000,
          bankName: `ATM WITHDRAWAL ${CITY}`,
          cleanName: 'ATM Withdrawal',
        },
        { account: 'cash', bankName: 'From the bank', cleanName: 'From the bank', manual: true },
      );
      this.#add({
        account: checking,
        amount: 350,
        bankName: 'NON-HARBORVIEW ATM FEE',
        cleanName: 'ATM Fee',
        category: 'fees',
        type: 'fee',
      });
    }
  }

  #refund(random: Random): void {
    const state = this.#state;
    // Purchases drop out when they are 15 days old. This comes before the random test, so the list
    // is trimmed even on days without a refund.
    state.refundable = state.refundable.filter(({ day }) => day > addDays(this.#day, -15));
    if (random.next() > 0.09) return;
    // Takes the oldest purchase that is at least 4 days old and whose account still arrives.
    const index = state.refundable.findIndex(
      ({ day, account }) => day < addDays(this.#day, -3) && this.#arrives(account),
    );
    // Taking it off the list keeps it from being refunded twice.
    const [purchase] = index < 0 ? [] : state.refundable.splice(index, 1);
    if (!purchase) return;
    const merchant = MERCHANTS.get(purchase.merchant)!;
    this.#add({
      account: purchase.account,
      amount: -purchase.amount,
      bankName: `${merchant.statement} REFUND`,
      cleanName: merchant.name,
      category: merchant.category,
      service: merchant.slug,
      type: 'refund',
    });
  }

  #payCards(): void {
    for (const [key, statement] of Object.entries(this.#state.statements)) {
      // The due day has to match exactly, so a statement is paid once though it stays in the
      // state. One with nothing owed brings no payment.
      if (statement.due !== this.#day || statement.amount <= 0) continue;
      const { name, number, institution } = this.#accounts.get(key)!;
      // Pays the statement, not the present balance: with 42,000 billed and 50,000 owed, 8000
      // stays on the card.
      this.#move(
        {
          account: this.#plan.checking,
          amount: statement.amount,
          bankName: `${name.toUpperCase()} AUTOPAY ${number}`,
          cleanName: `${name} Payment`,
          category: 'credit_card_payment',
          service: institution,
          charge: `card_${key}`,
          type: 'payment',
        },
        {
          account: key,
          bankName: 'AUTOMATIC PAYMENT - THANK YOU',
          cleanName: 'Payment, Thank You',
          type: 'payment',
        },
      );
    }
  }

  #closeStatements(): void {
    for (const { key, closingDay } of this.#plan.accounts) {
      // Accounts without a closing day never match, and a card that no longer arrives keeps its
      // old statement.
      if (closingDay === Number(this.#day.slice(8)) && this.#arrives(key)) {
        // A card in credit gets a statement of 0, which #payCards passes over.
        const amount = Math.max(0, this.#state.balances[key]!);
        this.#state.statements[key] = { amount, due: dueAfterClosing(this.#day) };
      }
    }
  }

  #payInterest(): void {
    const account = this.#plan.savings ?? this.#plan.checking;
    if (this.#accounts.get(account)?.category === 'credit') return;
    // A twelfth of 3.8 percent: 1,000,000 earns 3167. At least 1 is paid, even on an empty
    // account.
    this.#add({
      account,
      amount: -Math.max(1, Math.round((this.#state.balances[account]! * 0.038) / 12)),
      bankName: 'INTEREST PAYMENT',
      cleanName: 'Interest Payment',
      category: 'income',
      type: 'interest',
    });
  }

  #moveMarkets(random: Random): void {
    // Drawn before the weekend test, so weekends use up as many random numbers as other days.
    const change = 0.0003 + (random.next() + random.next() + random.next() - 1.5) * 0.012;
    if (isWeekend(this.#number)) return;
    for (const { key, category, name } of this.#plan.accounts) {
      if (category !== 'investment') continue;
      const share = name.includes('Retirement') ? 0.7 : 1;
      // Sets the balance without a transaction, the only step of a day that does so. At a change
      // of 0.01, 1,000,000 becomes 1,010,000, or 1,007,000 with the smaller share.
      this.#state.balances[key] = Math.round(this.#state.balances[key]! * (1 + change * share));
    }
  }

  /** Nobody lets money lie where it earns nothing, or an account run dry. */
  #balanceAccounts(): void {
    const { checking, savings, pays } = this.#plan;
    // Without savings there is nowhere to move money to or from.
    if (!savings) return;
    const move = (from: string, to: string, amount: number) =>
      this.#move(
        {
          account: from,
          amount,
          bankName: `ONLINE TRANSFER TO ${this.#accounts.get(to)!.number}`,
          cleanName: `To ${this.#accounts.get(to)!.name}`,
        },
        {
          account: to,
          bankName: `ONLINE TRANSFER FROM ${this.#accounts.get(from)!.number}`,
          cleanName: `From ${this.#accounts.get(from)!.name}`,
        },
      );
    // The same object that #move changes, so each test below sees the transfers before it.
    const { balances } = this.#state;
    if (balances[pays.debit]! < 30_000) move(checking, pays.debit, 80_000);
    if (weekdayOf(this.#number) === 1) {
      if (balances[pays.debit]! > 600_000) move(pays.debit, checking, 300_000);
      // Leaves at least 700,000 and moves full steps of 10,000: from 965,400 it sends 260,000 and
      // keeps 705,400. Surpluses of up to 200,000 stay.
      const surplus = Math.floor((balances[checking]! - 700_000) / 10_000) * 10_000;
      if (surplus > 200_000) move(checking, savings, surplus);
    }
    if (balances[checking]! < 90_000) {
      // Rounded up so that checking reaches at least 300,000: 84,500 gets 220,000 and ends at
      // 304,500.
      const missing = Math.ceil((300_000 - balances[checking]!) / 10_000) * 10_000;
      move(savings, checking, missing);
    }
  }
}

function isDuring({ from, to }: Trip, monthAndDay: string): boolean {
  // The first and last day both belong to the trip.
  return from <= monthAndDay && monthAndDay <= to;
}

function amountOn(charge: PlannedCharge, day: string, random: Random): number {
  const { amount, formerPrice, seasons } = charge;
  // The old price holds until the day before `until`, without regard to the seasons.
  if (formerPrice && day < formerPrice.until) return formerPrice.amount;
  if (!seasons) return amount;
  const season = seasons[Number(day.slice(5, 7)) - 1]!;
  // Varies by up to 7 percent around the month's level: 10,000 in a season of 1.4 comes to between
  // 13,020 and 14,980.
  return Math.round(amount * season * (0.93 + random.next() * 0.14));
}

/** Lives through the days from `from` to `to`; `state` is brought to the end of the last one. */
export function simulateDays(
  plan: HouseholdPlan,
  state: HouseholdState,
  options: SimulationOptions,
): { transactions: SimulatedTransaction[]; balances: SimulatedBalance[] } {
  const simulation = new Simulation(plan, state, options);
  simulation.run();
  // The simulation itself is handed back, seen by callers as no more than its two lists.
  return simulation;
}
