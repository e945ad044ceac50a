/*
 * Defines the mutation that sets the user info of a financial goal.
 */
import { createMutation } from '~/graphql/createMutation';
import { SetFinancialGoalUserInfoDocument } from './SetFinancialGoalUserInfo.generated';

export const setFinancialGoalUserInfo = createMutation(() => SetFinancialGoalUserInfoDocument);
