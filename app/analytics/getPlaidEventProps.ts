/*
 * Combines the stored metadata of the current bank link with the caller's properties, which win if
 * both have the same key. Unknown values become null instead of being left out, so the set of keys
 * stays the same.
 */
import { getPlaidLinkMetadata } from '~/state/stores/plaidLink/getPlaidLinkMetadata';
import type { AnalyticsProperties } from './AnalyticsProperties';

/**
 * Returns the number in an institution's id. For example, the Base64 form of `Institution:12`
 * becomes `12`.
 */
function getInstitutionId(id: string | null | undefined): string | null {
  if (!id) return id ?? null;
  // An id without letters is already the plain number.
  if (!/[a-z]/i.test(id)) return id;
  try {
    return atob(id).split(':')[1] ?? null;
  } catch {
    // `atob` throws if the id is not valid Base64.
    return null;
  }
}

/**
 * A run of other characters becomes one underscore, so `Bank (First)` gives `bank_first_`.
 */
const toTag = (name: string): string => name.toLowerCase().replace(/[^a-z0-9]+/g, '_');

/**
 * Keeps false, as `'false'`, apart from an unknown flag, which stays null.
 */
const toText = (flag: boolean | null | undefined): string | null =>
  flag == null ? null : String(flag);

/** Returns the properties that every event about linking a bank contains. */
export function getPlaidEventProps(properties: AnalyticsProperties = {}): AnalyticsProperties {
  const link = getPlaidLinkMetadata();
  const organic = link?.isNewLink ? 'organic' : null;
  return {
    platform: 'android',
    institution_id: getInstitutionId(link?.institutionId),
    plaid_institution_id: link?.plaidInstitutionId ?? null,
    institution_name: link?.institutionName ?? null,
    institution_tag: link?.institutionName ? toTag(link.institutionName) : null,
    institution_status: link?.institutionStatus ?? null,
    institution_oauth_enabled: toText(link?.institutionOauthEnabled),
    institution_connect_purpose: link?.institutionConnectPurpose ?? null,
    oauth_flow: String(Boolean(link?.oauthFlowStartTime)),
    issue_id: link?.plaidIssueId ?? null,
    is_new_link: toText(link?.isNewLink),
    relink_source: link?.plaidIssueId ? 'notification' : organic,
    ...properties,
  };
}
