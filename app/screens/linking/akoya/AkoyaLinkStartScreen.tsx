/*
 * Connects the link flow to navigation: this screen goes back once the bank's pages are done, and
 * the modal closes when the flow ends. The caller's callbacks run after the navigation step in
 * each case.
 */
import { useCallback } from 'react';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useIsMounted } from '~/utilities/react/useIsMounted';
import type { AkoyaLinkFlowResult, AkoyaLinkProps } from './AkoyaLink';
import { AkoyaLinkStart } from './AkoyaLinkStart';

interface Props {
  route: { params: AkoyaLinkProps };
  navigation: { goBack: () => void };
}

export function AkoyaLinkStartScreen({ route: { params }, navigation }: Props) {
  const closeModal = useCloseModal();
  const isMounted = useIsMounted();
  const { onLinkProcessingCompleted, onLinkFlowCompleted } = params;

  const handleProcessed = useCallback(() => {
    // Goes back only if this screen is still open. If the user has already closed it, going back
    // would close another modal.
    if (isMounted()) navigation.goBack();
    // Runs even if the screen has already gone, so the caller is still told.
    onLinkProcessingCompleted?.();
  }, [navigation, isMounted, onLinkProcessingCompleted]);

  const handleCompleted = useCallback(
    async (result: AkoyaLinkFlowResult) => {
      // Only a failure carries an `action`, so `linkResult` is checked first.
      const isTriedAgain = result.linkResult === 'failure' && result.action === 'try-again';
      // Trying again skips the close. Otherwise the modal has closed before the caller gets the
      // result.
      if (!isTriedAgain) await closeModal();
      onLinkFlowCompleted?.(result);
    },
    [onLinkFlowCompleted, closeModal],
  );

  return (
    <AkoyaLinkStart
      institution={params.institution}
      institutionConnectPurpose={params.institutionConnectPurpose}
      onLinkProcessingCompleted={handleProcessed}
      onLinkFlowCompleted={(result) => void handleCompleted(result)}
    />
  );
}
