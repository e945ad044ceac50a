/*
 * Decides how a selected institution is linked and remembers which one is in progress. A selection
 * first waits for the known links, then either passes a continuation to a warning callback or runs
 * it at once. The continuation chooses the flow by the institution's source. It catches linking
 * errors itself, logs them and shows a toast, so a warning screen can call it without its own
 * error handling.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import type { SelectableInstitution } from '~/components/linking/SelectableInstitution';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { CONNECTION_FAILED } from '../CONNECTION_FAILED';
import { APPLE_CARD_PLAID_INSTITUTION_ID } from './apple/APPLE_CARD_PLAID_INSTITUTION_ID';
import { onSelectPlaidAppleCard } from './apple/onSelectPlaidAppleCard';
import { useExperimentalAppleCardPlaidDeviceCompatibility } from './apple/useExperimentalAppleCardPlaidDeviceCompatibility';
import type { SelectBankProps } from './SelectBankOptions';

interface Known {
  /**
   * Compared with an institution's `id`, not with its `plaid_institution_id`.
   */
  linkedInstitutionIds: readonly string[];
  /** Whether the user must confirm before linking the same bank again. */
  isDuplicateCohort: boolean;
}

/**
 * Links the institution that the user selects. A warning may appear first, for example if the bank
 * has connection problems.
 */
export function useInstitutionSelection(options: SelectBankProps, getKnown: () => Promise<Known>) {
  const closeModal = useCloseModal();
  const { connectNewMasterAccount } = useConnectAccount({
    displayPlaidInstitutionList: Boolean(options.plaidInstitutionId),
  });
  const compatibility = useExperimentalAppleCardPlaidDeviceCompatibility();
  // The busy flag is dropped because a row needs to know which bank is busy, not just that one is.
  const [, run] = useBusy();
  const [busyInstitutionId, setBusyInstitutionId] = useState<string | null>(null);

  async function handleConnectAccount(
    institution: SelectableInstitution,
    isAppleCardAccount: boolean,
  ): Promise<void> {
    // The `??` keeps an explicit `false` from the caller; only a missing value becomes `true`.
    await connectNewMasterAccount({
      disablePolling: options.disablePolling,
      institution,
      institutionConnectPurpose: options.institutionConnectPurpose,
      shouldPromptForAnotherLink: options.shouldPromptForAnotherLink ?? true,
      shouldPromptForLinkedAccountUpdateFirst: false,
      onSuccess: options.onSuccess,
      onLoading: options.onLoading,
      onError: options.onError,
      plaidIssueId: options.plaidIssueId,
      isAppleCardAccount,
      waitsForWindow: true,
    });
    // Reached only if connecting did not throw, so a failure leaves the picker open.
    await closeModal();
  }

  async function linkBySource(
    institution: SelectableInstitution,
    position: number,
    alreadyLinked: boolean,
  ): Promise<void> {
    const { id, name, source, plaid_institution_id: plaidId, authUrl } = institution;
    // Tracked when linking goes ahead, so a bank that the user abandons at a warning sends no
    // event. The `institutionId` here is Plaid's ID, whereas the error log below uses the
    // institution's own `id`.
    trackEvent('Connect Account User Selected Institution', {
      institution: name,
      institutionId: plaidId,
      search_order_index: position,
      alreadyLinked,
    });
    if (source === 'akoya') {
      if (!authUrl) {
        logger.error(`No authUrl provided on akoya institution ${name}`, {
          eventProps: { institution: name, institutionId: id },
        });
        // Ends up in the `catch` of `onContinue`, so the user sees the toast.
        throw new Error(`Cannot link to ${name}, no authUrl was provided`);
      }
      // Awaited so that a rejection from the handler also reaches that `catch`.
      await options.onAkoyaInstitutionSelected(institution);
    } else if (source === 'applecard_csv') {
      await options.onSelectAppleProduct('appleCard');
    } else if (source === 'applesavings_csv') {
      await options.onSelectAppleProduct('appleSavings');
    } else if (source === 'plaid' && plaidId === APPLE_CARD_PLAID_INSTITUTION_ID) {
      // This case must come before the general one, which would connect the card with
      // `isAppleCardAccount` set to false.
      try {
        await onSelectPlaidAppleCard(compatibility, () => handleConnectAccount(institution, true));
      } catch (error) {
        // Reached when the card is incompatible without an alert or when connecting fails; both
        // fall back to the `applecard_csv` flow. With `compatible: false` and `alert: true`, the
        // alert is shown and nothing is thrown, so there is no fallback.
        logger.error('Error within onSelectPlaidAppleCard', { error });
        await options.onSelectAppleProduct('appleCard');
      }
    } else {
      await handleConnectAccount(institution, false);
    }
  }

  async function choose(institution: SelectableInstitution, position: number): Promise<void> {
    const { id, name: institutionName, status } = institution;
    const { linkedInstitutionIds, isDuplicateCohort } = await getKnown();
    const alreadyLinked = linkedInstitutionIds.includes(id);
    // Captures `alreadyLinked` as it was at selection, so a later confirmation does not check
    // again.
    const onContinue = async (): Promise<void> => {
      try {
        await linkBySource(institution, position, alreadyLinked);
      } catch (error) {
        logger.error('Error within onContinue', { error });
        Toast.show(CONNECTION_FAILED);
      }
    };
    // Checked before duplicates, so a linked bank with problems gets this warning. The callback is
    // not awaited, so the row stops showing progress once the warning has been requested.
    if (status !== 'healthy') {
      options.onSelectDegraded({ status, institutionName, onContinue });
      return;
    }
    // With linked IDs "a" and "b", selecting "b" asks for confirmation inside the cohort and links
    // at once outside it.
    if (isDuplicateCohort && alreadyLinked) {
      if (options.onSelectDuplicate) {
        options.onSelectDuplicate({ institutionId: id, institutionName, onContinue });
      } else {
        logger.warn('onSelectDuplicate is undefined for user in duplicate institution cohort', {
          institutionId: id,
        });
      }
      return;
    }
    await onContinue();
  }

  async function select(institution: SelectableInstitution, position: number): Promise<void> {
    // Comes first so that the keyboard does not stay open while the known links load.
    Keyboard.dismiss();
    await run(async () => {
      setBusyInstitutionId(institution.id);
      await choose(institution, position);
      setBusyInstitutionId(null);
    });
  }

  return { select, busyInstitutionId };
}
