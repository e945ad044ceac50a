import { CommonActions } from '@react-navigation/native';
import { getRefValue } from '~/navigation/helpers/getRefValue';
import { Route } from '~/navigation/helpers/Route';

/** Returns to the welcome screen, and closes the screens that were opened from there. */
export async function returnToWelcome(): Promise<void> {
  const root = await getRefValue('root');
  root?.dispatch(CommonActions.navigate(Route.Authentication_Welcome, undefined, { pop: true }));
}
