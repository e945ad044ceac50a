import type { Page } from 'playwright-core';

/** What a first sign-in arms: badges, tips and introductions. */
const { DISMISSABLES_AFTER_RESET } = (await import(
  new URL('../../app/state/dismissibles/dismissableDefaults.ts', import.meta.url).href
)) as Record<string, object>;

/** Lists teach their gestures a moment after they show, and would cover what is pressed then. */
const dismissables = { ...DISMISSABLES_AFTER_RESET, swipeEditTooltip: true };

/** A session, and the app's storage on a phone where its user was asked about pushes before. */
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

/** The tabs stand in the page as soon as somebody is signed in, whatever opens over them. */
export const waitForHome = (page: Page): Promise<void> =>
  page.getByRole('tablist', { includeHidden: true }).first().waitFor({ state: 'attached' });
