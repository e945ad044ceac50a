/*
 * Turns the type of a special row into the banner or suggestion to display. It decides only how a
 * row looks, while the code that builds the sections decides whether and where it appears. The
 * goal template and the dismiss callback each matter to just one of the types.
 */
import { BannerInline, Box } from '~/component-library';
import { FinancialGoalsActivationFromTxnsExperimentRow } from './FinancialGoalsActivationFromTxnsExperimentRow';
import type { GoalTemplate } from './GoalTemplate';
import { SpecialRowType } from './SpecialRowType';

interface Props {
  type: SpecialRowType;
  goalTemplate: GoalTemplate | null | undefined;
  dismissBulkEditEducation: () => void;
}

/** Shows a hint or suggestion within the list of transactions. */
export function SpecialRowView({ type, goalTemplate, dismissBulkEditEducation }: Props) {
  switch (type) {
    // Has no dismiss button, so it stays for as long as the list contains this row.
    case SpecialRowType.WAITING_ACCOUNT_BANNER:
      return (
        <Box p={2} backgroundColor="qz-color-fill-default">
          <BannerInline
            hasLoader
            body="We're still processing transactions from your bank. They'll appear here as we receive them."
          />
        </Box>
      );
    case SpecialRowType.BULK_EDIT_EDUCATION_BANNER:
      return (
        <Box p={2} backgroundColor="qz-color-fill-default">
          <BannerInline
            variant="informational"
            icon="longPress_experiment"
            body="Tap and hold a transaction or use the ellipsis menu to activate bulk edit mode."
            isDismissible
            dismissOnPress={dismissBulkEditEducation}
          />
        </Box>
      );
    // With `isLastItemInSection` fixed to false, the row draws a border below itself but none
    // above.
    case SpecialRowType.FINANCIAL_GOALS_FROM_TXNS_ROW:
      return (
        <FinancialGoalsActivationFromTxnsExperimentRow
          isLastItemInSection={false}
          goalTemplate={goalTemplate}
        />
      );
    // The cases above cover every declared type, so this is reached only by a value that bypasses
    // the type check.
    default:
      return null;
  }
}
