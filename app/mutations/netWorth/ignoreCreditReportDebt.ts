/*
 * Defines the mutation that ignores a debt found in the credit report.
 */
import { createMutation } from '~/graphql/createMutation';
import { IgnoreCreditReportDebtDocument } from './IgnoreCreditReportDebt.generated';

export const ignoreCreditReportDebt = createMutation(() => IgnoreCreditReportDebtDocument);
