import { useRef } from 'react';
import { sleep } from '~/utilities/timing/sleep';

const CLOSING_MS = 200;

/** For a sheet that leads elsewhere: it is gone before the next thing starts, and starts only one. */
export function useCloseThen(onRequestClose: () => void): (action: () => unknown) => void {
  const isClosing = useRef(false);
  return (action) => {
    if (isClosing.current) return;
    isClosing.current = true;
    onRequestClose();
    void sleep(CLOSING_MS).then(action);
  };
}
