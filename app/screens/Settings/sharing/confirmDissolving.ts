/*
 * Asks for confirmation before dissolving a shared household, in two wordings: one for the member
 * who unlinks and one for the owner who unshares. Both run the same mutation, but unlinking also
 * resets the app's local state, since the data on screen belongs to someone else.
 */
import { getAppName } from '~/config/getAppName';
import { handleMutationError } from '~/graphql/handleMutationError';
import { dissolveOrganization } from '~/mutations/organization/dissolveOrganization';
import { returnToHome } from '~/navigation/helpers/returnToHome';
import { showAlert } from '~/navigation/helpers/showAlert';
import { clearCache } from '~/state/clearCache';
import { forgetHousehold } from '~/state/forgetHousehold';

function confirm(
  words: { title: string; message: string; yes: string },
  afterwards?: () => Promise<void>,
): void {
  // Returned as a promise to the alert, whose button is marked shouldWait.
  const dissolve = async (): Promise<void> => {
    try {
      await dissolveOrganization();
    } catch (error) {
      // Returning here skips the follow-up, so a failed mutation leaves the household state and
      // cache untouched.
      return handleMutationError(error);
    }
    await afterwards?.();
  };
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
      message: `If you unlink your account, you will no longer have access to ${owner}’s ${getAppName()} data and will have to start fresh with a new account.`,
      yes: 'Yes, unlink & start over',
    },
    // Every screen still holds the owner's money, and filters and flows name it.
    async () => {
      // The order matters: the household is forgotten first, and the cache is cleared once the
      // return home has finished, when the screens that showed its data have been left.
      forgetHousehold();
      await returnToHome();
      clearCache();
    },
  );

/**
 * No follow-up is passed, because the data stays with this user. isAccepted changes just the
 * button's wording; the mutation is the same for a pending invite.
 */
export const confirmUnshare = (partner: string, isAccepted: boolean): void =>
  confirm({
    title: `Wait! ${partner} will lose access to everything in ${getAppName()}...`,
    message: `If you unshare your account, ${partner} will no longer have access to your ${getAppName()} data and will start fresh with a new account.`,
    yes: `Yes, ${isAccepted ? 'unshare' : 'revoke invite'}`,
  });
