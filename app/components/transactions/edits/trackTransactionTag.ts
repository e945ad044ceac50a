/*
 * Sends the analytics events for transaction tags, one function per event name, so that callers
 * never spell the names themselves. Applying, adding and removing share one payload, which lets a
 * caller build it once and pass it to several of them.
 */
import type { AnalyticsProperties } from '~/analytics/AnalyticsProperties';
import { trackEvent } from '~/analytics/trackEvent';

/**
 * Both lists hold tag names, not ids. `useTransactionTagApply` passes the same object to each
 * tracker, so an "Added" event also carries the removed names.
 */
export interface TagEvent {
  addedTags: string[];
  removedTags: string[];
  categoryLabel: string | undefined;
  transactionDate: string;
  transactionTagApplicationSource: string;
}

export const trackTransactionTagApplied = (properties: TagEvent) =>
  trackEvent('Transaction Tag Applied', { ...properties });

export const trackTransactionTagAdded = (properties: TagEvent) =>
  trackEvent('Transaction Tag Added', { ...properties });

export const trackTransactionTagRemoved = (properties: TagEvent) =>
  trackEvent('Transaction Tag Removed', { ...properties });

export const trackTransactionTagError = (properties: {
  errorType: string;
  errorReason: string;
  tagName?: string;
  errorCode?: string;
}) => trackEvent('Transaction Tag Error', properties);

export const trackTransactionTagCreated = (properties: AnalyticsProperties) =>
  trackEvent('Transaction Tag Created', properties);

export const trackTransactionTagDeactivated = (properties: AnalyticsProperties) =>
  trackEvent('Transaction Tag Deactivated', properties);

export const trackTransactionTagUpdated = ({ tagName }: { tagName: string }) =>
  trackEvent('Transaction Tag Updated', { tagName });
