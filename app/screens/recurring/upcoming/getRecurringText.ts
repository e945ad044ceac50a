/*
 * Builds the sentence that sums up the upcoming charges for either view.
 */
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';

interface Summary {
  amount: number;
  count: number;
  inPayday: boolean;
}

/**
 * The amount is in cents: 3000 with a count of 1 outside the payday view gives “You have 1
 * recurring charge for $30 in the next 7 days.”
 */
export function getRecurringText({ amount, count, inPayday }: Summary): string {
  if (count > 0) {
    const charges = `${count} recurring ${count === 1 ? 'charge' : 'charges'}`;
    const total = formatScaledAmount(amount);
    return inPayday
      ? `You have ${charges} from checking for ${total} before your next payday.`
      : `You have ${charges} for ${total} in the next 7 days.`;
  }
  return count === 0 && inPayday
    ? 'You do not have any recurring charges from checking before your next payday.'
    : 'You do not have any recurring charges within the next 7 days.';
}
