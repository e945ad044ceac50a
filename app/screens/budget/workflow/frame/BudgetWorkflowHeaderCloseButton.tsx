/*
 * Closes nothing at once: a press first asks for confirmation through `useAskToExit`.
 */
import { CloseButton_Deprecated } from '~/component-library';
import { useAskToExit } from './useAskToExit';

export const BudgetWorkflowHeaderCloseButton = () => (
  <CloseButton_Deprecated color="qz-color-icon-default" onPress={useAskToExit()} />
);
