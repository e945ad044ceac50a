/*
 * Builds the short text at the logo from a charge's type, activity and frequency, where inactivity
 * takes precedence over the frequency.
 */
import type { RecurringCharge } from '~/models/recurring/RecurringCharge';
import { formatFrequency } from '~/utilities/dates/formatFrequency';

export function getLogoHeadingText({
  service_type: type,
  frequency,
  active,
}: RecurringCharge): string {
  if (type === 'bundled') return 'Bundled Purchases';
  // A missing type gives an empty text, hence the `trim` calls below. For example,
  // "credit_card_payment" becomes "credit card payment".
  const kind = type === 'unknown' ? 'Subscription' : (type ?? '').replaceAll('_', ' ');
  if (!active) return `Inactive ${kind}`.trim();
  const showsFrequency = frequency && type !== 'credit_card_payment';
  return showsFrequency ? `${formatFrequency(frequency)} ${kind}`.trim() : kind;
}
