/*
 * Opens the goals tab, the goal setup and the transfer modals. Creating a goal and activating the
 * feature use the same modal, which tells them apart by `mode`.
 */
import { isSavingsFinancialGoal, type FinancialGoal } from '~/models/goals/goalKinds';
import { navigateRoot } from '../navigate';
import { openModal } from '../openModal';
import { Route } from '../Route';

export const navigateToGoalsRoot = (entryPoint: string): Promise<void> =>
  navigateRoot(Route.Home_Goals, { entryPoint });

export const navigateToCreateNewGoal = (entryPoint: string): Promise<void> =>
  openModal(Route.AppModal_FinancialGoalsGoalSetup, { entryPoint, mode: 'createNewGoal' });

export const navigateToGoalsActivation = ({ entryPoint }: { entryPoint: string }): Promise<void> =>
  openModal(Route.AppModal_FinancialGoalsGoalSetup, { entryPoint, mode: 'featureActivation' });

/**
 * Builds the function for one direction, so that deposits and withdrawals share the same check.
 */
const openTransferModal =
  (type: 'deposit' | 'withdraw') =>
  async ({ goal }: { goal: FinancialGoal }): Promise<void> => {
    // For other kinds of goals nothing opens, because the modal needs the destination account from
    // the goal's configuration.
    if (!isSavingsFinancialGoal(goal)) return;
    await openModal(Route.AppModal_FinancialGoalsMakeTransfer, {
      type,
      accountId: goal.config.destinationAccount.id,
    });
  };

export const openDepositModal = openTransferModal('deposit');
export const openWithdrawModal = openTransferModal('withdraw');
