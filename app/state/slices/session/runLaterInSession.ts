import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';

/** Runs it unless the session has ended by then: it must not reach whoever comes next. */
export function runLaterInSession(run: () => void, delayMs: number): void {
  const sessionId = CarvolinManager.getSessionId();
  setTimeout(() => {
    if (CarvolinManager.getSessionId() === sessionId) run();
  }, delayMs);
}
