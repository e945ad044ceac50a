import { getSegmentClient } from './segment/getSegmentClient';

let fallback: string | null = null;

/** Who the user is to analytics before anybody signs in. */
export async function getAnonymousId(): Promise<string> {
  const { anonymousId } = getSegmentClient().getUserInfo();
  if (anonymousId) return anonymousId;
  fallback ??= `anonymous-${Math.random().toString(36).slice(2, 15)}`;
  return fallback;
}

export const resetFallbackAnonymousId = (): void => {
  fallback = null;
};
