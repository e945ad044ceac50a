import { CommonActions } from '@react-navigation/native';
import { getRefValue } from '~/navigation/helpers/getRefValue';
import { Route } from '~/navigation/helpers/Route';

/** Goes back to the first of the signed-out screens; those above it are gone. */
export async function returnToWelcome(): Promise<void> {
  const root = await getRefValue('root');
  root?.dispatch(CommonActions.navigate(Route.Authentication_Welcome, undefined, { pop: true }));
}
