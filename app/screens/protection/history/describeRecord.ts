/*
 * Turns a savings record into the words and icon of its history card. The `__typename` selects the
 * branch, and each branch prepares a failure note without checking whether the request succeeded.
 * For bill negotiations the note also depends on the list of eligible bills.
 */
import type { IconName } from '~/component-library';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { History_ViewerFragment } from '../FendWell.generated';

type SavingsRecord = History_ViewerFragment['carvolinSavings'][number];
type Bills = History_ViewerFragment['protection']['eligibleBillNegotiations'];

export interface RecordWords {
  title: string;
  icon: IconName;
  serviceName: string | null | undefined;
  failureNote: string;
}

const BEST_PLAN = 'We were unable to lower this bill because you are already on the best plan.';

/**
 * A void request gets the cancellation text whether or not the bill is protected.
 */
function negotiationNote(isVoid: boolean, isProtected: boolean): string {
  if (isVoid)
    return 'This bill negotiation request was cancelled. Please contact support with any questions.';
  return isProtected
    ? `${BEST_PLAN} We will try again automatically if a better rate becomes available.`
    : `${BEST_PLAN} Turn on FendWell to have us try it again if a better rate becomes available.`;
}

export function describeRecord(record: SavingsRecord, bills: Bills): RecordWords {
  // Handled first because this kind takes its name from the bank that charged the fee, not from a
  // subscription.
  if (record.__typename === 'CarvolinFeeRefundSavings') {
    const fee = record.feeRefundRequest?.transaction;
    // The trailing space belongs to the amount: 3500 gives "your $35 fee", and a missing or zero
    // amount gives "your fee".
    const amount = fee?.amount ? `${formatWholeAmount(fee.amount)} ` : '';
    return {
      title: 'Fee Refund',
      icon: 'accountBalance',
      serviceName: fee?.account?.institution?.name,
      failureNote: `We were unable to get you a bank fee refund on your ${amount}fee.`,
    };
  }
  const serviceName = record.subscription?.custom_name;
  if (record.__typename === 'CarvolinBillNegotiationSavings') {
    // A record without a subscription matches no bill that has an `_id`. Like a bill that is not
    // in the list, it counts as unprotected.
    const bill = bills.find(({ subscription }) => subscription._id === record.subscription?._id);
    const failureNote = negotiationNote(record.void, bill?.enabled ?? false);
    return { title: 'Bill Negotiation', icon: 'lowerBills', serviceName, failureNote };
  }
  if (record.__typename === 'CarvolinOutageRefundSavings') {
    const failureNote = 'We were unable to get you a refund on your outage.';
    return { title: 'Outage Refund', icon: 'bolt', serviceName, failureNote };
  }
  // Any remaining type is worded as a cancellation.
  const failureNote = 'We were unable to cancel this service for you.';
  return { title: 'Cancellation', icon: 'moneyCut', serviceName, failureNote };
}
