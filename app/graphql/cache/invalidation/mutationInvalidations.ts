import type { MutationUpdaters } from '../updaters/types';
import { accountInvalidations } from './accounts';
import { agentInvalidations } from './agent';
import { challengeInvalidations } from './challenges';
import { learningInvalidations } from './learning';
import { netWorthInvalidations } from './netWorth';
import { offerInvalidations } from './offers';
import { settingsInvalidations } from './settings';
import { planningInvalidations } from './planning';
import { savingsInvalidations } from './savings';
import { subscriptionInvalidations } from './recurring';
import { transactionInvalidations } from './transactions';

/** What each mutation makes stale, by mutation field. A new area adds its file here. */
export const mutationInvalidations: MutationUpdaters = {
  ...accountInvalidations,
  ...agentInvalidations,
  ...challengeInvalidations,
  ...learningInvalidations,
  ...netWorthInvalidations,
  ...offerInvalidations,
  ...settingsInvalidations,
  ...planningInvalidations,
  ...savingsInvalidations,
  ...subscriptionInvalidations,
  ...transactionInvalidations,
};
