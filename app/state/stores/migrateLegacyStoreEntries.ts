/*
 * Copies feature data from a loaded Redux state into the features' own stores. For each migration
 * in the list, the old entry is looked up, checked against the new store's schema shape and passed
 * to `setState`. Entries are independent: one that is absent, invalid or causes an error does not
 * stop the others.
 */
import { object, safeParse, type ZodMiniType } from 'zod/mini';
import { logger } from '~/utilities/logger/logger';

import {
  BUDGET_CARD_GREETING_SCHEMA_SHAPE,
  useBudgetCardGreetingStore,
} from './budgetCardGreeting/useBudgetCardGreetingStore';
import {
  CONTENT_CARD_TEST_SCHEMA_SHAPE,
  useContentCardTestStore,
} from './contentCardTest/useContentCardTestStore';
import { NET_WORTH_TAB_SCHEMA_SHAPE, useNetWorthTabStore } from './netWorthTab/useNetWorthTabStore';
import { PLAID_LINK_STORE_SCHEMA_SHAPE, usePlaidLinkStore } from './plaidLink/usePlaidLinkStore';
import {
  SIGNUP_INTENT_STORE_SCHEMA_SHAPE,
  useSignupIntentStore,
} from './signupIntent/useSignupIntentStore';
import {
  SPEND_LIMIT_STORE_SCHEMA_SHAPE,
  useSpendLimitStore,
} from './spendLimit/useSpendLimitStore';
import { THEME_STORE_SCHEMA_SHAPE, useThemeStore } from './theme/useThemeStore';
import {
  TRANSACTION_REVIEW_STORE_SCHEMA_SHAPE,
  useTransactionReviewStore,
} from './transactionReview/useTransactionReviewStore';

interface Migration {
  /** The key of this feature's data in the global Redux store, where older versions kept it. */
  entry: string;
  /**
   * The parameter type `never` lets stores with different state types share one list. It also
   * means that the compiler can't check the fields, so `shape` must belong to the same store.
   */
  store: { persist: { getName: () => string }; setState: (fields: never) => void };
  shape: Record<string, ZodMiniType>;
}

/**
 * The old entry and the new store may have different names: `netWorth` moves to the store
 * `netWorthTab`.
 */
const MIGRATIONS: Migration[] = [
  {
    entry: 'budgetCardGreeting',
    store: useBudgetCardGreetingStore,
    shape: BUDGET_CARD_GREETING_SCHEMA_SHAPE,
  },
  {
    entry: 'contentCardTest',
    store: useContentCardTestStore,
    shape: CONTENT_CARD_TEST_SCHEMA_SHAPE,
  },
  { entry: 'netWorth', store: useNetWorthTabStore, shape: NET_WORTH_TAB_SCHEMA_SHAPE },
  { entry: 'plaidLink', store: usePlaidLinkStore, shape: PLAID_LINK_STORE_SCHEMA_SHAPE },
  { entry: 'spendLimit', store: useSpendLimitStore, shape: SPEND_LIMIT_STORE_SCHEMA_SHAPE },
  { entry: 'signupIntent', store: useSignupIntentStore, shape: SIGNUP_INTENT_STORE_SCHEMA_SHAPE },
  { entry: 'theme', store: useThemeStore, shape: THEME_STORE_SCHEMA_SHAPE },
  {
    entry: 'transactionReview',
    store: useTransactionReviewStore,
    shape: TRANSACTION_REVIEW_STORE_SCHEMA_SHAPE,
  },
];

function migrate({ entry, store, shape }: Migration, stored: unknown): void {
  const label = `[${entry} to ${store.persist.getName()}]`;
  try {
    // Validation covers the entry as a whole, so one invalid field keeps all of its fields from
    // moving. Fields outside the shape are dropped: `{ hideTabBar: false, useEquity: true }`
    // becomes `{ useEquity: true }` for the net worth tab.
    const parsed = safeParse(object(shape), stored);
    if (parsed.success) {
      // Merges into the store's current state, so migrated fields overwrite present values and the
      // rest stay.
      store.setState(parsed.data as never);
      logger.info(`${label} Successfully migrated persisted state`);
      return;
    }
    // Reduces each issue to what the log needs, with a path such as `['a', 0]` written as `a.0`.
    const issues = parsed.error.issues.map(({ code, path, message }) => ({
      code,
      path: path.join('.'),
      message,
    }));
    logger.warn(`${label} Failed to validate persisted state`, { issues });
  } catch (error) {
    // Catching the error here lets the loop go on with the next migration.
    logger.error(`${label} Error during migration of persisted state`, { error });
  }
}

/**
 * Moves the data of some features to their own stores. Older versions kept it in the global Redux
 * store.
 */
export function migrateLegacyStoreEntries(loaded: unknown): void {
  // `typeof null` is also `'object'`, so null needs its own check.
  if (typeof loaded !== 'object' || loaded === null) return;
  for (const migration of MIGRATIONS) {
    const stored = Object.hasOwn(loaded, migration.entry)
      ? (loaded as Record<string, unknown>)[migration.entry]
      : null;
    // The loose comparison skips undefined as well as null, so a feature without old data logs no
    // warning.
    if (stored != null) migrate(migration, stored);
  }
}
