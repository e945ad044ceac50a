const MASK = '(redacted)';

const SECRET_KEY =
  /token|passw|passcode|secret|authorization|signature|credential|cookie|otp$|ssn|socialsecurity|cvc|cvv|e-?mail|phone|birth|(account|routing|card)number/i;

/**
 * Matches keys such as `code`, whose value is either a secret from an email or an error code.
 * Reports need the error codes, so `looksSecret` checks the value.
 */
const CODE_KEY = /code$/i;
const looksSecret = (value: unknown): boolean => /\d{4}|[a-z]\w*\d|\d\w*[a-z]/.test(String(value));

const SECRET_IN_ADDRESS = /([?&#][\w-]*(?:token|password|secret|code|email|state)=)[^&#\s"']+/gi;
const BEARER = /(bearer )\S+/gi;
const MAIL_ADDRESS = /[^\s@"'<>=&?/]{1,64}@[^\s@"'<>&]{1,200}\.[a-z]{2,}/gi;

export const redactText = (text: string): string =>
  text
    .replace(SECRET_IN_ADDRESS, `$1${MASK}`)
    .replace(BEARER, `$1${MASK}`)
    .replace(MAIL_ADDRESS, MASK);

const isSecret = (key: string, value: unknown): boolean =>
  SECRET_KEY.test(key) || (CODE_KEY.test(key) && looksSecret(value));

function redactValue(value: unknown, seen: readonly object[]): unknown {
  if (typeof value === 'string') return redactText(value);
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (seen.includes(value)) return '(circular)';
  const inside = [...seen, value];
  if (Array.isArray(value)) return value.map((item) => redactValue(item, inside));
  return Object.fromEntries(
    Object.entries(value).map(([key, item]: [string, unknown]) => [
      key,
      item != null && typeof item !== 'boolean' && isSecret(key, item)
        ? MASK
        : redactValue(item, inside),
    ]),
  );
}

/**
 * Returns a copy without secrets and contact data, because many people read logs and crash reports.
 */
export const redact = (record: object): Record<string, unknown> =>
  redactValue(record, []) as Record<string, unknown>;
