/*
 * Asks for confirmation before a sharing ends, then dissolves it and cleans up local data. Both
 * exported functions supply their own wording and cleanup step to confirm, which handles the
 * request and its failures. The partner who unlinks switches household, while the owner who
 * unshares only clears the cache.
 */
import { getAppName } from '~/config/getAppName';
import { handleMutationError } from '~/graphql/handleMutationError';
import { isOutcomeUnknown } from '~/graphql/isOutcomeUnknown';
import { dissolveOrganization } from '~/mutations/sharing/dissolveOrganization';
import { switchHousehold } from '~/navigation/helpers/switchHousehold';
import { showAlert } from '~/navigation/helpers/showAlert';
import { clearCache } from '~/state/clearCache';

function confirm(
  words: { title: string; message: string; yes: string },
  afterwards: () => Promise<void> | void,
): void {
  const dissolve = async (): Promise<void> => {
    try {
      await dissolveOrganization();
    } catch (error) {
      // A failure with a known outcome means the sharing still stands, so the cleanup is skipped
      // and the data stays on screen.
      if (!isOutcomeUnknown(error)) return handleMutationError(error);
      // The sharing may have ended, so the other person's data must disappear from the screen.
      await afterwards();
      return void showAlert({
        title: 'Error',
        message:
          'We didn’t hear back, so the sharing may have ended. If it still shows in your profile, it’s safe to try again.',
      });
    }
    // Kept outside the try block so that an error thrown by the cleanup isn't taken for a failed
    // mutation.
    await afterwards();
  };
  // Nothing is sent until the first button is pressed. Its handler returns a promise that settles
  // after the request and the cleanup, while "Never mind" has no handler.
  void showAlert({
    title: words.title,
    message: words.message,
    buttons: [
      { text: words.yes, variant: 'warning', shouldWait: true, onPress: dissolve },
      { text: 'Never mind', variant: 'secondary' },
    ],
  });
}

export const confirmUnlink = (owner: string): void =>
  confirm(
    {
      title: `Warning! Unlinking will reset your ${getAppName()} account`,
      message: `If you unlink your account, you will no longer have access to ${owner}’s ${getAppName()} data and will have to start fresh with a new account. Banks you linked yourself will be unlinked, and you can link them again in your own account. Savings and goals in your name, or funded by your banks, will be closed and the money returned.`,
      yes: 'Yes, unlink & start over',
    },
    switchHousehold,
  );

/**
 * For a pending invite the message leaves out the part about the partner's banks and savings, and
 * the button reads "Yes, revoke invite".
 */
export const confirmUnshare = (partner: string, isAccepted: boolean): void =>
  confirm(
    {
      title: `Wait! ${partner} will lose access to everything in ${getAppName()}...`,
      message: `If you unshare your account, ${partner} will no longer have access to your ${getAppName()} data and will start fresh with a new account.${isAccepted ? ` Banks ${partner} linked will be unlinked, and ${partner} can link them again in their own account. Savings and goals in their name, or funded by their banks, will be closed and the money returned.` : ''}`,
      yes: `Yes, ${isAccepted ? 'unshare' : 'revoke invite'}`,
    },
    clearCache,
  );
