/*
 * Formats a phone number, or returns undefined if the value isn't a string, is empty or can't be
 * formatted.
 */
import { logger } from '~/utilities/logger/logger';
import { formatPhoneNumber } from '~/utilities/text/formatPhoneNumber';

export function formatPhone(value: unknown): string | undefined {
  if (typeof value !== 'string' || value === '') return undefined;
  try {
    return formatPhoneNumber(value);
  } catch (error) {
    logger.error('Failed to format phone number', { error });
    return undefined;
  }
}
