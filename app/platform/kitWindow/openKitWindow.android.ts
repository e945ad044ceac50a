import { authBrowser } from '../authBrowser/authBrowser.android';
import { KIT_WINDOW_RETURN_URL } from './returnUrl';
import type { OpenKitWindow } from './types';

const parse = (json: string | null): unknown => (json === null ? null : JSON.parse(json));

export const openKitWindow: OpenKitWindow = async ({ url, onReport }) => {
  const address = new URL(url);
  address.searchParams.set('returnTo', KIT_WINDOW_RETURN_URL);
  const result = await authBrowser.open(address.href, KIT_WINDOW_RETURN_URL);
  if (result.type !== 'success') return null;

  const answer = new URL(result.url).searchParams;
  const reports = parse(answer.get('reports'));
  if (Array.isArray(reports)) for (const report of reports) onReport?.(report);
  return parse(answer.get('data'));
};
