/*
 * Turns each event of a bank link into one kind of report. It first waits for the stored link
 * metadata, then builds the properties that these events share. The event's name then selects a
 * screen view, a failure report or, for other names, a plain event. An empty name reports nothing.
 */
import { getPlaidEventProps } from '~/analytics/getPlaidEventProps';
import { trackPlaidEvent } from '~/analytics/trackPlaidEvent';
import { trackScreen } from '~/analytics/trackScreen';
import type { BankLinkEvent } from '~/platform/bankLink/types';
import { supportChat } from '~/platform/supportChat/supportChat';
import { ensurePlaidMetadataHydrated } from '~/state/stores/plaidLink/ensurePlaidMetadataHydrated';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { capitalize } from '~/utilities/text/capitalize';
import { logLinkFailure } from './logLinkFailure';

type Properties = Record<string, unknown>;

/**
 * Avoids the word `undefined` in a screen name if the view's name is missing.
 */
const text = (value: unknown): string => (typeof value === 'string' ? value : '');

const SCREENS: Record<string, (metadata: Properties) => string> = {
  OPEN: () => 'Plaid Link OPEN',
  OPEN_OAUTH: () => 'Plaid OAuth Link OPEN',
  TRANSITION_VIEW: ({ viewName }) => `Plaid Link ${text(viewName)}`,
  HANDOFF: () => 'Plaid Link Handoff',
};

const FAILURES = ['ERROR', 'FAIL_OAUTH'];

/**
 * The error fields are `null` rather than absent when the metadata lacks them.
 */
function reportFailure(eventName: string, metadata: Properties, properties: Properties): void {
  supportChat.logEvent('Plaid Link Failure', metadata);
  logLinkFailure(getState_UNSAFE()?.session.sessionId, properties);
  trackPlaidEvent('Plaid Link exited with metadata', {
    ...properties,
    event_name: eventName,
    error_type: metadata.errorType ?? null,
    error_code: metadata.errorCode ?? null,
    error_message: metadata.errorMessage ?? null,
  });
}

/**
 * Reports the steps of a bank link to analytics, and its failures also to the support chat and the
 * service.
 */
export async function handlePlaidLinkEvent({ eventName, metadata }: BankLinkEvent): Promise<void> {
  // Must come first, because `getPlaidEventProps` reads the stored metadata without waiting for
  // it.
  await ensurePlaidMetadataHydrated();
  const properties: Properties = getPlaidEventProps(metadata);
  // Comes from the event itself if it has one, otherwise from the stored link. It is added to the
  // metadata only if it is set.
  const purpose = properties.institution_connect_purpose;
  const known: Properties = purpose
    ? { ...metadata, institution_connect_purpose: purpose }
    : { ...metadata };

  const screen = SCREENS[eventName];
  if (screen) {
    await trackScreen(screen(known), properties);
  } else if (FAILURES.includes(eventName)) {
    reportFailure(eventName, known, properties);
  } else if (eventName) {
    const name = capitalize(eventName.toLowerCase().replace('_', ' '));
    trackPlaidEvent(`Plaid Link ${name}`, properties);
  }
}
