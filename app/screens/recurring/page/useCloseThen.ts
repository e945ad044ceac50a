import { useOnce } from '~/utilities/react/useOnce';
import { sleep } from '~/utilities/timing/sleep';

const CLOSING_MS = 200;

/**
 * Returns a function that closes the sheet and then runs an action, such as opening another screen.
 * Further calls are ignored.
 */
export function useCloseThen(onRequestClose: () => void): (action: () => unknown) => void {
  const once = useOnce();
  return (action) =>
    once(() => {
      onRequestClose();
      void sleep(CLOSING_MS).then(action);
    });
}
