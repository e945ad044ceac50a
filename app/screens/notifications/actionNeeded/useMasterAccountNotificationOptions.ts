/*
 * Prepares what the fix and dismiss buttons of one bank connection need: the message, the loading
 * state and the handlers. `fix` sets the loading state at once, and `release` clears it with a
 * delay after the flow has ended. The fix handler is left out when there is nothing to fix, which
 * hides its button.
 */
import { useEffect, useRef, useState } from 'react';
import { useMasterAccountActions } from '~/components/accounts/useMasterAccountActions';
import { useMasterAccountMessaging } from '~/components/linking/useMasterAccountMessaging';
import type { MasterAccountNotification_MasterAccountFragment } from './ActionNeeded.generated';

/**
 * The buttons stay disabled for this time after a press, because the bank's window takes a moment
 * to open.
 */
const RELEASE_AFTER_MS = 2000;

export function useMasterAccountNotificationOptions(
  masterAccount: MasterAccountNotification_MasterAccountFragment,
) {
  const [isLoading, setIsLoading] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  // Can be called twice for one fix, by `onSuccess` and by the end of the flow. The old timer is
  // dropped, so the delay counts from the last call.
  const release = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsLoading(false), RELEASE_AFTER_MS);
  };

  const messaging = useMasterAccountMessaging({ masterAccount });
  const { startAccountLinkFlow, onMasterAccountMessageDismissed } = useMasterAccountActions({
    masterAccount,
    numberOfAccounts: null,
    onSuccess: release,
  });

  const fix = (): void => {
    setIsLoading(true);
    startAccountLinkFlow().then(release, release);
  };
  // A deprecated connection can be fixed only if it names a new institution with a
  // `plaid_institution_id`. With another status, the button depends on the messaging alone.
  const isGone =
    masterAccount.status === 'deprecated' && !masterAccount.newInstitution?.plaid_institution_id;
  const handleFixConnection = messaging?.action && !isGone ? fix : undefined;

  return { messaging, isLoading, handleFixConnection, onMasterAccountMessageDismissed };
}
