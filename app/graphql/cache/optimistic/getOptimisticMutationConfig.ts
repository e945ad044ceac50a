import type { OptimisticMutationConfig } from '@urql/exchange-graphcache';
import * as accounts from './accounts';
import * as budget from './budget';
import * as goals from './goals';
import * as netWorth from './netWorth';
import * as notifications from './notifications';
import * as recurring from './recurring';
import * as transactions from './transactions';

/**
 * Optimistic results, which screens show until the service responds, by mutation field. If you add
 * a file to this folder, list it here. Each of its exports must have the name of its mutation
 * field.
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
