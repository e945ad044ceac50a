import { StackActions } from '@react-navigation/native';
import { sleep } from '~/utilities/timing/sleep';
import { getAlertModalParamsUniqueId, type AlertParams } from './alertParams';
import { dismissKeyboard } from './dismissKeyboard';
import { getRefValue } from './getRefValue';
import { Route } from './Route';

/**
 * Shows an alert above all screens of a signed-in user. For signed-out users, use
 * `showAuthenticationAlert`.
 */
export async function showAlert(params: AlertParams): Promise<void> {
  await sleep(0);
  const uniqueId = getAlertModalParamsUniqueId(params);
  const navigation = await getRefValue('appModal');
  dismissKeyboard();
  navigation?.dispatch(StackActions.push(Route.AppModal_Alert, { ...params, uniqueId }));
}
