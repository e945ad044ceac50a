import { initializeSegmentClient } from './segment/initializeSegmentClient';

let fallback: string | null = null;

/** Who the user is to analytics before anybody signs in: the id under which all events go out. */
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
