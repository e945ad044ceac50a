import { useEffect, useReducer, useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { isLaunchTabOpen, setLaunchTab } from '~/navigation/helpers/launchTab';
import { openLink } from '~/navigation/helpers/openLink';
import { externalLinks } from '~/platform/externalLinks/externalLinks';
import { messaging } from '~/platform/messaging/messaging';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import type { RootState } from '~/state/store/RootState';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';
import { useLatest } from '~/utilities/react/useLatest';
import { onSessionEnd } from '~/utilities/session/currentSession';
import { afterFirstRender } from '~/utilities/timing/firstRender';
import { sleepAcrossSessions } from '~/utilities/timing/sleepAcrossSessions';
import { ATTRIBUTION_SHORT_LINK, CLICK_TRACKING_HOSTS } from '~/config/linkHosts';
import { getLinkType, LinkType } from './getLinkType';
import { isOnWebApp } from './isOnWebApp';
import { maskLink, parseLink } from './parseLink';

type LinkSource = 'carvolin' | 'braze' | 'linking' | 'linking-listener';
type AnalyticsSource = 'manager' | 'manager-error' | 'no-manager';

interface HeldLink {
  url: string;
  initialUrl: string;
  linkSource: LinkSource;
  analyticsSource: AnalyticsSource;
  arrival: number;
  /** The user who was signed in when the link arrived. The link does not open for another user. */
  userId: number | string | null | undefined;
}

/**
 * If the same link is reported again within this time, for example by another source, the second
 * report is ignored.
 */
const SAME_ARRIVAL_MS = 5000;
const RESOLVED_WITHIN_MS = 10_000;
const DEVELOPMENT_CLIENT = 'expo-development-client';

/**
 * Returns whether a link opens without a session, because the sign-in screens or the tests are
 * waiting for it.
 */
function opensAtOnce(url: string): boolean {
  const parsed = parseLink(url);
  // Checks the parsed path, because `/auth-callback/../dashboard` also starts with
  // `/auth-callback`, but leads to the dashboard.
  if (url.startsWith('/auth-callback')) return parsed.pathname === '/auth-callback';
  const path = parsed.host === 'test' ? `/test${parsed.pathname}` : parsed.pathname;
  return /^\/test\/set-theme\/[^/]+$/.test(path) && getLinkType(url, parsed) === LinkType.DEEPLINK;
}

const selectIsReady = ({ session, onboarding, appState }: RootState): boolean =>
  Boolean(session.sessionId) &&
  session.hasDeterminedIfOnboardingNeeded &&
  !session.isInMaintenanceMode &&
  !onboarding.isOnboarding &&
  appState.state === 'active' &&
  appState.touchIdStatus === 'none';

/**
 * Fails after ten seconds, so that a link still opens if the request for its target gets no
 * response.
 */
async function giveUp(): Promise<never> {
  await sleepAcrossSessions(RESOLVED_WITHIN_MS);
  throw new Error('The target of a tracked link took too long');
}

type Target = Pick<HeldLink, 'url' | 'analyticsSource'>;

async function findTarget(initialUrl: string): Promise<Target> {
  if (!CLICK_TRACKING_HOSTS.includes(parseLink(initialUrl).host)) {
    return { url: initialUrl, analyticsSource: 'no-manager' };
  }
  try {
    const target = CarvolinManager.getAndTrackBrazeDeeplink(initialUrl);
    const url = await Promise.race([target, giveUp()]);
    return { url, analyticsSource: 'manager' };
  } catch (error) {
    logger.error('Error calling getAndTrackBrazeDeeplink', { error });
    return { url: initialUrl, analyticsSource: 'manager-error' };
  }
}

/**
 * Finds a link's target. `isPage` is true if only a browser can show the target, such as the page
 * for a new password. Such a page opens even if nobody is signed in.
 */
async function resolve(initialUrl: string): Promise<Target & { isPage: boolean }> {
  const target = await findTarget(initialUrl);
  if (!isOnWebApp(target.url)) return { ...target, isPage: false };
  const { getDeepLinkRouteFromUrl } = await import('./getDeepLinkRouteFromUrl');
  return { ...target, isPage: !getDeepLinkRouteFromUrl(target.url) };
}

type Report = (url: string | null | undefined, source: LinkSource) => void;

function collect(report: Report): () => void {
  CarvolinManager.getInitialURL().then(
    (url) => report(url, 'carvolin'),
    (error: unknown) =>
      logger.error('An error occurred while fetching initial url via CarvolinManager', { error }),
  );
  messaging.getInitialUrl().then(
    (url) => report(url, 'braze'),
    () => undefined,
  );
  externalLinks.getInitialUrl().then(
    (url) => !url?.includes(DEVELOPMENT_CLIENT) && report(url, 'linking'),
    (error: unknown) =>
      logger.error('An error occurred while fetching initial url via Linking', { error }),
  );
  return externalLinks.subscribe((url) => report(url, 'linking-listener'));
}

async function handOver(link: HeldLink, eventCount: number, isOpen: boolean): Promise<void> {
  const { url, initialUrl, linkSource, analyticsSource } = link;
  try {
    trackEvent('Deeplink Received', {
      deeplinkUrl: maskLink(url),
      eventCount,
      initialUrl: maskLink(initialUrl),
      linkSource,
      analyticsSource,
    });
    openLink(url, isOpen);
    const { maybePromptForReviewFromLink } =
      await import('~/state/slices/nativeReview/maybePromptForReviewFromLink');
    await maybePromptForReviewFromLink({ query: parseLink(url).searchParams });
  } catch (error) {
    logger.error('Error calling deeplinkCallback', { error });
  }
}

/**
 * Follows each incoming link once, as soon as the app is ready. A newer link replaces one that is
 * still waiting.
 */
export function useInitialDeeplinkListener(): void {
  const held = useRef<HeldLink | null>(null);
  const lastArrival = useRef({ url: '', at: 0, count: 0 });
  const eventCount = useRef(0);
  const [resolved, announce] = useReducer((count: number) => count + 1, 0);
  const isReady = useRedux(selectIsReady);
  const userId = useRedux(({ session }) => session.userId);
  const latestUserId = useLatest(userId);
  // Forgets the home tab that the launch link has chosen, so that the next user does not start on
  // it.
  useEffect(() => onSessionEnd(() => setLaunchTab(undefined)), []);

  useEffect(() => {
    let isMounted = true;
    const report: Report = (initialUrl, linkSource) => {
      if (!initialUrl || !isMounted) return;
      const { url, at, count } = lastArrival.current;
      const now = Date.now();
      if (url === initialUrl && now - at < SAME_ARRIVAL_MS) return;
      const arrival = count + 1;
      lastArrival.current = { url: initialUrl, at: now, count: arrival };
      if (ATTRIBUTION_SHORT_LINK.test(initialUrl)) {
        trackEvent('MMP Link Received', { initialUrl: maskLink(initialUrl) });
        return;
      }
      const follower = latestUserId.current;
      void resolve(initialUrl).then(({ isPage, ...target }) => {
        // Finding the target can take seconds. Ignores this link if a newer one is already waiting
        // to open.
        if (!isMounted || (held.current?.arrival ?? 0) > arrival) return;
        if (isPage) return openLink(target.url);
        held.current = { ...target, initialUrl, linkSource, arrival, userId: follower };
        setLaunchTab(parseLink(target.url));
        announce();
      });
    };
    const stop = collect(report);
    return () => {
      isMounted = false;
      stop();
    };
  }, [latestUserId]);

  useEffect(() => {
    const link = held.current;
    if (!link || !(isReady || opensAtOnce(link.url))) return;
    held.current = null;
    const isOpen = isLaunchTabOpen();
    setLaunchTab(undefined);
    // Drops the link if another user has signed in since the link arrived.
    if (link.userId && String(link.userId) !== String(userId)) return;
    const count = eventCount.current;
    eventCount.current += 1;
    // Waits until the first screen has rendered, because loading the large code for links would
    // delay it.
    afterFirstRender(() => void handOver(link, count, isOpen));
  }, [resolved, isReady, userId]);
}
