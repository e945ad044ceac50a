import type { Page } from 'playwright-core';

/** The badges, tips and introductions that a first sign-in turns on. */
const { DISMISSABLES_AFTER_RESET } = (await import(
  new URL('../../app/state/dismissibles/dismissableDefaults.ts', import.meta.url).href
)) as Record<string, object>;

/**
 * Marks the tip about swiping transactions as read. Otherwise, it would appear during a test and
 * cover buttons.
 */
const dismissables = { ...DISMISSABLES_AFTER_RESET, swipeEditTooltip: true };

/**
 * Signs a user in without opening the app. Returns the session id, and the storage entries that the
 * app needs to start signed in. These entries also prevent the question about push notifications.
 */
export async function signInBefore(url: string, device: string, user: object) {
  const response = await fetch(new URL('/client-api/login', url), {
    method: 'POST',
    headers: { 'content-type': 'application/json', 'x-carvolin-device-uid': device },
    body: JSON.stringify(user),
  });
  if (!response.ok) throw new Error(`The sign-in was answered with ${response.status}`);
  const { session: sessionId, userId } = (await response.json()) as Record<string, string>;
  const session = {
    sessionId,
    userId,
    loginCount: 1,
    sessionCount: 1,
    lastSeenEnablePushNotificationModal: Date.now(),
  };
  const onboarding = { isReturning: true, completedOnboardingSteps: [] };
  const storage: Record<string, string> = {
    'velmor-money-device-id': device,
    'velmor-money/cv-redux-store': JSON.stringify({ session, onboarding, dismissables }),
  };
  return { sessionId, storage };
}

/**
 * Waits for the tab bar. It is in the page as soon as a user is signed in, even if another page
 * covers it.
 */
export const waitForHome = (page: Page): Promise<void> =>
  page.getByRole('tablist', { includeHidden: true }).first().waitFor({ state: 'attached' });
