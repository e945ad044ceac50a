import { randomBytes } from 'node:crypto';

/**
 * Returns headers for a page, and a nonce for its styles and scripts. The page can run no others,
 * and only this machine's app can show it in a frame.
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
