/*
 * Sends a link to the code that can follow it. `openLink` logs and tracks a masked copy, finds the
 * link's type and calls the matching entry of `OPENERS` with the unmasked link. Deep links are
 * then matched against the templates, and the action of the matching template runs in the
 * background, so `openLink` returns before the screen has opened. A web app link without an action
 * goes to the browser instead.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { followDeepLink } from '~/mutations/links/followDeepLink';
import { getOpenStatementProduct } from '~/navigation/helpers/accounts/getOpenStatementProduct';
import { importAppleCardCsvFile } from '~/navigation/helpers/accounts/importAppleCardCsvFile';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { redact } from '~/platform/crashReports/redact';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { logger } from '~/utilities/logger/logger';
import { runLater } from '~/utilities/timing/runLater';
import { sendDeeplinkEvent } from './sendDeeplinkEvent';
import { arborQueryParamsFromJoinArborUrl } from './arborQueryParams';
import type { DeepLinkRoute } from './DeepLinkAction';
import { deepLinkActions } from './deepLinkActions';
import { getDeepLinkRouteFromUrl } from './getDeepLinkRouteFromUrl';
import { getLinkType, LinkType } from './getLinkType';
import { isOnWebApp } from './isOnWebApp';
import { maskLink, parseLink } from './parseLink';

const REPORTED_LINKS = ['/link/fendwell?history=t', '/dashboard/spending?period=lastMonth'];
const REPORT_AFTER_MS = 2000;

function reportLater(url: string): void {
  if (!REPORTED_LINKS.some((link) => url.includes(link))) return;
  // A failed report is ignored, because the user has already been taken to the screen.
  runLater(() => void followDeepLink({ url }).catch(() => undefined), REPORT_AFTER_MS);
}

async function run(match: DeepLinkRoute): Promise<void> {
  try {
    // Awaiting inside the `try` catches both an action that throws at once and one whose promise
    // rejects later.
    await deepLinkActions[match.route]?.(match);
  } catch (error) {
    logger.error('A deep link could not be followed', { error, route: match.route });
  }
}

function openDeepLink(url: string, isOpen: boolean): void {
  const match = getDeepLinkRouteFromUrl(url);
  sendDeeplinkEvent(url);
  // An `/auth-callback` link can carry a reported link in its query, which the substring search
  // would find.
  if (match?.route !== '/auth-callback') reportLater(url);
  const isHandled = match !== undefined && deepLinkActions[match.route] !== undefined;
  trackEvent(isHandled ? 'URL Handled' : 'URL Not Handled', {
    url: maskLink(url),
    route: match?.route,
  });
  if (isHandled) return void run(isOpen ? { ...match, isOpen } : match);
  // Logs only the template, which is undefined if nothing matched, and not the link itself.
  logger.error('Unhandled deeplink', { deeplink: match?.route });
  if (isOnWebApp(url)) void openExternalLink(url);
}

type Opener = (url: string, parsed: URL, isOpen: boolean) => void;

/**
 * The `Record` type makes the compiler demand an opener for any type added to `LinkType`.
 */
const OPENERS: Record<LinkType, Opener> = {
  [LinkType.CSVFILE]: (url) => {
    trackEvent('URL Handled', { url: maskLink(url) });
    void importAppleCardCsvFile(url, getOpenStatementProduct());
  },
  [LinkType.EXTERNAL]: (url) => void openExternalLink(url),
  [LinkType.ARBOR_LINK]: (_, parsed) =>
    void openModal(Route.AppModal_Arbor, { queryParams: arborQueryParamsFromJoinArborUrl(parsed) }),
  [LinkType.DEEPLINK]: (url, _, isOpen) => openDeepLink(url, isOpen),
};

/**
 * Follows any link. Opens a screen, a partner company's offer, the import of a file, or the
 * browser.
 */
export function openLink(url: string, isOpen = false): void {
  const shown = maskLink(url);
  logger.info(`Handling URL: ${shown}`, {
    deepLink: redact({ ...getDeepLinkRouteFromUrl(url) }),
  });
  const parsed = parseLink(url);
  const linkType = getLinkType(url, parsed);
  const masked = parseLink(maskLink(parsed.href));
  trackEvent('Link Opened', {
    url: shown,
    hostname: masked.hostname,
    pathname: masked.pathname,
    href: maskLink(parsed.href),
    linkType,
  });
  OPENERS[linkType](url, parsed, isOpen);
}
