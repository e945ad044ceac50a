import { logger } from '~/utilities/logger/logger';

import { currentEnvironment } from './currentEnvironment';
import { isEnvironment } from './environments';

/** Takes any text, since the name may come back from storage: an unknown one changes nothing. */
export function switchEnvironments(environment: string): void {
  if (isEnvironment(environment)) currentEnvironment.name = environment;
  else logger.warn('Unknown environment', { environment });
}
