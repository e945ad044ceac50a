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
import { afterFirstPicture } from '~/utilities/timing/firstPicture';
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
  /** Who was signed in when it was followed. */
  userId: number | string | null | undefined;
}

/** The same link from two sources, or reported twice, is one arrival within this time. */
const SAME_ARRIVAL_MS = 5000;
const RESOLVED_WITHIN_MS = 10_000;
const DEVELOPMENT_CLIENT = 'expo-development-client';

/** What the sign-in screens and the tests themselves wait for can't wait for a session. */
function opensAtOnce(url: string): boolean {
  const parsed = parseLink(url);
  // By the parsed path: "/auth-callback/../dashboard" begins alike and leads elsewhere.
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

/** A connection that has died never answers, and the link would lead nowhere. */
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

/** A page for the browser waits for no session: it may be the way to one. */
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

/** Holds each link that reaches the app until the app is ready for it, then follows it once. */
export function useInitialDeeplinkListener(): void {
  const held = useRef<HeldLink | null>(null);
  const lastArrival = useRef({ url: '', at: 0, count: 0 });
  const eventCount = useRef(0);
  const [resolved, announce] = useReducer((count: number) => count + 1, 0);
  const isReady = useRedux(selectIsReady);
  const userId = useRedux(({ session }) => session.userId);
  const latestUserId = useLatest(userId);
  // Whoever signs in next begins on the usual tab.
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
        // A tracked link may take longer to resolve than the next link takes to arrive.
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
    // A session may have run out under the link: it waits for the same user, and for nobody else.
    if (link.userId && String(link.userId) !== String(userId)) return;
    const count = eventCount.current;
    eventCount.current += 1;
    // The tab that it names is drawn already, and what links can open is much to load.
    afterFirstPicture(() => void handOver(link, count, isOpen));
  }, [resolved, isReady, userId]);
}
