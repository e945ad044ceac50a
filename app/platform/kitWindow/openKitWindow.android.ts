import { logger } from '~/utilities/logger/logger';
import { authBrowser } from '../authBrowser/authBrowser.android';
import { KIT_WINDOW_RETURN_URL } from './returnUrl';
import type { OpenKitWindow } from './types';

const parse = (json: string | null): unknown => (json === null ? null : JSON.parse(json));

export const openKitWindow: OpenKitWindow = async ({ url, onReport, onLateAnswer }) => {
  const read = (returned: string): unknown => {
    const answer = new URL(returned).searchParams;
    const reports = parse(answer.get('reports'));
    if (Array.isArray(reports)) for (const report of reports) onReport?.(report);
    return parse(answer.get('data'));
  };

  const address = new URL(url);
  address.searchParams.set('returnTo', KIT_WINDOW_RETURN_URL);
  const result = await authBrowser.open(address.href, KIT_WINDOW_RETURN_URL);
  if (result.type === 'success') return read(result.url);

  authBrowser
    .waitForLateReturn(KIT_WINDOW_RETURN_URL)
    .then((returned) => onLateAnswer?.(read(returned)))
    .catch((error: unknown) => logger.warn('The late answer of a window was not read', { error }));
  return null;
};
