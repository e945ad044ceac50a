/*
 * Starts card payments once, in an effect. The children do not wait for it, so their first render
 * and their own effects come earlier.
 */
import { useEffect, type ReactNode } from 'react';
import { BUILD_VARIABLES } from '~/config/buildVariables';
import { cardPayments } from '~/platform/cardPayments/cardPayments';

export function ConfiguredStripeProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    cardPayments.start({
      publishableKey: BUILD_VARIABLES.STRIPE_PUBLISHABLE_KEY ?? '',
      merchantIdentifier: 'merchant.carvolin',
    });
  }, []);
  return children;
}
