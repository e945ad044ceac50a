/*
 * Arranges the parts of an editor in a fixed order: header, amount field, summary, graph and Save
 * button. It holds no state, so the amount shown in the field, summary and graph agrees only if
 * the caller derives all three from the same value. While the keyboard is open, a tap on a button
 * works at once instead of only closing the keyboard.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Box, Button, ScrollBoxIfNeeded } from '~/component-library';
import type { SummaryData } from '../summaryData';
import { BudgetItemTextInputRow, type InputRowProps } from './BudgetItemTextInputRow';
import { EditBudgetItemHeader } from './EditBudgetItemHeader';
import { EditBudgetSummarySection } from './EditBudgetSummarySection';

interface Props {
  headerProps: ComponentProps<typeof EditBudgetItemHeader>;
  inputRowProps: InputRowProps;
  summaryData: SummaryData;
  /**
   * Passed in ready-made, because the editors label their months differently.
   */
  graph: ReactNode;
  isSaving: boolean;
  handleSave: () => void;
  /** Shown below the Save button. */
  children?: ReactNode;
}

/** The layout that the editors of the budget plan share. */
export const EditorSheet = (sheet: Props) => (
  <ScrollBoxIfNeeded keyboardShouldPersistTaps="handled">
    <EditBudgetItemHeader {...sheet.headerProps} />
    <BudgetItemTextInputRow {...sheet.inputRowProps} />
    <EditBudgetSummarySection summaryData={sheet.summaryData} />
    {sheet.graph}
    <Box ph={3} pb={3} gap={2}>
      <Button
        label="Save"
        width="full-width"
        isLoading={sheet.isSaving}
        onPress={sheet.handleSave}
      />
      {sheet.children}
    </Box>
  </ScrollBoxIfNeeded>
);
