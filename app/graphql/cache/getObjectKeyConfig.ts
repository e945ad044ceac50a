import type { KeyingConfig } from '@urql/exchange-graphcache';
import { createLookupTable } from './createLookupTable';

type Fields = Record<string, unknown>;
type GetKey = (object: Fields) => string | null;

const toKey = (value: unknown): string | null =>
  typeof value === 'string' || typeof value === 'number' ? `${value}` : null;

const byField =
  (name: string): GetKey =>
  (object) =>
    toKey(object[name]);

const byIdOf =
  (name: string): GetKey =>
  (object) =>
    toKey((object[name] as Fields | null | undefined)?.['id']);

const byPlanMonth: GetKey = ({ planId, monthStart }) =>
  toKey(planId) && toKey(monthStart) && `${String(planId)}${String(monthStart)}`;

/** Uses the type's name as the key, for types with only one object per user. */
const byTypeName: GetKey = ({ __typename }) => toKey(__typename);

/**
 * Stores an object inside its parent, mainly for sums over a period. With keys, the sums of two
 * periods for the same category would overwrite each other.
 */
const embedded: GetKey = () => null;

/** Must be fast, because it runs for nearly every object that the cache reads or writes. */
const byId: GetKey = (object) => {
  const id = object['id'] ?? object['_id'];
  return typeof id === 'string' ? id : toKey(id);
};

const KEYS: Record<string, GetKey> = {
  DebtPaydownDebtSignal: byTypeName,
  DebtPaydownHistoricalProgressMonth: byPlanMonth,
  DebtPaydownMonthlyAccountDetail: byField('id'),
  DebtPaydownMonthlyDetails: byPlanMonth,
  ExperianAccountAssociation: byField('creditAccountUid'),
  FinancialGoalSurvey: byField('surveySlug'),
  FinancialGoalUserInfo: byTypeName,
  // Stored inside its form, because fields of two forms may have the same id.
  FormInputFieldV2: embedded,
  MarketingAdCampaign: byField('slug'),
  MarketingAdChannel: byField('slug'),
  MonthlyBillsSubscriptionsSpending: byField('month'),
  RefundByCategory: embedded,
  SpendingByCategory: embedded,
  SpendingByCategoryExludingBillsUtils: embedded,
  SpendingByTransactionTag: embedded,
  Streak: byTypeName,
  TransactionReviewContent: byIdOf('transaction'),
  UserJourney: byTypeName,
  UserJourneyCurrentLevel: byField('level'),
  UserJourneyLevelStep: byField('step'),
};

/** Types that only wrap other objects in a response. The cache stores them inside their parent. */
const UNKEYED = /^__|(Edge|Connection|Payload)$|^PageInfo$/;

/**
 * Defines how the cache identifies the objects of each type. An object without a key is stored
 * inside its parent.
 */
export const getObjectKeyConfig = (): KeyingConfig =>
  createLookupTable<GetKey>((typename) =>
    UNKEYED.test(typename) ? undefined : (KEYS[typename] ?? ((object) => byId(object))),
  ) as KeyingConfig;
