import type { OptimisticMutationConfig } from '@urql/exchange-graphcache';
import * as accounts from './accounts';
import * as budget from './budget';
import * as goals from './goals';
import * as netWorth from './netWorth';
import * as notifications from './notifications';
import * as recurring from './recurring';
import * as transactions from './transactions';

/**
 * Optimistic results by mutation field. Screens show them until the service responds. If you add a
 * file to this folder, list it here, and name each export like its mutation field.
 */
export const getOptimisticMutationConfig = (): OptimisticMutationConfig =>
  ({
    ...accounts,
    ...budget,
    ...goals,
    ...netWorth,
    ...notifications,
    ...recurring,
    ...transactions,
  }) as unknown as OptimisticMutationConfig;
