/*
 * Runs one sign-in from the token request to the final callback and surrounds it with analytics, a
 * heartbeat and optional polling. The token is fetched first, and without one the window does not
 * open. After that, the window reports either an exit or a success, and both paths finish in
 * `endSession`, which clears the stored link metadata. Events and durations that depend on this
 * metadata must therefore come before that call.
 */
import { trackAccountLinked } from '~/analytics/trackAccountLinked';
import { trackPlaidEvent } from '~/analytics/trackPlaidEvent';
import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import { bankLink } from '~/platform/bankLink/bankLink';
import type { BankLinkExit, BankLinkSuccess } from '~/platform/bankLink/types';
import { setAndroidPlaidBackground } from '~/state/slices/appState/setAndroidBackground';
import { beginPolling } from '~/state/slices/masterAccountPolling/beginPolling';
import { getPlaidLinkMetadata } from '~/state/stores/plaidLink/getPlaidLinkMetadata';
import { setPlaidLinkMetadata } from '~/state/stores/plaidLink/setPlaidLinkMetadata';
import type { PlaidLinkMetadata } from '~/state/stores/plaidLink/usePlaidLinkStore';
import { onSessionEnd } from '~/utilities/session/currentSession';
import { condenseLinkMetadata } from './condenseLinkMetadata';
import { getLinkingPlacement } from './getLinkingPlacement';
import { handleLinkError } from './handleLinkError';
import type { KitMetadata, LinkCallbacks } from './linkTypes';

/**
 * A window that stays open for 95 seconds sends three heartbeats.
 */
const HEARTBEAT_MS = 30_000;

interface TokenResult {
  linkToken?: string | null;
}

interface LinkerSuccess<Token> {
  linkResult: BankLinkSuccess;
  /** The institution's name and id. Null if the sign-in window does not return them. */
  institutionTrackingIdentifier: string | null;
  tokenResult: Token;
}

interface LinkerOptions<Token extends TokenResult> extends LinkCallbacks {
  getLinkToken: () => Promise<Token | null | undefined>;
  institutionConnectPurpose: InstitutionConnectPurpose;
  masterAccount?: { id: string; status?: string | undefined } | undefined;
  disablePolling?: boolean | undefined;
  linkMetadata: PlaidLinkMetadata;
  /**
   * Return a promise that settles after your last analytics event. Later events do not contain the
   * bank's data.
   */
  onSuccess: (success: LinkerSuccess<Token>) => Promise<void> | void;
}

/**
 * Opens a bank's sign-in window. The promise resolves once the window is open, and the callbacks
 * report the result.
 */
export async function showPlaidLinker<Token extends TokenResult>({
  getLinkToken,
  institutionConnectPurpose,
  masterAccount,
  disablePolling = false,
  linkMetadata,
  onStart,
  onSuccess,
  onError,
  onExit,
}: LinkerOptions<Token>): Promise<void> {
  const fail = (failure: unknown, metadata?: KitMetadata) =>
    handleLinkError({ failure, metadata, institutionConnectPurpose, onError });

  // Set before the token request, so both paths on which the window fails to open, the missing
  // token and the exception at the end, must set it back.
  setAndroidPlaidBackground(true);
  setPlaidLinkMetadata(linkMetadata, masterAccount?.id);
  trackPlaidEvent('Plaid Linker Debug Link Started', { institutionConnectPurpose });
  onStart?.();

  // A rejected request continues as a missing token, so the caller receives `onError` and then
  // `onExit` with `empty_token`. An answer that merely lacks a token leads to `onExit` alone.
  const tokenResult = await getLinkToken().catch((error: unknown) => {
    fail(error);
    return null;
  });
  if (!tokenResult?.linkToken) {
    trackPlaidEvent('Plaid Linker Debug No Token Returned', { ...tokenResult });
    // The app locks later while the user is in the bank's sign-in window. This window did not open,
    // so the app must lock as usual.
    setAndroidPlaidBackground(false);
    onExit({ exitContext: 'empty_token' });
    return;
  }

  const purpose = { institution_connect_purpose: institutionConnectPurpose };
  trackPlaidEvent('Plaid Link Loading Started', purpose);
  const openedAt = Date.now();
  // Prefers the start time in the store to the opening of the window, so the time spent on earlier
  // steps counts too. With a stored start of 1,000, an opening at 4,000 and the present at 6,000,
  // the result is 5,000 and not 2,000.
  const getDuration = () => Date.now() - (getPlaidLinkMetadata()?.flowStartTime ?? openedAt);
  const heartbeat = setInterval(
    () => trackPlaidEvent('Plaid Link Heartbeat', { elapsed_ms: getDuration(), ...purpose }),
    HEARTBEAT_MS,
  );
  const trackEnd = (outcome: string, more?: object) =>
    trackPlaidEvent('Plaid Link Loading Ended', {
      outcome,
      total_duration_ms: getDuration(),
      ...more,
    });
  // Stops the heartbeat if the user's session ends while the window is still open.
  const stopWaiting = onSessionEnd(() => clearInterval(heartbeat));
  let hasEnded = false;
  const endSession = () => {
    // Ends the session only once, although the window can report a success after it was closed.
    // Otherwise, the late report could delete the metadata of the next session.
    if (hasEnded) return;
    hasEnded = true;
    setPlaidLinkMetadata(null);
    clearInterval(heartbeat);
    stopWaiting();
  };

  function exit({ error, metadata }: BankLinkExit): void {
    trackPlaidEvent('Plaid Linker Debug Link Exited', {
      ...condenseLinkMetadata(metadata),
      errorMessage: error?.displayMessage || error?.errorMessage,
    });
    // A missing or blank code counts as the user closing the window, even if an error object is
    // present. `onError` is not called then.
    if (!error?.errorCode?.trim()) {
      trackEnd('exit');
      onExit({ exitContext: 'user_exit' });
      return;
    }
    if (/no result returned/i.test(error.errorCode)) {
      trackPlaidEvent('Plaid Link No Result Detailed', { flow_duration_ms: getDuration() });
    }
    trackEnd('error', { error_code: error.errorCode });
    // Comes before `onExit` to keep the order that `LinkCallbacks` promises.
    fail(error, metadata);
    onExit({ exitContext: 'error' });
  }

  async function succeed(token: Token, linkResult: BankLinkSuccess): Promise<void> {
    const { institution } = linkResult.metadata;
    trackEnd('success');
    trackPlaidEvent('Plaid Linker Debug Link Succeeded', condenseLinkMetadata(linkResult.metadata));
    // Stays null without an institution. The name First Bank and the id `ins_1` give “First Bank
    // ins_1”.
    const institutionTrackingIdentifier = institution && `${institution.name} ${institution.id}`;
    if (institutionTrackingIdentifier) {
      trackAccountLinked({
        institutionName: institutionTrackingIdentifier,
        linkingPlacement: getLinkingPlacement(institutionConnectPurpose),
      });
    }
    // Starts before `onSuccess` saves the link, so it does not depend on the outcome of that save.
    if (!disablePolling) beginPolling();
    await onSuccess({ linkResult, institutionTrackingIdentifier, tokenResult: token });
  }

  trackPlaidEvent('Plaid Link Opened', {
    ...purpose,
    ...(masterAccount?.status && { master_account_status: masterAccount.status }),
  });
  try {
    bankLink.create({ token: tokenResult.linkToken }).open({
      onExit(result) {
        try {
          exit(result);
        } finally {
          // Ends the session even if a callback of the caller throws.
          endSession();
        }
      },
      onSuccess(linkResult) {
        // The window does not wait for this promise, so failures are caught here. A rejected save
        // reaches `onError` with the bank's metadata but is not followed by `onExit`. The session
        // ends last, because analytics events sent during the save still need the stored metadata.
        void succeed(tokenResult, linkResult)
          .catch((error: unknown) => fail(error, linkResult.metadata))
          .finally(endSession);
      },
    });
  } catch (error) {
    // No window is left to report an exit, so the cleanup and both callbacks happen here.
    endSession();
    setAndroidPlaidBackground(false);
    fail(error);
    onExit({ exitContext: 'error' });
  }
}
