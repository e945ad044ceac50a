import type { DateTime } from 'luxon';
import type {
  CreateSavingsGoalInput,
  NewAutomatedSavingsInput,
  NewCustomSavingsInput,
} from '~/graphql/schema.generated';
import { SAVINGS_CONFIG_KEYS } from '~/models/goals/savingsConfig';

export type NewSavingsConfig =
  | { type: 'AutomatedSavings' | 'AutomatedOpenSavings'; settings: NewAutomatedSavingsInput }
  | { type: 'CustomSavings' | 'CustomOpenSavings'; settings: NewCustomSavingsInput };

/** A goal as the set-up has gathered it. */
export interface GoalInput extends Omit<
  CreateSavingsGoalInput,
  'config' | 'desiredAchievedDate' | 'clientMutationId' | 'templateId'
> {
  config: NewSavingsConfig;
  desiredAchievedDate: DateTime;
}

/** Without the time of day, so that the same set-up, gone through again, is the same request. */
export const toGoalVariables = ({ config, desiredAchievedDate, ...rest }: GoalInput) => ({
  ...rest,
  config: { [SAVINGS_CONFIG_KEYS[config.type]]: config.settings },
  desiredAchievedDate: desiredAchievedDate.startOf('day').toISO(),
});
