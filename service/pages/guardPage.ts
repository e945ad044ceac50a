import { randomBytes } from 'node:crypto';

/**
 * Returns headers for a page, and a nonce for the page's own styles and scripts. The browser blocks
 * all others. Only this machine's app can show the page in a frame.
 */
export function guardPage(...furtherRules: string[]) {
  const nonce = randomBytes(16).toString('base64');
  const headers = {
    'content-type': 'text/html; charset=utf-8',
    'cache-control': 'no-store',
    'referrer-policy': 'no-referrer',
    'content-security-policy': [
      "default-src 'none'",
      `style-src 'nonce-${nonce}'`,
      `script-src 'nonce-${nonce}'`,
      "base-uri 'none'",
      "frame-ancestors 'self' http://localhost:* http://127.0.0.1:*",
      ...furtherRules,
    ].join('; '),
  };
  return { nonce, headers };
}
