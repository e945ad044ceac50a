/*
 * Lets helpers navigate before the navigator has mounted, by checking its ref every 100 ms. After
 * 100 tries it logs a warning and returns null, which callers must handle.
 */
import { logger } from '~/utilities/logger/logger';
import { sleep } from '~/utilities/timing/sleep';
import { navigationRefs, type NavigationRefName, type NavigationRefValue } from './navigationRefs';

const TRIES = 100;
const WAIT_MS = 100;

/** Returns the ref's value. Waits up to ten seconds for the navigator to mount. */
export async function getRefValue<Name extends NavigationRefName>(
  name: Name,
): Promise<NavigationRefValue<Name>> {
  const ref = navigationRefs[name];
  let tries = 0;
  while (ref.current == null) {
    await sleep(WAIT_MS);
    tries += 1;
    if (tries === TRIES) {
      logger.warn(`navigationRefs.${name} is unexpectedly missing`);
      return null;
    }
  }
  // A navigator that mounts after 3 s is reported with try 30.
  if (tries > 0) logger.warn(`navigationRefs.${name} was not available until try ${tries}`);
  return ref.current;
}
