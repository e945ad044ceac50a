import { randomBytes } from 'node:crypto';

/**
 * Headers under which a page runs nothing but its own styles and scripts, which carry the nonce,
 * and only this machine's app may frame it.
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
