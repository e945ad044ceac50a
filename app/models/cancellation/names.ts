/**
 * Holds fixed names for the cancellation pages and small helpers that prepare names for display.
 */
export const DEVICE_ASSISTED_CANCELLATIONS_TRIAL_SERVICE_SLUG = 'peacock-tv';

export const nonCancellableServiceLabels = [
  'Gym/Fitness',
  'Insurance',
  'Loan/Debt payments',
  'App store purchases',
  'Beauty services',
  'Online therapy',
  'Résumé services',
  'Home utilities',
];

/**
 * Because of `||`, an empty custom name also falls through to the service's name.
 */
export const makeCancellationSubscriptionName = ({
  subscription,
  service,
}: {
  subscription?: { custom_name?: string | null } | null | undefined;
  service?: { name?: string | null } | null | undefined;
}): string => subscription?.custom_name || service?.name || 'Service';

/**
 * U+2011 looks like a hyphen but permits no line break after it.
 */
export const withUnbreakableHyphens = (text: string): string => text.replaceAll('-', '\u2011');
