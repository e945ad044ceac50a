import { logger } from '~/utilities/logger/logger';

const EXPERIMENT = 'credit-card-debt-paydown-plan-new-users-mar-2026';

const CALLS_TO_ACTION = [`${EXPERIMENT}_ctas-and-more-menu`, `${EXPERIMENT}_existing-plan-users`];
const OFF = `${EXPERIMENT}_off`;
const KNOWN = [OFF, `${EXPERIMENT}_more-menu-only`, ...CALLS_TO_ACTION];

function known(slug: string | null | undefined): string {
  if (slug && KNOWN.includes(slug)) return slug;
  logger.error(`Unrecognized cohort for ${EXPERIMENT}`, { slug });
  return OFF;
}

/** Whether a place of the app offers the plan that pays down credit cards. */
export function isDebtPaydownPlanEntrypointEnabled(
  slug: string | null | undefined,
  location: 'cta' | 'more-menu',
): boolean {
  const variant = known(slug);
  return location === 'cta' ? CALLS_TO_ACTION.includes(variant) : variant !== OFF;
}
