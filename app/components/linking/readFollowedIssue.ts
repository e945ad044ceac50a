/*
 * Turns the loosely typed metadata of a sign-in window event into an issue record whose text
 * fields are non-empty strings. Top-level fields win, and the JSON text in `metadata_json` is
 * parsed only if the description or the date is missing there. The placeholders that fill the gaps
 * also serve to recognize an issue that cannot be identified.
 */
import { logger } from '~/utilities/logger/logger';

export interface FollowedIssue {
  institutionId: string;
  institutionName: string;
  issueId: string;
  issueDescription: string;
  issueDetectedAt: unknown;
}

const UNKNOWN = {
  institutionId: 'unknown',
  institutionName: 'Unknown Institution',
  issueId: 'unknown',
  issueDescription: 'Unknown issue',
};

/**
 * Missing, blank or malformed text and the JSON value `null` all give an empty object, so the
 * caller can read keys without a check.
 */
function parseDetails(json: unknown): Record<string, unknown> {
  if (typeof json !== 'string' || json.trim() === '') return {};
  try {
    return (JSON.parse(json) as Record<string, unknown> | null) ?? {};
  } catch (error) {
    logger.error('Failed to parse metadata_json', { message: (error as Error).message });
    return {};
  }
}

/**
 * Reads a connection issue from an event of the bank's sign-in window. If the event has no
 * description or date, the `metadata_json` field may contain them.
 */
export function readFollowedIssue(metadata: Record<string, unknown>): FollowedIssue {
  // An undefined `value` falls back to the top-level field, so a missing description in the
  // details still ends at the placeholder.
  const read = (key: keyof typeof UNKNOWN, value = metadata[key]): string =>
    typeof value === 'string' && value !== '' ? value : UNKNOWN[key];
  const issue = {
    institutionId: read('institutionId'),
    institutionName: read('institutionName'),
    issueId: read('issueId'),
    issueDescription: read('issueDescription'),
    issueDetectedAt: metadata['issueDetectedAt'],
  };
  const isDescribed = issue.issueDescription !== UNKNOWN.issueDescription;
  if (isDescribed && issue.issueDetectedAt) return issue;
  const details = parseDetails(metadata['metadata_json']);
  return {
    ...issue,
    issueDescription: isDescribed
      ? issue.issueDescription
      : read('issueDescription', details['issue_description']),
    issueDetectedAt: issue.issueDetectedAt || details['issue_detected_at'],
  };
}

/**
 * One placeholder is enough. A missing institution does not count.
 */
export const isIssueUnknown = ({ issueId, issueDescription }: FollowedIssue): boolean =>
  issueId === UNKNOWN.issueId || issueDescription === UNKNOWN.issueDescription;
