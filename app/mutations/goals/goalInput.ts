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

/** A savings goal as the user has entered it in the setup. */
export interface GoalInput extends Omit<
  CreateSavingsGoalInput,
  'config' | 'desiredAchievedDate' | 'clientMutationId' | 'templateId'
> {
  config: NewSavingsConfig;
  desiredAchievedDate: DateTime;
}

/**
 * Converts a goal to the input of the API. Removes the time of day, because it would make a
 * repeated request look like a new one.
 */
export const toGoalVariables = ({ config, desiredAchievedDate, ...rest }: GoalInput) => ({
  ...rest,
  config: { [SAVINGS_CONFIG_KEYS[config.type]]: config.settings },
  desiredAchievedDate: desiredAchievedDate.startOf('day').toISO(),
});
