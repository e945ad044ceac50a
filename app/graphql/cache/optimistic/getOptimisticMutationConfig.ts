import type { OptimisticMutationConfig } from '@urql/exchange-graphcache';
import * as accounts from './accounts';
import * as budget from './budget';
import * as goals from './goals';
import * as netWorth from './netWorth';
import * as notifications from './notifications';
import * as recurring from './recurring';
import * as transactions from './transactions';

/**
 * The changes that screens show before the service has answered, by mutation field. A new area adds
 * its file here; each of the file's exports bears the name of its mutation field.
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
