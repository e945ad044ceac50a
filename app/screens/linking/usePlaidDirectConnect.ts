/*
 * Runs one attempt to link a bank and reports its progress as `phase` and `isLoading`. The
 * callbacks given to `connectNewMasterAccount` move the phase on and also call the caller's own
 * handlers. The phase is kept both in state, for rendering, and in a ref, for timers that must see
 * its latest value.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Toast } from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { sleep } from '~/utilities/timing/sleep';
import { runLater } from '~/utilities/timing/runLater';
import { CONNECTION_FAILED } from './CONNECTION_FAILED';
import type { SelectBankOptions } from './selectBank/SelectBankOptions';

type Phase = 'idle' | 'connecting' | 'success' | 'navigating' | 'error';

/**
 * How long to wait for a result after the bank's sign-in window has closed. Without a result, the
 * user has canceled, so the modal closes.
 */
const EXIT_MS = 100;
/**
 * On success, the two pauses add up to 150 ms, plus the time for the navigation, before the modal
 * is told to close.
 */
const BEFORE_NAVIGATING_MS = 50;
const BEFORE_CLOSING_MS = 100;
const ERROR_SHOWN_MS = 2000;

/**
 * Starts to link the bank in `options` as soon as the component is mounted. Closes the modal at the
 * end, even after a failure.
 */
export function usePlaidDirectConnect(options: SelectBankOptions) {
  const closeModal = useCloseModal();
  const { connectNewMasterAccount } = useConnectAccount({ displayPlaidInstitutionList: true });
  const [phase, setPhase] = useState<Phase>('idle');
  const [isLoading, setIsLoading] = useState(false);
  // Stops a second attempt if the mount effect runs again, as it does in React's Strict Mode
  // during development.
  const hasStarted = useRef(false);
  const current = useRef<Phase>('idle');

  // Changes the phase in both places. Setting only the state would leave the timer below with an
  // old phase.
  const enter = (next: Phase): void => {
    current.current = next;
    setPhase(next);
  };
  // Ends an attempt that gave no result, and clears `hasStarted` so that another could begin.
  const leave = (): void => {
    enter('idle');
    hasStarted.current = false;
    void closeModal();
  };

  const connect = useEffectEvent(() => {
    // Without a `plaidInstitutionId`, nothing starts and the phase stays 'idle'.
    if (!options.plaidInstitutionId || hasStarted.current) return;
    hasStarted.current = true;
    enter('connecting');
    void connectNewMasterAccount({
      disablePolling: options.disablePolling,
      plaidInstitutionId: options.plaidInstitutionId,
      institutionConnectPurpose: options.institutionConnectPurpose,
      shouldPromptForAnotherLink: options.shouldPromptForAnotherLink ?? true,
      shouldPromptForLinkedAccountUpdateFirst: false,
      plaidIssueId: options.plaidIssueId,
      isAppleCardAccount: false,
      onNotStarted: leave,
      onLoading(isNowLoading) {
        setIsLoading(isNowLoading);
        if (!isNowLoading && current.current === 'connecting') {
          runLater(() => {
            // Checks the phase again because a result may arrive during the wait. If loading ends
            // at 0 ms and `onSuccess` comes at 40 ms, the phase is no longer 'connecting' at 100
            // ms, so this timer does nothing.
            if (current.current === 'connecting') leave();
          }, EXIT_MS);
        }
        options.onLoading?.(isNowLoading);
      },
      async onSuccess(linked) {
        enter('success');
        options.onSuccess?.(linked);
        enter('navigating');
        await sleep(BEFORE_NAVIGATING_MS);
        // Navigates while the modal is still open and closes it only afterwards.
        await navigateHomeStack(Route.HomeStack_SettingsFinancialAccounts);
        await sleep(BEFORE_CLOSING_MS);
        await closeModal();
      },
      onError(failure) {
        enter('error');
        setIsLoading(false);
        Toast.show(CONNECTION_FAILED);
        // Leaves the modal open for two seconds after the toast is shown. The phase stays 'error'
        // meanwhile.
        runLater(() => void closeModal(), ERROR_SHOWN_MS);
        options.onError?.(failure);
      },
    });
  });
  useEffect(() => connect(), []);

  return { phase, isLoading };
}
