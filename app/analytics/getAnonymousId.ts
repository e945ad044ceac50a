import { initializeSegmentClient } from './segment/initializeSegmentClient';

let fallback: string | null = null;

/** Returns the id that identifies the user in events until they sign in. */
export async function getAnonymousId(): Promise<string> {
  const client = await initializeSegmentClient();
  const anonymousId = client?.getUserInfo().anonymousId;
  if (anonymousId) return anonymousId;
  fallback ??= `anonymous-${Math.random().toString(36).slice(2, 15)}`;
  return fallback;
}

export const resetFallbackAnonymousId = (): void => {
  fallback = null;
};
