import { SET_ENVIRONMENT_OVERRIDE } from '~/state/slices/session/sessionActionTypes';
import { dispatch } from '~/state/store/dispatch';
import { logger } from '~/utilities/logger/logger';

import { currentEnvironment } from './currentEnvironment';
import { isEnvironment } from './environments';

/**
 * Switches the environment, and keeps it after a restart. Accepts any text, because the name may
 * come from storage. An unknown name changes nothing.
 */
export function switchEnvironments(environment: string): void {
  if (!isEnvironment(environment)) {
    logger.warn('Unknown environment', { environment });
    return;
  }
  currentEnvironment.name = environment;
  dispatch({ type: SET_ENVIRONMENT_OVERRIDE, payload: environment });
}
