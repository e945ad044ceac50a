import { SET_ENVIRONMENT_OVERRIDE } from '~/state/slices/session/sessionActionTypes';
import { dispatch } from '~/state/store/dispatch';
import { logger } from '~/utilities/logger/logger';

import { currentEnvironment } from './currentEnvironment';
import { isEnvironment } from './environments';

/**
 * Switches the environment, and keeps it after a restart. Ignores an unknown name, which may come
 * from the phone's storage.
 */
export function switchEnvironments(environment: string): void {
  if (!isEnvironment(environment)) {
    logger.warn('Unknown environment', { environment });
    return;
  }
  currentEnvironment.name = environment;
  dispatch({ type: SET_ENVIRONMENT_OVERRIDE, payload: environment });
}
