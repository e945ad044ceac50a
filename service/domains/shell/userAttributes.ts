/*
 * Checks, stores and reads what people enter about themselves. Most answers are kept together as
 * one JSON text in the person's settings, but the income has its own setting for the whole
 * household. `saveAttributes` merges new answers into the stored ones, which the read functions
 * then parse.
 */
import type { ServiceContext } from '../../context.ts';
import type { UpdateUserAttributesInput } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import {
  householdSettings,
  saveHouseholdSetting,
  saveSetting,
  settings,
} from '../../support/settings.ts';
import { requireCents } from '../../validation.ts';

type Attributes = Omit<UpdateUserAttributesInput, 'source'>;

const CHOICES = {
  savingsObstacle: ['flexible_spending', 'bills'],
  firstDashboardCard: [
    'accounts',
    'activation',
    'budget',
    'challenges',
    'creditScore',
    'debtPaydownPlan',
    'financialEducationCenter',
    'financialImprovementSurvey',
    'hysaVaporTest',
    'journeyCard',
    'offers',
    'recentTransactions',
    'smartRecommendation',
    'upcomingSubscriptions',
    'watchLists',
  ],
};

const EARNINGS_SETTING = 'customEarningsCents';

/** Returns what the person entered about themselves, such as whether they have kids. */
export const enteredAttributes = (context: ServiceContext): Attributes =>
  JSON.parse(settings(context).get('attributes') ?? '{}');

/**
 * Returns the income that the user entered. It is stored for the whole household, but older data
 * stores it with the person.
 */
export function enteredEarnings(context: ServiceContext): number | null {
  // The setting is text, so an income of 0 ('0') and a removed income ('null') both count as
  // present. Only a household that never saved an income falls back to the older data.
  const earnings = householdSettings(context).get(EARNINGS_SETTING);
  return earnings ? JSON.parse(earnings) : (enteredAttributes(context).customEarningsCents ?? null);
}

export function saveAttributes(
  context: ServiceContext,
  { source: _, customEarningsCents: earnings, ...given }: UpdateUserAttributesInput,
) {
  // Null passes, because it removes the answer.
  for (const field of ['savingsObstacle', 'firstDashboardCard'] as const) {
    const value = given[field];
    if (value != null && !CHOICES[field].includes(value)) refuse(field, 'Choice is unknown');
  }
  const rate = given.declaredMortgageRate ?? 0;
  if (rate < 0 || rate > 100) refuse('declaredMortgageRate', 'Rate must be between 0 and 100');
  if (earnings != null) requireCents('customEarningsCents', earnings, { min: 0 });
  // Undefined means that the input didn't mention the income, so it stays as it is. Null is stored
  // as 'null', which keeps the older value from reappearing.
  if (earnings !== undefined) saveHouseholdSetting(context, EARNINGS_SETTING, String(earnings));
  // Fields that the input leaves out keep their stored values.
  saveSetting(context, 'attributes', JSON.stringify({ ...enteredAttributes(context), ...given }));
}
