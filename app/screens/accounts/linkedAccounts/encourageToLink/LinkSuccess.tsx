/*
 * Picks a loader, a thank-you or a request to link another bank, depending on the checking
 * accounts that the query returns. A successful link sets `isLinkedAgain` and sends the query
 * again. If the new answer has a checking account, the thank-you appears, and otherwise the modal
 * closes without asking again.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScreenLoader } from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { useQuery } from '~/graphql/useQuery';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { EncourageToLinkLinkSuccessDocument } from './LinkSuccess.generated';
import { PictureScreen } from './PictureScreen';
import { SkipButton } from './SkipButton';

interface Props {
  setNavigationOptions: (options: { headerRight: (() => ReactNode) | undefined }) => void;
}

/**
 * Thanks the user for linking a checking account. If the linked bank has none, asks the user to
 * link another bank.
 */
export function LinkSuccess({ setNavigationOptions }: Props) {
  const closeModal = useCloseModal();
  const [{ data, fetching, stale }, refetch] = useQuery({
    query: EncourageToLinkLinkSuccessDocument,
    variables: {},
    isEssential: true,
  });
  const [isLoading, setIsLoading] = useState(false);
  const [isLinkedAgain, setIsLinkedAgain] = useState(false);
  const { connectNewMasterAccount } = useConnectAccount();

  const accounts = data?.viewer?.checkingAccounts.edges;
  // Has three states: undefined until the viewer is loaded, then false for an empty list or true.
  // The code below compares with undefined and false, so that loading is not mistaken for having
  // no account.
  const hasChecking = accounts && accounts.length > 0;
  // Reads the latest `setNavigationOptions` without being a dependency, so a new function from the
  // parent does not run the effect again.
  const setHeaderEnd = useEffectEvent((headerRight: (() => ReactNode) | undefined) =>
    setNavigationOptions({ headerRight }),
  );
  useEffect(() => {
    if (hasChecking !== undefined) setHeaderEnd(hasChecking ? undefined : SkipButton);
  }, [hasChecking]);

  // Waits for the service’s response, because the cached data does not include accounts that were
  // just linked.
  const isAnswered = !fetching && !stale;
  // Without `isLinkedAgain`, the screen would close on the first empty answer, before the user
  // could link another bank.
  useEffect(() => {
    if (isLinkedAgain && isAnswered && hasChecking === false) void closeModal();
  }, [isLinkedAgain, isAnswered, hasChecking, closeModal]);

  if (hasChecking === undefined) return <ScreenLoader loading />;
  if (hasChecking) {
    return (
      <PictureScreen
        picture="agree"
        title="Thanks for linking your checking account!"
        description="Velmor Money is best when your primary accounts are linked."
        button={{ label: 'Continue', onPress: () => void closeModal() }}
      />
    );
  }
  const link = (): void =>
    void connectNewMasterAccount({
      institutionConnectPurpose: 'transactions',
      shouldPromptForAnotherLink: false,
      onLoading: setIsLoading,
      onSuccess: () => {
        // Stays true, so the button keeps its loading state until the thank-you replaces it or the
        // modal closes.
        setIsLinkedAgain(true);
        refetch();
      },
    });
  return (
    <PictureScreen
      picture="lowBalanceAlert"
      title="Please link your checking account"
      description="It looks like we didn’t find a checking account when you re-linked your institution. Please link your primary checking account."
      button={{
        label: 'Link Checking Account',
        isLoading: isLoading || isLinkedAgain,
        onPress: link,
      }}
    />
  );
}
