/*
 * Finds what changed in a credit file between two days, and stores and reads the alerts about it.
 * findChanges only calculates: it gathers possible findings from accounts and moves, then keeps
 * those within the range. addAlert stores a finding without checking for an equal one, so the
 * caller must not pass the same finding twice.
 */
import { randomUUID } from 'node:crypto';
import { requirePerson, type ServiceContext } from '../../context.ts';
import { addMonths } from '../../support/days.ts';
import { type CreditFile, type FileAccount, isOpenOn } from './creditFile.ts';
import { creditorOf } from './report.ts';

/**
 * The smallest increase of a credit card balance within a week that causes an alert, in dollars.
 */
const BALANCE_JUMP = 600;

/**
 * The keys are also the allowed kinds of a Finding, so a new kind needs a label here.
 */
const LABELS = {
  NewAccount: 'New Account',
  CreditBalanceIncrease: 'Credit Balance Increase',
  Negative: 'Late Payment',
  AddressChange: 'Address Change',
};

export interface Finding {
  kind: keyof typeof LABELS;
  date: string;
  details: object;
}

export interface AlertRow {
  id: string;
  date: string;
  document: string;
  is_read: number;
}

/**
 * Returns findings of any date, even from long before `from`. findChanges removes those outside
 * the range.
 */
function findingsOf(account: FileAccount, from: string, to: string): Finding[] {
  const { name, phone, address, ...place } = creditorOf(account.lender);
  const subscriber = {
    name,
    phone,
    business_type: 'BK',
    address: { address_line: address, ...place },
  };
  const finding = (kind: Finding['kind'], date: string, details: object) => ({
    kind,
    date,
    details: { subscriber, ...details },
  });
  const balanceOn = (day: string) => ({ balance_amount: String(account.balanceOn(day)) });
  const { openedOn } = account;
  // Balances are in dollars. A rise from 100 to 700 counts, and one from 100 to 699 does not. A
  // card that was not yet open on `from` has no earlier balance to compare, so it causes only the
  // finding about a new account.
  const hasJumped =
    account.classification === 'REVOLVING' &&
    isOpenOn(account, from) &&
    account.balanceOn(to) - account.balanceOn(from) >= BALANCE_JUMP;
  // A late payment is dated to the first day of the following month: the entry for 2027-02 becomes
  // a finding of 2027-03-01.
  return [
    finding('NewAccount', openedOn, { ...balanceOn(openedOn), open_date: openedOn }),
    ...(hasJumped ? [finding('CreditBalanceIncrease', to, balanceOn(to))] : []),
    ...Object.entries(account.late ?? {}).map(([month, status]) =>
      finding('Negative', addMonths(`${month}-01`, 1), { payment_status: status }),
    ),
  ];
}

/** Returns the changes in a credit file after the day `from`, up to and including the day `to`. */
export const findChanges = (file: CreditFile, from: string, to: string): Finding[] =>
  [
    ...file.accounts.flatMap((account) => findingsOf(account, from, to)),
    ...file.moves.map(({ on, address }): Finding => ({
      kind: 'AddressChange',
      date: on,
      details: { current_address: address },
    })),
  ].filter(({ date }) => from < date && date <= to);

export function addAlert(
  context: ServiceContext,
  { kind, date, details }: Finding,
  isRead = false,
): void {
  // The id is stored twice, as the key of the row and inside the document, and both must agree.
  const id = `creditAlert_${randomUUID()}`;
  const document = {
    alert_id: id,
    alert_type: 'Credit',
    alert_sub_type: kind,
    partner_alert_sub_type: LABELS[kind],
    provider: 'Experian',
    alert_date: date,
    alert_details: details,
  };
  context.db
    .prepare('INSERT INTO credit_alerts VALUES (?, ?, ?, ?, ?)')
    .run(id, requirePerson(context), date, JSON.stringify(document), Number(isRead));
}

/**
 * Lists the newest alerts first. Among alerts of the same day, the one inserted last comes first.
 */
export const alertsOf = (context: ServiceContext) =>
  context.db
    .prepare('SELECT * FROM credit_alerts WHERE user_id = ? ORDER BY date DESC, rowid DESC')
    .all(requirePerson(context)) as unknown as AlertRow[];
