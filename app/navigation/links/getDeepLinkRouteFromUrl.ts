/*
 * Resolves a link by trying the templates in their sorted order and returning the first whose path
 * and query both match. Each matcher returns null on a mismatch and an object, perhaps empty, on a
 * match. The result is undefined when no template fits.
 */
import type { DeepLinkRoute } from './DeepLinkAction';
import { deepLinkTemplates } from './deepLinkTemplates';
import { parseAndSanitizeQueryString, parseLink, type LinkQuery } from './parseLink';

type Params = Record<string, string>;

const decode = (segment: string): string => {
  try {
    // Malformed escapes such as `%zz` throw here, so the raw segment is kept. Decoding follows the
    // split, so `%2F` inside a value can't add a segment.
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
};

function matchPath(template: string, path: string): Params | null {
  const wanted = template.split('/');
  // Drops one trailing slash but leaves a lone `/` intact, since the pattern needs a character
  // before it.
  const given = path.replace(/(.)\/$/, '$1').split('/');
  if (wanted.length !== given.length) return null;
  const params: Params = {};
  for (const [index, segment] of wanted.entries()) {
    const value = given[index] ?? '';
    if (!segment.startsWith(':')) {
      if (segment !== value) return null;
    } else if (value === '') return null;
    else params[segment.slice(1)] = decode(value);
  }
  return params;
}

/**
 * Query names that the template doesn't mention are ignored and don't prevent a match.
 */
function matchQueryString(template: LinkQuery, query: LinkQuery): Params | null {
  const params: Params = {};
  for (const [name, wanted] of Object.entries(template)) {
    if (typeof wanted !== 'string') continue;
    const value = query[name];
    if (!wanted.startsWith(':')) {
      if (value !== wanted) return null;
    } else if (typeof value !== 'string' || value === '') return null;
    else params[wanted.slice(1)] = value;
  }
  return params;
}

/**
 * Finds the template that matches a link, and reads the parameters from the link's path and query.
 */
export function getDeepLinkRouteFromUrl(fullUrl: string): DeepLinkRoute | undefined {
  const { pathname, host, search } = parseLink(fullUrl);
  const query = parseAndSanitizeQueryString(search);
  // The second candidate treats the host as the first segment: host `support` with pathname
  // `/chat/42` gives `/support/chat/42`.
  const paths = pathname === '' ? [] : [pathname, `/${host}${pathname}`];

  for (const route of deepLinkTemplates) {
    const [pathTemplate = '', queryTemplate = ''] = route.split('?');
    const fromPath = paths
      .map((path) => matchPath(pathTemplate, path))
      .find((params) => params !== null);
    if (!fromPath) continue;
    const fromQuery = matchQueryString(parseAndSanitizeQueryString(queryTemplate), query);
    // On a name clash, the query's value replaces the path's.
    if (fromQuery) return { route, params: { ...fromPath, ...fromQuery }, query, fullUrl };
  }
  return undefined;
}
