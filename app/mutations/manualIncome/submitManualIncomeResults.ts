/*
 * Defines the mutation that submits manual income rules, which callers know as results.
 */
import { createMutation } from '~/graphql/createMutation';
import { SubmitManualIncomeRulesDocument } from './SubmitManualIncomeRules.generated';

export const submitManualIncomeResults = createMutation(() => SubmitManualIncomeRulesDocument);
