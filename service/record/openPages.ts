import type { RestRequest, Route, Service } from '../service.ts';
import { discover } from '../discover.ts';
import type { Probes } from '../domain.ts';
import type { ServiceContext } from '../context.ts';
import { Received } from '../received.ts';
import { buildRouter } from '../router.ts';
import { describe } from './describe.ts';

const LONGEST = 300;

/** What one reads on a page. */
const textOf = (html: string) =>
  html
    .replace(/<(style|script|svg)[^>]*>.*?<\/\1>/gs, ' ')
    .replace(/<input[^>]*? name="([^"]*)"[^>]*>/g, ' [$1] ')
    .replace(/<[^>]*>/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();

/**
 * Opens every address that has no variable part, that `probes.ts` names or that an answer or a page
 * leads to, and tells what is there.
 */
export async function openPages(
  context: ServiceContext,
  addresses: Iterable<string>,
  write: (domain: string, line: string) => void,
): Promise<void> {
  const { db, controls, address: origin, sendMail } = context;
  const service: Service = {
    db,
    controls,
    sendMail,
    address: origin,
    origins: [origin],
    requests: new Received(1),
    events: new Received(1),
    mail: new Received(1),
  };
  const router = buildRouter();
  const domains = new Map(
    discover<Route[]>('routes').flatMap(({ domain, value }) =>
      value.map((route) => [route, domain] as const),
    ),
  );
  const plain = [...domains.keys()].filter((route) =>
    /^GET [^:*]*$/.test(`${route.method} ${route.path}`),
  );
  const named = discover<Probes>('probes').map(({ value }) => value.addresses?.(context) ?? {});
  const waiting = new Map<string, Record<string, string>>([
    ...[...plain.map(({ path }) => path), ...addresses].map(
      (address) => [address.replace(origin, ''), {}] as const,
    ),
    ...named.flatMap(Object.entries<Record<string, string>>),
  ]);
  /** By domain and what is there. */
  const found = new Map<string, string[]>();
  const tell = (domain: string, address: string, text: string) => {
    const name = `${domain}\n${text}`;
    found.set(name, [...(found.get(name) ?? []), address.replace(/[\w.-]{40,}/g, '…')]);
  };
  // Grows while it is walked.
  for (const [address, headers] of waiting) {
    const { pathname, searchParams, host } = new URL(address, origin);
    const match = router('GET', decodeURIComponent(pathname));
    if (!match || match === 'wrong-method') {
      tell('core', address, 'leads nowhere');
      continue;
    }
    const request: RestRequest = {
      service,
      method: 'GET',
      path: pathname,
      params: match.params,
      query: searchParams,
      headers: { host, ...headers },
      origin,
      body: Buffer.alloc(0),
      fields: {},
      identity: { userId: context.userId, sessionId: null, isRefused: false },
      caller: { users: [], device: null },
    };
    const { status = 200, json, body = '', headers: sent } = await match.route.handler(request);
    const type = sent?.['content-type'] ?? '';
    const readable = type.startsWith('text/') ? String(body) : type;
    const text = json === undefined ? textOf(readable).slice(0, LONGEST) : describe(json);
    tell(domains.get(match.route)!, address, `${status} ${text}`);
    const links = json === undefined ? readable : JSON.stringify(json);
    for (const [, link = ''] of links.matchAll(/"((?:http:\/\/localhost:4000)?\/[^"]*)"/g)) {
      const next = new URL(link.replaceAll('&amp;', '&'), origin);
      const path = next.pathname + next.search;
      if (next.origin === origin && !waiting.has(path)) waiting.set(path, {});
    }
  }
  for (const [name, [first, ...others]] of found) {
    const [domain = '', text] = name.split('\n');
    write(domain, `${first}${others.length > 0 ? ` and ${others.length} more` : ''}: ${text}`);
  }
}
