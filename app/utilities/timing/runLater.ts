import { forThisSession } from '../session/forThisSession';

/** Runs the function after a delay, unless the session has ended by then. */
export const runLater = (run: () => void, delayMs: number): void =>
  void setTimeout(forThisSession(run), delayMs);
