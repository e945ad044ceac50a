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

/** There is one of them per user. */
const byTypeName: GetKey = ({ __typename }) => toKey(__typename);

/** For sums over a period above all: two periods' sums for one category must not overwrite each other. */
const embedded: GetKey = () => null;

/** Runs for nearly every object that the cache reads or writes. */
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
  // Two forms may each have a field of the same name.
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

/** Parts of an answer rather than objects: the cache keeps them inside what holds them. */
const UNKEYED = /^__|(Edge|Connection|Payload)$|^PageInfo$/;

/** How the cache tells objects of a type apart. Null keeps an object inside the one that holds it. */
export const getObjectKeyConfig = (): KeyingConfig =>
  createLookupTable<GetKey>((typename) =>
    UNKEYED.test(typename) ? undefined : (KEYS[typename] ?? ((object) => byId(object))),
  ) as KeyingConfig;
