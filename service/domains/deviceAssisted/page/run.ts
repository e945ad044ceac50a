import { HANDLERS, type ActionType, type Parameters } from './handlers.ts';
import { hasMessage, post, querySelectorOrNull } from './helpers.ts';

export interface Step extends Parameters {
  id: string;
  type: ActionType;
  /** The script reports `login` or `cancel` to the app if the current page matches this step. */
  login?: 'success' | 'failure' | 'redirected' | 'resetPassword';
  cancel?: 'success' | 'failure' | 'alreadyCancelled' | 'thirdPartyBilling' | 'freeAccount';
  error?: string;
}

/**
 * Reports the result of the login to the app, and waits for its decision. The app calls `ccs` to
 * continue or `ccf` to stop. Only its first call counts.
 */
export function reportLogin(status: string): Promise<boolean> {
  return new Promise((resolve) => {
    Object.assign(window, { ccs: () => resolve(true), ccf: () => resolve(false) });
    post({ type: 'stepResult', step: 'login', status });
  });
}

export function reportCancel({ cancel: status, error: message }: Step): void {
  const until = querySelectorOrNull(document, 'time#until')?.getAttribute('datetime');
  post({
    type: 'stepResult',
    step: 'cancel',
    status,
    data: until ? { serviceAvailableUntil: until } : undefined,
    error: message ? { name: 'AutomationError', message, stack: '' } : undefined,
  });
}

/**
 * Runs the steps that match the current page, in order. When the site opens another page, the
 * script starts again with the first step.
 */
export async function run(steps: Step[]): Promise<void> {
  if ('velmorRun' in window) return;
  Object.assign(window, { velmorRun: true });
  try {
    for (const step of steps) {
      const handler = HANDLERS[step.type];
      if (!handler.checkMatch(step)) continue;
      // Reports the step before it runs, because the step may open another page, which ends this
      // script.
      const action = { id: step.id, type: step.type, completedAt: new Date().toISOString() };
      post({ type: 'logActionsPerformed', actionsPerformed: [action] });
      await handler.execute?.(step);
      if (step.cancel) return reportCancel(step);
      if (step.login && !((await reportLogin(step.login)) && step.login === 'success')) return;
      if (step.type === 'click') return;
    }
  } catch (error) {
    const text = hasMessage(error) ? error.message : 'Unknown error';
    post({ type: 'deviceAssistedCancellationError', error: text });
  }
}
