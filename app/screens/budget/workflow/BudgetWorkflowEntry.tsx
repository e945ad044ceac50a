/*
 * Shows the opening step of the budget setup, with an icon above a heading and a short
 * introduction. It keeps no state: the footer button hands control to the caller, which decides
 * what follows. Both boxes grow to share the free height, and the icon sits at the bottom of the
 * upper one, close to the text.
 */
import { Box, Text } from '~/component-library';
import { BudgetIcon } from '../BudgetIcon';
import { BudgetWorkFlowTemplate } from './frame/BudgetWorkFlowTemplate';
import { ContinueButton } from './frame/footerControls';

export const BudgetWorkflowEntry = ({
  onStartMyBudgetClick,
}: {
  onStartMyBudgetClick: () => void;
}) => (
  <BudgetWorkFlowTemplate
    footer={<ContinueButton label="Start My Budget" onPress={onStartMyBudgetClick} />}
  >
    <Box flexGrow={1} alignItems="center" justifyContent="flex-end">
      <BudgetIcon size={200} />
    </Box>
    <Box flexGrow={1} p={3} gap={2}>
      <Text.HeadingRegular accessibilityRole="header">
        Setting up your budget is quick and easy.
      </Text.HeadingRegular>
      <Text.ParagraphLarge color="qz-color-text-subtle">
        Your budget is the foundation for planning your spending and reaching your goals. Don't
        worry, we'll guide you through it!
      </Text.ParagraphLarge>
    </Box>
  </BudgetWorkFlowTemplate>
);
