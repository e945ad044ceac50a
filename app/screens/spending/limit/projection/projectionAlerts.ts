/*
 * Opens the two alerts of the projected spending screen: one explains the discretionary amount,
 * the other asks for confirmation before the projection is turned off. The request to disable
 * starts only from the confirming button, while "Cancel" has no handler of its own.
 */
import { showAlert } from '~/navigation/helpers/showAlert';
import { handleDisableProjection, type Disabling } from './switchProjection';

export const showProjectedDiscretionaryInfoModal = (): void =>
  void showAlert({
    title: 'What is Projected Discretionary?',
    message:
      'Our proprietary model analyzes your past spending habits in order to forecast your spend for the rest of the month.',
    buttons: [{ text: 'Got It', variant: 'primary' }],
  });

export const showDisableProjectionModal = (screen: Disabling): void =>
  void showAlert({
    title: 'Disable your Spend Projection',
    message:
      'Your projection helps you know if you are on track to meet your monthly target. Are you sure you want to disable?',
    canClose: true,
    buttons: [
      { text: 'Yes, Disable', variant: 'warning', onPress: () => handleDisableProjection(screen) },
      { text: 'Cancel', variant: 'secondary' },
    ],
  });
