import { CommonActions } from '@react-navigation/native';
import { getRefValue } from '~/navigation/helpers/getRefValue';
import { Route } from '~/navigation/helpers/Route';

/** Returns to the first of the signed-out screens, and closes those above it. */
export async function returnToWelcome(): Promise<void> {
  const root = await getRefValue('root');
  root?.dispatch(CommonActions.navigate(Route.Authentication_Welcome, undefined, { pop: true }));
}
