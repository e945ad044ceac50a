/*
 * Chooses between the plain setup card and the value proposition, depending on the variant of the
 * user.
 */
import { useCompleteSetupValueProp } from '~/components/completeSetup/useCompleteSetupValueProp';
import type { DashboardCardProps } from '~/components/dashboard/cardTypes';
import { CompleteSetupCard } from './CompleteSetupCard';
import { CompleteSetupValueProp } from './valueProp/CompleteSetupValueProp';

export function CompleteSetupCardFork({ viewer }: DashboardCardProps) {
  const { variant } = useCompleteSetupValueProp();
  // Only 'off' selects the plain card; any other variant is passed on.
  return variant === 'off' ? (
    <CompleteSetupCard viewer={viewer} />
  ) : (
    <CompleteSetupValueProp viewer={viewer} variant={variant} />
  );
}
