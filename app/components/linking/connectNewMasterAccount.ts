/*
 * Decides how a new bank link begins and passes its outcome to the caller's callbacks. The
 * permission check comes first. Then the user may see the banks already linked, and after that
 * either the sign-in window or the app's bank picker opens. The direct path turns the events of
 * `createNewLink` into `onLoading`, `onSuccess` and `onError`, while the picker receives these
 * callbacks as parameters.
 */
import { trackAccountLifecycleEvent } from '~/analytics/trackAccountLifecycleEvent';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { startupLog } from '~/startup/startupLog';
import { logger } from '~/utilities/logger/logger';
import { buildPlaidLinkMetadata } from './buildPlaidLinkMetadata';
import { canLinkBankAccountCheck } from './canLinkBankAccountCheck';
import type { ConnectAccountOptions } from './ConnectAccountOptions';
import { handleCommonLinkErrors } from './handleCommonLinkErrors';
import { LINK_FAILED_MESSAGE } from './LINK_FAILED_MESSAGE';
import type { LinkFailure, PlaidLinkFlows } from './linkTypes';
import { showLinkError } from './showLinkError';

const TIMESPAN = 'onboarding_connectAccount_start';

/**
 * Ends the measurement of how long the user waits for the bank picker during onboarding, and tracks
 * the result. Does nothing if no measurement was started.
 */
function stopMeasuringTimeToModal(canLink = true): void {
  startupLog.stopTimespan(TIMESPAN);
  const totalTime = startupLog.getTimespans().get(TIMESPAN)?.totalTime;
  if (totalTime === undefined) return;
  // A string with two decimals: 1234.5 becomes "1234.50".
  const time = totalTime.toFixed(2);
  trackAccountLifecycleEvent('Connect Account Time To Modal', { time, canLink });
}

interface Context {
  createNewLink: PlaidLinkFlows['createNewLink'];
  /**
   * If true, an attempt without an institution skips the app's picker, and the user chooses the
   * bank in the sign-in window.
   */
  displayPlaidInstitutionList: boolean;
}

async function openBankPicker(options: ConnectAccountOptions): Promise<void> {
  const params = {
    disablePolling: options.disablePolling ?? false,
    shouldPromptForAnotherLink: options.shouldPromptForAnotherLink ?? false,
    onSuccess: options.onSuccess,
    onLoading: options.onLoading,
    onError: options.onError,
    institutionConnectPurpose: options.institutionConnectPurpose,
    flaContinue: options.flaContinue,
    autoFocusSearchInput: options.autoFocusSearchInput ?? false,
  };
  try {
    await (options.presentationMode === 'sheet'
      ? openModal(Route.AppModal_SelectBankSheet, params)
      : openModal(Route.AppModal_ConnectAccount, { mode: 'selectBank', ...params }));
    // Runs only after `openModal` has succeeded, so no time is tracked for a picker that failed to
    // open.
    if (options.institutionConnectPurpose === 'onboarding_transactions') stopMeasuringTimeToModal();
  } catch (error) {
    logger.error('Error showing connect account modal', { error });
  }
}

async function link(
  context: Context,
  options: ConnectAccountOptions,
  institutionId?: string,
): Promise<void> {
  const { institutionConnectPurpose = 'transactions', institution, plaidIssueId } = options;
  const { onLoading, onSuccess } = options;

  // Informs the caller and ends its loading state before any alert appears.
  function handleFailure(failure: LinkFailure): void {
    options.onError?.(failure);
    onLoading?.(false);
    const { errorHandled } = handleCommonLinkErrors(failure, {
      eventTrackingContext: { institutionConnectPurpose },
      errorConfig: {
        plaid: {
          // Never returns null, so each error of the sign-in window counts as handled. `||` also
          // replaces an empty message.
          getAlertProps: ({ displayMessage }) => ({
            message: displayMessage || LINK_FAILED_MESSAGE,
          }),
        },
        graphql: {
          RELINK_REQUIRED_ERROR: {
            // Starts again at the permission check with the same options, so the caller's
            // callbacks can run a second time.
            onLinkAgainPress: () => connectNewMasterAccount(context, options),
          },
        },
      },
    });
    // Shows the errors that `handleCommonLinkErrors` does not handle, such as a failure of our own
    // service. Without a message, the link would seem canceled.
    if (!errorHandled) showLinkError(LINK_FAILED_MESSAGE);
  }

  const opening = context.createNewLink({
    institutionConnectPurpose,
    institutionId,
    disablePolling: options.disablePolling,
    isAppleCardAccount: options.isAppleCardAccount,
    linkMetadata: buildPlaidLinkMetadata({
      institution,
      institutionConnectPurpose,
      plaidIssueId,
      isNewLink: true,
    }),
    onBusy: options.onNotStarted,
    onStart: () => onLoading?.(true),
    onSuccess: ({ id }) => {
      onLoading?.(false);
      onSuccess?.({ masterAccountId: id });
    },
    // After an error in the window, both `onError` and `onExit` run, so `onLoading(false)` can
    // arrive twice for one attempt.
    onExit: () => onLoading?.(false),
    onError: handleFailure,
  });
  // Otherwise returns while the window is still opening. A failed start still reaches
  // `handleFailure`, because `createNewLink` reports it through `onError`.
  if (options.waitsForWindow) await opening;
}

/**
 * Links a new bank. If `options` contains no bank, the user chooses one in the app's bank picker or
 * in the sign-in window.
 */
export async function connectNewMasterAccount(
  context: Context,
  options: ConnectAccountOptions,
): Promise<void> {
  // The id inside `institution` wins over `plaidInstitutionId`. If both are missing, the user has
  // to choose a bank.
  const institutionId = options.institution?.plaid_institution_id ?? options.plaidInstitutionId;
  if (!(await canLinkBankAccountCheck())) {
    if (options.institutionConnectPurpose === 'onboarding_transactions') {
      stopMeasuringTimeToModal(false);
    }
    options.onNotStarted?.();
    return;
  }

  // A function rather than a direct call, because the list of linked banks runs it only when the
  // user asks to add another one.
  const linkOrPickBank = (): Promise<void> =>
    institutionId || context.displayPlaidInstitutionList
      ? link(context, options, institutionId)
      : openBankPicker(options);
  if (options.shouldPromptForLinkedAccountUpdateFirst) {
    await openModal(Route.AppModal_LinkedAccounts, {
      onAddInstitutionPress: linkOrPickBank,
      // Passes null in place of an account, so `onSuccess` cannot count on an id.
      onLinkSuccess: () => options.onSuccess?.(null),
      isDashboardAccountCard: options.isDashboardAccountCard ?? false,
    });
  } else {
    await linkOrPickBank();
  }
}
