import { ANALYTICS_LOG_ENABLED } from '~/config/flags';
import { attribution } from '~/platform/attribution/attribution';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { logger } from '~/utilities/logger/logger';
import { guard } from './guard';
import { trackEvent } from './trackEvent';

/** The amounts that partner companies pay for an action of a user, in dollars. */
const CONVERSION_VALUES = { arbor: 2, bill_negotiation: 35 } as const;

/** Tracks an action of the user for which a partner company pays. */
export async function trackRevenue({
  type,
}: {
  type: keyof typeof CONVERSION_VALUES;
}): Promise<void> {
  const value = CONVERSION_VALUES[type];
  const isOnboarding = getState_UNSAFE()?.onboarding.isOnboarding;
  trackEvent(`Revenue ${type} event`, {
    conversion_value: value,
    purchasePlacement: isOnboarding ? 'onboarding' : 'post-onboarding',
  });
  const name = `Mobile Revenue ${type}`;
  await guard('error in Singular customRevenue event', () =>
    attribution.customRevenue(name, 'USD', value),
  );
  if (ANALYTICS_LOG_ENABLED) logger.info(`Singular analytics event fired: ${name} USD ${value}`);
}
