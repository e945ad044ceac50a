import { useOnce } from '~/utilities/react/useOnce';
import { sleep } from '~/utilities/timing/sleep';

const CLOSING_MS = 200;

/** For a sheet that leads elsewhere: it is gone before the next thing starts, and starts only one. */
export function useCloseThen(onRequestClose: () => void): (action: () => unknown) => void {
  const once = useOnce();
  return (action) =>
    once(() => {
      onRequestClose();
      void sleep(CLOSING_MS).then(action);
    });
}
