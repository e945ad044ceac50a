import { accountUpdaters } from './accounts';
import { netWorthUpdaters } from './netWorth';
import { subscriptionUpdaters } from './recurring';
import { transactionUpdaters } from './transactions';
import type { MutationUpdaters } from './types';

/** If you add a file to this folder, list it here. */
export const mutationUpdaters: MutationUpdaters = {
  ...accountUpdaters,
  ...netWorthUpdaters,
  ...subscriptionUpdaters,
  ...transactionUpdaters,
};
