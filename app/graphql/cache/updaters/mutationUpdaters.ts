import { accountUpdaters } from './accounts';
import { netWorthUpdaters } from './netWorth';
import { subscriptionUpdaters } from './recurring';
import { transactionUpdaters } from './transactions';
import type { MutationUpdaters } from './types';

/** A new area adds its file here. */
export const mutationUpdaters: MutationUpdaters = {
  ...accountUpdaters,
  ...netWorthUpdaters,
  ...subscriptionUpdaters,
  ...transactionUpdaters,
};
