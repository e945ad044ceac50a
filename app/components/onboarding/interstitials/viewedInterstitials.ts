import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';

const KEY = 'onboarding-viewed-interstitials';

// The functions in this file ignore storage errors. At worst, a user sees an interstitial twice or
// not at all.

export const viewedInterstitials = new Set<string>();

export async function loadViewedInterstitials(): Promise<void> {
  if (viewedInterstitials.size > 0) return;
  try {
    const names: unknown = JSON.parse((await keyValueStorage.getItem(KEY)) ?? '[]');
    if (Array.isArray(names)) for (const name of names) viewedInterstitials.add(String(name));
  } catch {
    viewedInterstitials.clear();
  }
}

export async function addViewedInterstitial(name: string): Promise<void> {
  await loadViewedInterstitials();
  viewedInterstitials.add(name);
  await keyValueStorage
    .setItem(KEY, JSON.stringify([...viewedInterstitials]))
    .catch(() => undefined);
}

export const clearViewedInterstitials = (): Promise<void> =>
  keyValueStorage.removeItem(KEY).then(
    () => viewedInterstitials.clear(),
    () => undefined,
  );
