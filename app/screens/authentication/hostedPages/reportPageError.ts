/*
 * Reports a page that failed to load to analytics and the log.
 */
import { trackEvent } from '~/analytics/trackEvent';
import type { WebViewError } from '~/platform/webView/types';
import { logger } from '~/utilities/logger/logger';

export function reportPageError(
  { code, description, domain }: WebViewError,
  extra: { auth0?: true } = {},
): void {
  // Without a domain the text would end in a space, which `trimEnd` removes.
  const message = `WebView Error: ${code} ${description} ${domain ?? ''}`.trimEnd();
  trackEvent('Authentication Velmor Login Page Error', { message, ...extra });
  logger.error(message);
}
