/*
 * Simulates one day of a bank customer's money by adding transactions to a `Ledger`. `spendDay`
 * adds purchases, trips, refunds and deposits, while `balanceAccounts` and `restoreBalance` add
 * the transfers that keep balances within limits. The plan decides which of these apply, and
 * `ledger.state` carries balances, the last check number and refundable purchases from one day to
 * the next. A positive amount leaves an account and a negative one enters it.
 */
import { MERCHANTS } from '../domains/services/merchants.ts';
import { addDays, toNumber, weekdayOf } from '../support/days.ts';
import { amountOf, AWAY, HABITS, timesOn, TRIPS, type Habit, type Trip } from './habits.ts';
import type { Ledger, SimulatedTransaction } from './Ledger.ts';
import { randomFrom, type Random } from './random.ts';

const CITY = 'MADISON WI';

/** Transactions that happen once a year, by month and day. */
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
 * Compares text, which works because both sides are zero-padded months and days. Both ends count
 * as part of the trip. A trip from `12-28` to `01-03` would match no day, so trips must stay
 * within one year.
 */
function isDuring({ from, to }: Trip, monthAndDay: string): boolean {
  return from <= monthAndDay && monthAndDay <= to;
}

/**
 * The slug must exist in `MERCHANTS`. The `!` only quiets the type checker, so an unknown slug
 * throws on the next access.
 */
function purchase(ledger: Ledger, slug: string, account: string, amount: number): void {
  const merchant = MERCHANTS.get(slug)!;
  ledger.add({
    account,
    amount,
    bankName: `${merchant.statement} ${CITY}`,
    cleanName: merchant.name,
    category: merchant.category,
    service: slug,
    type: 'purchase',
  });
}

function buy(ledger: Ledger, habits: Habit[], random: Random): void {
  const month = Number(ledger.day.slice(5, 7));
  // Makes some months more expensive than others.
  const mood = 0.86 + randomFrom(`${ledger.state.seed}:${ledger.day.slice(0, 7)}`).next() * 0.34;
  const { busyness, pays } = ledger.plan;
  for (const habit of habits) {
    // Scales a copy, because the habit lists are shared by all days and customers. With 4
    // purchases per week, a mood of 1.1 and a busyness of 0.5, the day is drawn from 2.2 per week.
    // The amounts still come from the unscaled habit.
    const wanted = { ...habit, perWeek: habit.perWeek * mood * busyness };
    for (let count = timesOn(ledger.number, month, wanted, random); count > 0; count -= 1) {
      const merchant = MERCHANTS.get(random.pick(habit.merchants))!;
      const amount = amountOf(habit, random);
      const account = habit.payWith ? pays[habit.payWith] : pays.everyday;
      purchase(ledger, merchant.slug, account, amount);
      // Remembers larger shopping purchases, so that `refund` can return one to the same account
      // some days later.
      if (merchant.category === 'shopping' && amount > 1500) {
        ledger.state.refundable.push({ account, merchant: merchant.slug, amount, day: ledger.day });
      }
    }
  }
}

/**
 * Charges the fare on the booking day, but the stay and the car on the last day. A fare of 0 means
 * neither flight nor rental car. The year 2023 only turns both dates into day numbers: from
 * `06-10` to `06-14` is 4 nights, so the car costs 24,480.
 */
function travel(ledger: Ledger, monthAndDay: string): void {
  const account = ledger.plan.pays.travelCard;
  for (const trip of TRIPS) {
    if (trip.booked === monthAndDay && trip.fare > 0) purchase(ledger, 'delta', account, trip.fare);
    if (trip.to === monthAndDay) {
      const nights = toNumber(`2023-${trip.to}`) - toNumber(`2023-${trip.from}`);
      purchase(ledger, trip.stay, account, nights * trip.nightly);
      if (trip.fare > 0) purchase(ledger, 'hertz', account, nights * 6120);
    }
  }
}

function carryCash(ledger: Ledger, random: Random): void {
  const { checking } = ledger.plan;
  if (weekdayOf(ledger.number) === 6 && random.next() < 0.6) {
    ledger.add({
      account: 'cash',
      amount: random.between(12, 38) * 100,
      bankName: 'Farmers Market',
      cleanName: 'Farmers Market',
      category: 'groceries',
      manual: true,
      type: 'cash',
    });
  }
  if (ledger.state.balances['cash']! < 10_000) {
    ledger.move(
      {
        account: checking,
        amount: 20_000,
        bankName: `ATM WITHDRAWAL ${CITY}`,
        cleanName: 'ATM Withdrawal',
      },
      { account: 'cash', bankName: 'From the bank', cleanName: 'From the bank', manual: true },
    );
    // The fee is separate from the transfer, so cash gains 20,000 while checking loses 20,350.
    ledger.add({
      account: checking,
      amount: 350,
      bankName: 'NON-HARBORVIEW ATM FEE',
      cleanName: 'ATM Fee',
      category: 'fees',
      type: 'fee',
    });
  }
}

/**
 * Adds payments that banks cannot assign to a merchant, such as cash, checks and money sent to
 * friends.
 */
function payInOtherWays(ledger: Ledger, random: Random): void {
  const { checking, travels } = ledger.plan;
  if (random.next() < 0.08) {
    ledger.add({
      account: checking,
      amount: random.between(1500, 9000),
      bankName: `VENMO PAYMENT ${random.between(10_000, 99_999)}`,
      cleanName: 'Venmo',
      type: 'payment',
    });
  }
  if (random.next() < 0.03) {
    // Counts up before use, so the state holds the number of the last check written and no number
    // appears twice.
    ledger.state.checkNumber += 1;
    ledger.add({
      account: checking,
      amount: random.between(40, 320) * 100,
      bankName: `CHECK ${ledger.state.checkNumber}`,
      cleanName: `Check #${ledger.state.checkNumber}`,
      category: 'cash_checks',
      type: 'check',
    });
  }
  if (!travels) return;
  if (!ledger.isAfterHistory) carryCash(ledger, random);
  // Matches the 20th of every second month, so `2027-04-20` gets a deposit and `2027-05-20` does
  // not.
  if (/-(02|04|06|08|10|12)-20$/.test(ledger.day)) {
    ledger.add({
      account: checking,
      amount: -random.between(4200, 23_800),
      bankName: 'LAKESIDE HEALTH DES:EXP REIMB',
      cleanName: 'Lakeside Health Expenses',
      category: 'reimbursement',
      type: 'deposit',
    });
  }
}

function refund(ledger: Ledger, random: Random): void {
  const state = ledger.state;
  // Drops old purchases before the random draw, so the list also shrinks on days without a refund.
  // On March 20, purchases up to March 5 go, and the search below accepts only those before March
  // 17. A refund therefore comes 4 to 14 days after the purchase.
  state.refundable = state.refundable.filter(({ day }) => day > addDays(ledger.day, -15));
  if (random.next() > 0.09) return;
  const index = state.refundable.findIndex(({ day }) => day < addDays(ledger.day, -3));
  // Without the check for -1, `splice` would take the newest purchase from the end of the list.
  // Removing the entry ensures that it is refunded only once.
  const [purchase] = index < 0 ? [] : state.refundable.splice(index, 1);
  if (!purchase) return;
  const merchant = MERCHANTS.get(purchase.merchant)!;
  ledger.add({
    account: purchase.account,
    amount: -purchase.amount,
    bankName: `${merchant.statement} REFUND`,
    cleanName: merchant.name,
    category: merchant.category,
    service: merchant.slug,
    type: 'refund',
  });
}

function addMonthly(ledger: Ledger): void {
  for (const [day, account, amount, cleanName, category, type] of ledger.plan.monthly ?? []) {
    // A payment planned for day 31 is skipped in shorter months, not moved to their last day.
    if (day !== Number(ledger.day.slice(8))) continue;
    ledger.add({ account, amount, bankName: cleanName.toUpperCase(), cleanName, category, type });
  }
}

/** Adds what the user buys, pays and receives on a day, besides recurring charges. */
export function spendDay(ledger: Ledger, random: Random): void {
  const { checking, travels, refilledTo } = ledger.plan;
  const monthAndDay = ledger.day.slice(5);
  const trip = travels ? TRIPS.find((entry) => isDuring(entry, monthAndDay)) : null;
  buy(ledger, trip ? AWAY : HABITS, random);
  if (travels) travel(ledger, monthAndDay);
  // Skips checks, refunds and similar transactions at secondary banks, because people rarely use
  // these banks. Only secondary banks have `refilledTo`.
  if (refilledTo === undefined) {
    payInOtherWays(ledger, random);
    refund(ledger, random);
  }
  const yearly = travels && YEARLY[monthAndDay];
  // The yearly entries name no account, so checking is filled in here.
  if (yearly) ledger.add({ account: checking, ...yearly });
  addMonthly(ledger);
}

/** Moves money between the customer's accounts when one of them has too much or too little. */
export function balanceAccounts(ledger: Ledger): void {
  const { checking, savings, pays } = ledger.plan;
  if (!savings) return;
  const move = (from: string, to: string, amount: number) =>
    ledger.move(
      {
        account: from,
        amount,
        bankName: `ONLINE TRANSFER TO ${ledger.accounts.get(to)!.number}`,
        cleanName: `To ${ledger.accounts.get(to)!.name}`,
      },
      {
        account: to,
        bankName: `ONLINE TRANSFER FROM ${ledger.accounts.get(from)!.number}`,
        cleanName: `From ${ledger.accounts.get(from)!.name}`,
      },
    );
  const { balances } = ledger.state;
  if (balances[pays.debit]! < 30_000) move(checking, pays.debit, 80_000);
  if (weekdayOf(ledger.number) === 1) {
    if (balances[pays.debit]! > 600_000) move(pays.debit, checking, 300_000);
    // Moves only whole steps of 10,000 and leaves at least 700,000. A balance of 955,500 gives a
    // surplus of 250,000, but one of 900,000 gives exactly 200,000, which is not enough to move.
    const surplus = Math.floor((balances[checking]! - 700_000) / 10_000) * 10_000;
    if (surplus > 200_000) move(checking, savings, surplus);
  }
  if (balances[checking]! < 90_000) {
    // Rounds up, so checking ends at 300,000 or slightly more. A balance of 87,500 lacks 212,500,
    // so 220,000 is moved and checking holds 307,500.
    const missing = Math.ceil((300_000 - balances[checking]!) / 10_000) * 10_000;
    move(savings, checking, missing);
  }
}

/**
 * Restores the checking account to the plan's `fixedBalance` every day, or tops it up to
 * `refilledTo` every month.
 */
export function restoreBalance(ledger: Ledger): void {
  const { checking: account, fixedBalance, refilledTo } = ledger.plan;
  const balance = ledger.state.balances[account]!;
  const isRefilled = refilledTo !== undefined && ledger.day.endsWith('-01');
  // A refill only adds money: with `refilledTo` at 50,000, a balance of 32,000 gives -18,000, but
  // 61,000 gives 0. A fixed balance works in both directions. If the plan has neither, or a refill
  // is not due, the balance is subtracted from itself and nothing happens.
  const amount = isRefilled
    ? Math.min(0, balance - refilledTo)
    : balance - (fixedBalance ?? balance);
  if (amount === 0) return;
  const cleanName = `Transfer ${amount > 0 ? 'to' : 'from'} Account 6204`;
  const bankName = cleanName.toUpperCase();
  ledger.add({ account, amount, bankName, cleanName, category: 'transfer', type: 'transfer' });
}
