/*
 * Builds the answers that DismissAccountReconnectActionsSheet lists. Each option receives
 * onRequestClose when pressed and must call it itself, because the sheet does not close on its own
 * after a choice.
 */
import { dismissLinkError } from '~/components/accounts/dismissLinkError';
import type { DismissOption } from '~/components/accounts/DismissOption';
import { showUnlinkAlert } from '~/components/accounts/showUnlinkAlert';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

export interface DismissedMasterAccount {
  masterAccountId: string;
  institutionName: string;
  institutionUrl?: string | null;
  unlinkMasterAccount: (masterAccountId: string) => Promise<void>;
}

/**
 * Returns the reasons that the user can choose for dismissing the warning about a broken
 * connection. Each choice also starts an action, such as opening the bank’s website.
 */
export function getDismissReasons(masterAccount: DismissedMasterAccount): DismissOption[] {
  const { masterAccountId, institutionName, institutionUrl, unlinkMasterAccount } = masterAccount;
  const later: DismissOption = {
    key: 'reconnectLater',
    label: 'I’ll reconnect later',
    onPress: ({ onRequestClose }) => {
      // The second argument reaches the request as disableAccounts, so false dismisses the warning
      // and leaves the accounts enabled.
      dismissLinkError(masterAccountId, false);
      onRequestClose();
    },
  };
  const noAccess: DismissOption = {
    key: 'noAccess',
    label: `I can’t log in to ${institutionName}`,
    onPress: ({ onRequestClose }) => {
      void openExternalLink(institutionUrl);
      onRequestClose();
    },
  };
  const notUsed: DismissOption = {
    key: 'notUsed',
    label: `I no longer use ${institutionName}`,
    onPress: ({ onRequestClose }) => {
      // The sheet is asked to close before the alert opens. Unlinking then waits for the user’s
      // confirmation in that alert.
      onRequestClose();
      showUnlinkAlert(() => unlinkMasterAccount(masterAccountId));
    },
  };
  // A null, undefined or empty URL leaves out the login reason, since there is no site to open.
  // The user then sees two options instead of three.
  return [later, ...(institutionUrl ? [noAccess] : []), notUsed];
}
