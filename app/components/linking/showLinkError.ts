/*
 * Shows a message as an alert titled “Error” and discards the result.
 */
import { showAlert } from '~/navigation/helpers/showAlert';

export const showLinkError = (message: string): void => void showAlert({ title: 'Error', message });
