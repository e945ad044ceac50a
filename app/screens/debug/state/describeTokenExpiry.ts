/*
 * Builds the text of the token expiry alert from two timestamps in milliseconds and a `now` passed
 * in by the caller.
 */
import { DateTime } from 'luxon';
import type { SsoTokens } from '~/sso/SsoTokens';

const inFull = (instant: number) =>
  DateTime.fromMillis(instant).toLocaleString(DateTime.DATETIME_FULL);

export function describeTokenExpiry(
  { expiresAt, originalTokenIssuedAt }: Pick<SsoTokens, 'expiresAt' | 'originalTokenIssuedAt'>,
  now: number,
): string {
  const isExpired = now > expiresAt;
  // The sign is dropped because the words "since" and "until" carry it. An expiry 90 seconds away
  // gives 1.5, which rounds to 2 minutes.
  const minutes = Math.round(Math.abs(expiresAt - now) / 60_000);
  return [
    `Status: ${isExpired ? 'EXPIRED' : 'VALID'}`,
    `Expires At: ${inFull(expiresAt)}`,
    `Time ${isExpired ? 'since' : 'until'} expiration: ${minutes} minutes`,
    `Originally Issued: ${inFull(originalTokenIssuedAt)}`,
  ].join('\n\n');
}
