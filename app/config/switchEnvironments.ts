import { SET_ENVIRONMENT_OVERRIDE } from '~/state/slices/session/sessionActionTypes';
import { dispatch } from '~/state/store/dispatch';
import { logger } from '~/utilities/logger/logger';

import { currentEnvironment } from './currentEnvironment';
import { isEnvironment } from './environments';

/**
 * The choice outlasts a restart. Takes any text, since the name may come back from storage: an
 * unknown one changes nothing.
 */
export function switchEnvironments(environment: string): void {
  if (!isEnvironment(environment)) {
    logger.warn('Unknown environment', { environment });
    return;
  }
  currentEnvironment.name = environment;
  dispatch({ type: SET_ENVIRONMENT_OVERRIDE, payload: environment });
}
