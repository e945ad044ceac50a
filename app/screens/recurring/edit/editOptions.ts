/*
 * Builds the choices for the selects of a recurring charge's form. The two functions take the
 * charge's current value and add it to the standard choices where it would otherwise be missing,
 * so that the form can show it and save it unchanged.
 */
import type { LiabilityPaymentType } from '~/graphql/schema.generated';
import { SUBSCRIPTION_FREQUENCIES } from '~/models/recurring/SUBSCRIPTION_FREQUENCIES';
import { formatFrequency } from '~/utilities/dates/formatFrequency';

const TYPES = {
  subscription: 'Subscription',
  bill: 'Bill',
  utility: 'Utility',
  credit_card_payment: 'Credit card payment',
  transfer: 'Transfer',
  other: 'Other',
};

/**
 * Types that are detected automatically. Users cannot select them, but a charge that already has
 * one can keep it.
 */
const DETECTED_TYPES = {
  bundled: 'Bundled purchases',
  internal_transfer: 'Transfer between my accounts',
};

/**
 * For `'bundled'` this gives the six standard types plus "Bundled purchases"; for `null` or
 * `'bill'`, just the six.
 */
export const getTypeOptions = (current: string | null) =>
  [
    ...Object.entries(TYPES),
    ...Object.entries(DETECTED_TYPES).filter(([type]) => type === current),
  ].map(([value, label]) => ({ value, label }));

/**
 * A missing or zero frequency adds nothing; an unlisted one goes last, with a label made by
 * `formatFrequency`.
 */
export const getFrequencyOptions = (current: number | null) =>
  !current || SUBSCRIPTION_FREQUENCIES.some(({ value }) => value === current)
    ? SUBSCRIPTION_FREQUENCIES
    : [...SUBSCRIPTION_FREQUENCIES, { value: current, label: formatFrequency(current) }];

export const CARD_AMOUNT_OPTIONS: { value: LiabilityPaymentType; label: string }[] = [
  { value: 'MINIMUM_DUE', label: 'Minimum amount' },
  { value: 'STATEMENT_BALANCE', label: 'Statement balance' },
  { value: 'FULL_BALANCE', label: 'Full balance' },
];
