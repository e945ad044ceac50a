/*
 * Listens to the events of the bank's sign-in window while the calling component is mounted, and
 * turns them into stored metadata, analytics and follow-up work. An opening event saves the bank
 * and session in the Plaid link store, and an OAuth opening also starts a numbered flow. A
 * followed issue later reads the connection's purpose from that same store.
 */
import { useEffect } from 'react';
import { trackPlaidEvent } from '~/analytics/trackPlaidEvent';
import { bankLink } from '~/platform/bankLink/bankLink';
import type { BankLinkEvent } from '~/platform/bankLink/types';
import { setCurrentOauthFlowId } from '~/state/slices/appState/setCurrentOauthFlowId';
import { getPlaidLinkMetadata } from '~/state/stores/plaidLink/getPlaidLinkMetadata';
import { updatePlaidLinkMetadata } from '~/state/stores/plaidLink/updatePlaidLinkMetadata';
import { logger } from '~/utilities/logger/logger';

type Metadata = BankLinkEvent['metadata'];

/**
 * Turns empty strings and values of other types into null, so that the `??` chains below can fall
 * back to a known value.
 */
const text = (value: unknown): string | null =>
  typeof value === 'string' && value !== '' ? value : null;

/**
 * Keeps what is already known when an event omits a detail. For example, an event with only a
 * `linkSessionId` replaces the session but keeps the stored bank.
 */
function rememberSession({ institutionId, institutionName, linkSessionId }: Metadata): void {
  const known = getPlaidLinkMetadata();
  updatePlaidLinkMetadata({
    plaidInstitutionId: text(institutionId) ?? known?.plaidInstitutionId ?? null,
    institutionName: text(institutionName) ?? known?.institutionName ?? null,
    linkSessionId: text(linkSessionId) ?? known?.linkSessionId ?? null,
  });
}

/**
 * Lives outside the hook, so numbering continues after a remount: `oauth_1`, then `oauth_2`.
 */
let oauthFlows = 0;

function startOauth({ institutionId, institutionName, linkSessionId }: Metadata): void {
  oauthFlows += 1;
  const oauthFlowId = `oauth_${oauthFlows}`;
  updatePlaidLinkMetadata({ oauthFlowStartTime: Date.now(), oauthFlowId });
  setCurrentOauthFlowId(oauthFlowId);
  trackPlaidEvent('Plaid Link OAuth Redirect Started', {
    plaid_institution_id: text(institutionId),
    institution_name: text(institutionName),
    link_session_id: text(linkSessionId),
  });
}

async function followIssue(metadata: Metadata): Promise<void> {
  const { linkSessionId, institutionId, institutionName } = metadata;
  logger.info('ISSUE_FOLLOWED event received', { linkSessionId, institutionId, institutionName });
  const purpose = getPlaidLinkMetadata()?.institutionConnectPurpose;
  if (!purpose) {
    logger.error(
      'ISSUE_FOLLOWED event received but no purpose found for session, defaulting to unknown',
      { linkSessionId },
    );
  }
  // The caller doesn't wait for this promise, so both a failed import and a failed handler must be
  // caught here. Otherwise they would become unhandled rejections.
  try {
    const { handlePlaidLinkIssueFollowed } = await import('./handlePlaidLinkIssueFollowed');
    await handlePlaidLinkIssueFollowed(metadata, purpose || 'unknown');
    logger.info('Successfully handled ISSUE_FOLLOWED event');
  } catch (error) {
    logger.error('Failed to handle ISSUE_FOLLOWED event', { error, linkSessionId, institutionId });
  }
}

function handleEvent({ eventName, metadata }: BankLinkEvent): void {
  // An `OPEN_OAUTH` event passes through both this line and the next: the session is saved first,
  // then the flow starts.
  if (eventName === 'OPEN' || eventName === 'OPEN_OAUTH') rememberSession(metadata);
  if (eventName === 'OPEN_OAUTH') startOauth(metadata);
  if (eventName === 'ISSUE_FOLLOWED') void followIssue(metadata);
}

export const usePlaidEventHandler = (): void =>
  useEffect(() => bankLink.subscribe(handleEvent), []);
