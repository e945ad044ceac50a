import type { MutationUpdaters } from '../updaters/types';
import { accountInvalidations } from './accounts';
import { agentInvalidations } from './agent';
import { challengeInvalidations } from './challenges';
import { creditInvalidations } from './credit';
import { learningInvalidations } from './learning';
import { netWorthInvalidations } from './netWorth';
import { notificationInvalidations } from './notifications';
import { offerInvalidations } from './offers';
import { settingsInvalidations } from './settings';
import { planningInvalidations } from './planning';
import { savingsInvalidations } from './savings';
import { subscriptionInvalidations } from './recurring';
import { transactionInvalidations } from './transactions';

/**
 * Maps the names of mutations to functions that mark data as stale afterwards. If you add a file to
 * this folder, list it here.
 */
export const mutationInvalidations: MutationUpdaters = {
  ...accountInvalidations,
  ...agentInvalidations,
  ...challengeInvalidations,
  ...creditInvalidations,
  ...learningInvalidations,
  ...netWorthInvalidations,
  ...notificationInvalidations,
  ...offerInvalidations,
  ...settingsInvalidations,
  ...planningInvalidations,
  ...savingsInvalidations,
  ...subscriptionInvalidations,
  ...transactionInvalidations,
};
