/*
 * Turns messages from the script on the provider's page into the callbacks in `OnMessageOptions`.
 * Performed actions are collected in a `Run` and handed over with a successful login or a cancel
 * result, while script errors lead to `onFailure`. The first login result blocks later ones until
 * `resetLoginFlow` clears it. The `Run` lives in a ref, so it outlasts renders, and a new handler
 * with the current options is built around it for each message.
 */
import { useRef, type RefObject } from 'react';
import { logger } from '~/utilities/logger/logger';
import { dispatchWebviewMessage } from './dispatchWebviewMessage';
import type { Action, MessageOf } from './messages';
import { withoutQueries } from './withoutQueries';

type StepResult = MessageOf<'stepResult'>;
type Done<More = object> = (outcome: { actionsPerformed: Action[] } & More) => Promise<unknown>;
type Failed = Done<{ errorMessage: string | undefined }>;
type Interrupted = (login: { resetLoginFlow: () => void }) => void;

export interface OnMessageOptions {
  webviewRef: RefObject<{ injectJavaScript: (script: string) => void } | null>;
  startUri: string | undefined;
  onLoginSuccess: Done;
  onLoginFailure: Interrupted;
  onLoginRedirected: Interrupted;
  onLoginResetPassword: Interrupted;
  onCancelSuccess: Done;
  onCancelFailure: Failed;
  onCancelFreeAccount: Failed;
  onCancelThirdPartyBilling: Failed;
  onCancelAlreadyCancelled: Done<{ data: Record<string, unknown> }>;
  onFailure: () => void;
}

interface Run {
  loginActions: Action[];
  cancelActions: Action[];
  loginResult?: StepResult | undefined;
  cancelResult?: StepResult;
}

const LOGIN_CALLBACKS = {
  failure: 'onLoginFailure',
  redirected: 'onLoginRedirected',
  resetPassword: 'onLoginResetPassword',
} as const;
/**
 * `success` and `alreadyCancelled` are missing because `handleCancel` answers them first: their
 * callbacks take no `errorMessage`.
 */
const CANCEL_CALLBACKS = {
  failure: 'onCancelFailure',
  freeAccount: 'onCancelFreeAccount',
  thirdPartyBilling: 'onCancelThirdPartyBilling',
} as const;

function createHandler(run: Run, options: OnMessageOptions) {
  const inject = (script: string) => options.webviewRef.current?.injectJavaScript(script);

  function resetLoginFlow(): void {
    run.loginResult = undefined;
    // `JSON.stringify` quotes and escapes the address, so that it stays a single string in the
    // injected script.
    if (options.startUri) inject(`window.location.href=${JSON.stringify(options.startUri)};true;`);
  }

  async function handleLogin(result: Extract<StepResult, { step: 'login' }>) {
    if (!run.loginResult) {
      // Stored before the `await`, so that a second login result that arrives while the start is
      // pending does not start the cancellation again.
      run.loginResult = result;
      if (result.status === 'success') {
        await options
          .onLoginSuccess({ actionsPerformed: [...run.loginActions] })
          .catch(() => inject('window.ccf(new Error("CXLN_CREATION_FAILED"));true;'));
      } else {
        options[LOGIN_CALLBACKS[result.status]]({ resetLoginFlow });
      }
    }
    inject('window.ccs();true;');
  }

  function handleCancel(result: Extract<StepResult, { step: 'cancel' }>) {
    run.cancelResult = result;
    const { status, data = {}, error } = result;
    // A copy, because later messages keep pushing to the array in `run`.
    const actionsPerformed = [...run.cancelActions];
    if (status === 'success') return options.onCancelSuccess({ actionsPerformed });
    if (status === 'alreadyCancelled')
      return options.onCancelAlreadyCancelled({ actionsPerformed, data });
    return options[CANCEL_CALLBACKS[status]]({ actionsPerformed, errorMessage: error?.message });
  }

  return dispatchWebviewMessage({
    handleLogMessage: ({ level, message, meta = {} }) =>
      logger[level === 'debug' ? 'info' : level](withoutQueries(message), {
        meta: withoutQueries(JSON.stringify(meta)),
      }),
    handleLogActionsPerformedMessage({ actionsPerformed }) {
      // With two actions before the login result and three after it, `loginActions` holds two and
      // `cancelActions` all five. After a reset, both lists keep the earlier actions.
      if (!run.loginResult) run.loginActions.push(...actionsPerformed);
      run.cancelActions.push(...actionsPerformed);
    },
    async handleStepResultMessage(result) {
      // Waits for the callbacks, so the logged state is the one after they have finished.
      await (result.step === 'login' ? handleLogin(result) : handleCancel(result));
      logger.info('Device Assisted Cancellation State', {
        state: withoutQueries(JSON.stringify(run)),
      });
    },
    handleDeviceAssistedCancellationErrorMessage({ error }) {
      logger.error('Device assisted cancellation failed during execution', {
        error: withoutQueries(error),
      });
      options.onFailure();
    },
  });
}

/**
 * Returns a handler for messages from the script on the provider's page. When the script reports a
 * result, the handler calls the matching callback.
 */
export function useOnMessage(options: OnMessageOptions): (text: string) => Promise<void> {
  const run = useRef<Run>({ loginActions: [], cancelActions: [] });
  return (text) => createHandler(run.current, options)(text);
}
