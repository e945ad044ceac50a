import { handleMutationError } from '~/graphql/handleMutationError';
import { getAlertModalParamsUniqueId } from '~/navigation/helpers/alertParams';
import { closeAlertModal } from '~/navigation/helpers/closeAlertModal';
import { showAlert } from '~/navigation/helpers/showAlert';
import { restartApp } from '~/startup/restartApp';

/** Shows an alert during a change, and restarts the app once the service has made the change. */
export async function restartAfter(
  change: () => Promise<unknown>,
  progress: { title: string; canClose: boolean },
): Promise<void> {
  const alert = { ...progress, message: 'App will reload when complete' };
  await showAlert(alert);
  try {
    await change();
  } catch (error) {
    await closeAlertModal(getAlertModalParamsUniqueId(alert));
    handleMutationError(error);
    return;
  }
  await restartApp();
}
