/*
 * Turns recurring charges into checkable records and adds up the checked ones for a budget. The
 * factories decide what `amount` means, and each total relies on that: bills and utilities are
 * converted to monthly amounts while summing, whereas subscriptions were converted when their
 * record was created. `summarizeCharges` brings the four lists together into totals and lists of
 * ids.
 */
import { getMonthlyAmount } from '~/models/recurring/getMonthlyAmount';
import { formatFrequency } from '~/utilities/dates/formatFrequency';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { checkedOf, type Records, sumOfAmounts, type WorkflowRecord } from './workflowRecords';

/**
 * Frequencies count charges per year, so 1 is yearly.
 */
const MONTHLY = 12;
/**
 * Adds 5 percent: a total of 20000 becomes 21000.
 */
const BUFFER_PERCENT = 105;

export interface ChargeRow {
  id: string;
  custom_name: string | null;
  amount: number | null;
  frequency: number | null;
  lastTransaction: { amount: number } | null;
  nextCharge: { chargeAmount: number | null; chargeAmountFluctuates: boolean } | null;
  service: { name: string } | null;
}

/**
 * For bills and utilities, `amount` is the price of one charge. For subscriptions, it is the price
 * per month, even if they are charged yearly.
 */
export interface ChargeRecord<Row = ChargeRow> extends WorkflowRecord {
  name: string;
  amount: number;
  frequency: number;
  chargeAmountFluctuates: boolean;
  subscription: Row;
}

/**
 * Each `??` falls through only on null or undefined, so an amount of 0 is kept and does not lead
 * to the last transaction.
 */
export const createBillSubscription = <Row extends ChargeRow>(row: Row): ChargeRecord<Row> => ({
  id: row.id,
  name: row.custom_name ?? row.service?.name ?? '',
  amount: row.amount ?? row.lastTransaction?.amount ?? row.nextCharge?.chargeAmount ?? 0,
  // A charge without a known frequency counts as yearly.
  frequency: Math.max(row.frequency ?? 1, 1),
  chargeAmountFluctuates: false,
  checked: true,
  visible: true,
  subscription: row,
});

export const createUtilitySubscription = <Row extends ChargeRow>(row: Row): ChargeRecord<Row> => ({
  ...createBillSubscription(row),
  chargeAmountFluctuates: row.nextCharge?.chargeAmountFluctuates ?? false,
});

/**
 * Replaces the price with the monthly amount but keeps the billing frequency. Summing these
 * records with `totalForPossibleSubscriptions` would therefore convert them twice. They start
 * unchecked, so they add nothing to the totals until they are selected.
 */
export const createUISubscriptionModel = <Row extends ChargeRow>(row: Row): ChargeRecord<Row> => ({
  ...createBillSubscription(row),
  amount: getMonthlyAmount(row.nextCharge?.chargeAmount ?? 0, row.frequency ?? 1),
  checked: false,
});

/** A charge without a next payment or a known frequency cannot be part of a budget. */
export const isBudgetable = ({ nextCharge, frequency }: ChargeRow): boolean =>
  (nextCharge?.chargeAmount ?? 0) > 0 && (frequency ?? 0) > 0;

/**
 * At this frequency, the price of one charge equals the price per month, so `summaryMinimumTotal`
 * can add such amounts without conversion.
 */
const isMonthly = ({ frequency }: ChargeRecord): boolean => frequency === MONTHLY;

export const totalForPossibleSubscriptions = (records: Records<ChargeRecord>): number =>
  checkedOf(records).reduce(
    (sum, record) => sum + getMonthlyAmount(record.amount, record.frequency),
    0,
  );

/**
 * Expects amounts that are already monthly.
 */
export const getTotalMonthlySubscriptionAmount = (records: Records<ChargeRecord>): number =>
  sumOfAmounts(checkedOf(records));

type Lists<Row> = Record<
  'bills' | 'utilities' | 'subscriptions' | 'otherSubscriptions',
  Records<ChargeRecord<Row>>
>;

export function summarizeCharges<Row extends ChargeRow>(lists: Lists<Row>) {
  const ticked = {
    bills: checkedOf(lists.bills),
    utilities: checkedOf(lists.utilities),
    subscriptions: checkedOf(lists.subscriptions),
    otherSubscriptions: checkedOf(lists.otherSubscriptions),
  };
  // `summaryTotal` adds every value of this object, so a further entry here would also raise the
  // total and the buffer.
  const totals = {
    monthlyTotal: totalForPossibleSubscriptions(lists.bills),
    totalMonthlyUtilitiesAmount: totalForPossibleSubscriptions(lists.utilities),
    totalMonthlySubscriptionAmount: getTotalMonthlySubscriptionAmount(lists.subscriptions),
    totalMonthlyOtherAmount: getTotalMonthlySubscriptionAmount(lists.otherSubscriptions),
  };
  // Uses the full lists instead of `ticked`, because the deselected ids come from the unchecked
  // records.
  const billsAndUtilities = [...Object.values(lists.bills), ...Object.values(lists.utilities)];
  const summaryTotal = Object.values(totals).reduce((sum, total) => sum + total, 0);

  return {
    ...ticked,
    ...totals,
    summaryTotal,
    // Includes monthly bills and utilities even if the user has unchecked them, because they must
    // be paid anyway.
    summaryMinimumTotal: sumOfAmounts(
      [...billsAndUtilities, ...ticked.subscriptions, ...ticked.otherSubscriptions].filter(
        isMonthly,
      ),
    ),
    summaryTotalWithBuffer: Math.round((summaryTotal * BUFFER_PERCENT) / 100),
    selectedSubscriptionIds: Object.values(ticked).flatMap((list) => list.map(({ id }) => id)),
    deselectedBillsAndUtilities: billsAndUtilities
      .filter(({ checked }) => !checked)
      .map(({ id }) => id),
  };
}

export const createSubscriptionMonthlyTotal = (amount = 0): string =>
  `${formatCurrency({ amount })} per month`;

/**
 * Expects the price per month together with the actual billing frequency, as
 * `createUISubscriptionModel` stores them.
 */
export const createSubscriptionRowMonthlyTotal = (amount: number, frequency: number): string =>
  `${formatCurrency({ amount })}/month billed ${formatFrequency(frequency, true).toLowerCase()}`;
