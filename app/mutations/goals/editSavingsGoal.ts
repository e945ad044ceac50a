/*
 * Saves the edited settings of a savings goal through the EditFinancialGoal mutation.
 */
import type { DateTime } from 'luxon';
import { createMutation } from '~/graphql/createMutation';
import { SAVINGS_CONFIG_KEYS, type SavingsConfig } from '~/models/goals/savingsConfig';
import { EditFinancialGoalDocument } from './EditFinancialGoal.generated';

interface Edit {
  goal: { id: number };
  config: SavingsConfig;
  name: string;
  totalCentsToSave: number | null;
  /**
   * A missing date is sent as null, not left out of the request.
   */
  desiredAchievedDate?: DateTime | null;
  pause?: boolean;
}

const send = createMutation(() => EditFinancialGoalDocument);

/**
 * The type is taken out of config and chooses the key that holds the remaining settings, so the
 * request carries one settings object under one key. The name, amount and pause pass through
 * unchanged.
 */
export const editSavingsGoal = ({
  goal,
  config: { type, ...settings },
  desiredAchievedDate,
  ...rest
}: Edit) =>
  send({
    ...rest,
    goalId: goal.id,
    desiredAchievedDate: desiredAchievedDate?.toISO() ?? null,
    config: { [SAVINGS_CONFIG_KEYS[type]]: settings },
  });
