/*
 * Holds the two ways out of the add flow: directly to Net Worth, or through a question.
 */
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { InModal } from '../screenEntry';

export async function leaveAddFlowFor(
  mode: 'assets' | 'debt',
  { closeModal }: InModal,
): Promise<void> {
  // Waits for the modal to close, so the jump starts afterwards.
  await closeModal();
  await jumpToHomeScreen(Route.Home_NetWorth, { mode });
}

export const askToExitWizard = ({ closeModal }: InModal) =>
  void openModal(Route.AppModal_GrowExitPropertyMortgage, { onExit: closeModal });
