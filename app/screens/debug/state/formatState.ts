import { redact } from '~/platform/crashReports/redact';
import { logger } from '~/utilities/logger/logger';

/**
 * Returns one line per field. Hides the fields in `redacted`, and all secrets that crash reports
 * leave out.
 */
export function formatState(state: object, redacted?: readonly PropertyKey[]): string {
  try {
    const shown = redact(JSON.parse(JSON.stringify(state)) as object);
    return Object.keys(state)
      .map(
        (key) => `${key}: ${redacted?.includes(key) ? '(redacted)' : JSON.stringify(shown[key])}`,
      )
      .join('\n');
  } catch (error) {
    logger.error('Error formatting store state for display', { error });
    return 'Error formatting state';
  }
}
