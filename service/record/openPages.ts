/*
 * Crawls the service and writes one line for each distinct result. `waiting` holds the requests,
 * first filled from the routes, the given addresses and the probes. Each answer becomes a text
 * together with the changed rows and mails collected after it, and is then searched for links and
 * forms, which join the same queue. The loop ends when no answer adds a new key. Results are
 * grouped first and written afterwards, so that requests with the same outcome share a line.
 */
import type { ServiceContext } from '../context.ts';
import { discover } from '../discover.ts';
import type { Probes } from '../domain.ts';
import { startIdRange } from '../fixedClockAndIds.ts';
import { callRoute, router, routes, type Call } from './callRoute.ts';
import type { Mail } from '../service.ts';
import type { ChangedRow } from './changedRows.ts';
import { describe } from './describe.ts';
import { describeMail } from './describeMail.ts';
import { shorten, sumOf } from './shorten.ts';
import { summarizeRows } from './summarizeRows.ts';

const LONGEST = 300;

/**
 * Matches runs of 40 or more characters. Recorded addresses show `…` instead, so two addresses
 * that differ only in such a run read the same.
 */
const SECRET = /[\w.%-]{40,}/g;

/**
 * Decodes decimal character references only: `/a?x=1&#38;y=2` becomes `/a?x=1&y=2`, but `&amp;`
 * stays as it is.
 */
const readable = (html: string) =>
  html.replace(/&#(\d+);/g, (_, code: string) => String.fromCharCode(Number(code)));

/** Returns the text that a user reads on a page. */
const textOf = (html: string) =>
  readable(
    html
      .replace(/<(style|script|svg)[^>]*>.*?<\/\1>/gs, ' ')
      .replace(/<a href="#tell=([^"]*)"/g, (_, message) => ` [${decodeURIComponent(message)}] <a `)
      .replace(/<input(?! type="hidden")[^>]*? name="([^"]*)"[^>]*>/g, (input, name) => {
        // The pattern needs at least one character, so an empty field shows as `[name]` and a
        // filled one as `[name: value]`.
        const value = / value="([^"]+)"/.exec(input)?.[1];
        return ` [${name}${value ? `: ${value}` : ''}] `;
      })
      .replace(/<[^>]*>/g, ' '),
  )
    .replace(/\s+/g, ' ')
    .trim();

/**
 * `json` must not be undefined, because JSON.stringify would then return no string to measure. A
 * JSON text of 301 characters gets a hash, one of 300 does not.
 */
function describeAll(json: unknown): string {
  const whole = JSON.stringify(json);
  return `${describe(json)}${whole.length > LONGEST ? `, ${sumOf(whole)}` : ''}`;
}

/**
 * Hidden inputs send back the value from the page. The others get fixed entries, so that each run
 * types the same.
 */
function typedInto(input: string, attribute: (name: string) => string): string {
  if (attribute('type') === 'hidden') return attribute('value');
  if (attribute('type') === 'email') return 'payday@example.com';
  if (attribute('type') === 'password') return 'engine-1843';
  return input.includes('inputmode="numeric"') ? '123456' : 'Sample';
}

/** Returns requests that send the page's forms, with all fields filled in. */
const formsOf = (html: string, page: URL): Call[] =>
  [...html.matchAll(/<form method="post" action="([^"]*)">(.*?)<\/form>/gs)].map(
    ([, action = '', content = '']) => ({
      method: 'POST',
      address: new URL(readable(action), page).pathname,
      fields: Object.fromEntries(
        [...content.matchAll(/<input [^>]*>/g)].map(([input]) => {
          // The space before the name keeps `name` from matching inside `data-name="…"`. A missing
          // attribute reads as an empty string.
          const attribute = (name: string) =>
            readable(new RegExp(` ${name}="([^"]*)"`).exec(input)?.[1] ?? '');
          return [attribute('name'), typedInto(input, attribute)];
        }),
      ),
    }),
  );

/**
 * Turns both "no match" and "wrong method" into null, so that the result can be compared with a
 * route by identity.
 */
const routeOf = (match: ReturnType<typeof router>) =>
  match && match !== 'wrong-method' ? match.route : null;

/**
 * `mail` is emptied in place after each request, so it must be the same array to which the service
 * adds its mails.
 */
interface Surroundings {
  write: (domain: string, line: string) => void;
  mail: Mail[];
  rowsSince: () => ChangedRow[];
}

/**
 * Opens all pages that it can find, and sends their forms. Records the texts, the changed database
 * rows and the emails. Returns the routes for which it found no address.
 */
export async function openPages(
  context: ServiceContext,
  addresses: Iterable<string>,
  { write, mail, rowsSince }: Surroundings,
): Promise<string[]> {
  const { address: origin } = context;
  const waiting = new Map<string, Call>();
  const visit = (call: Call) => {
    // The key leaves out headers and field names. The first call under a key stays, and later ones
    // are dropped even if their headers differ.
    const key = `${call.method} ${call.address} ${Object.values(call.fields ?? {}).join()}`;
    if (!waiting.has(key)) waiting.set(key, call);
  };
  // Removes the origin, so that a full address and its bare path get the same key.
  const open = (address: string, headers = {}) =>
    visit({ method: 'GET', address: address.replace(origin, ''), headers });

  // Paths with `:` or `*` need a value that is not known here. They are reached only through the
  // addresses, probes and links.
  for (const { route } of routes)
    if (route.method === 'GET' && !/[:*]/.test(route.path)) open(route.path);
  for (const address of addresses) open(address);
  for (const { value } of discover<Probes>('probes'))
    for (const [address, headers] of Object.entries(value.addresses?.(context) ?? {}))
      open(address, headers);
  for (const { value } of discover<Probes>('probes'))
    for (const [address, fields] of value.posts?.(context) ?? [])
      visit({ method: 'POST', address, fields });
  // Sends one request without any data to each route that does not use GET, to record the error
  // message.
  for (const { route } of routes)
    if (route.method !== 'GET' && !/[:*]/.test(route.path))
      visit({ method: route.method, address: route.path });

  /** The addresses that led to the same result, by domain and result. */
  const found = new Map<string, string[]>();
  /** The hashes of files that are not text, by the same keys as in `found`. */
  const files = new Map<string, string[]>();
  // Each page may add addresses to `waiting`. The loop then opens these, too.
  for (const [name, call] of waiting) {
    startIdRange(name);
    const answer = await callRoute(context, call);
    const { domain = 'core', status, json, headers, body = '' } = answer ?? {};
    const type = headers?.['content-type'] ?? '';
    const content = type.startsWith('text/') ? String(body) : type;
    const location = headers?.['location']?.replace(SECRET, '…');
    // Takes the mails out of the shared array, so that the next request does not report them
    // again.
    const sent = mail.splice(0);
    const text = [
      ...(location ? [`to ${location}`] : []),
      json === undefined ? shorten(textOf(content), LONGEST) : describeAll(json),
      ...summarizeRows(rowsSince(), true),
      ...sent.map(describeMail),
    ].join('\t');
    // A line break separates domain and text, and tabs separate the parts of the text. Both are
    // taken apart again when the results are written.
    const told = `${domain}\n${answer ? `${status} ${text}` : 'leads nowhere'}`;
    const address = call.address.replace(SECRET, '…');
    found.set(told, [
      ...(found.get(told) ?? []),
      call.method === 'GET' ? address : `${call.method} ${address}`,
    ]);
    // For a body that is not text, `content` is the content type itself, so the recorded text
    // would not show a changed file. Its hash is kept for that.
    if (type && content === type) files.set(told, [...(files.get(told) ?? []), sumOf(body)]);

    const page = new URL(call.address, origin);
    const whole = (link: string) => `"${new URL(readable(link), page).href}"`;
    // Makes relative links absolute, because the search below finds only strings that begin with
    // `/` or the local origin. On the page `/a/b`, `href="c"` becomes the full address of `/a/c`.
    const links =
      json === undefined
        ? whole(headers?.['location'] ?? '/') +
          content.replace(/(?<= href=)"([^":#/][^":]*)"/g, (_, link: string) => whole(link))
        : JSON.stringify(json);
    for (const [, link = ''] of links.matchAll(/"((?:http:\/\/localhost:4000)?\/[^"]*)"/g)) {
      const next = new URL(readable(link), origin);
      // The origin check drops links such as `//elsewhere/x`, which also begin with a slash. Form
      // actions are left out because `formsOf` sends them as POST requests.
      if (next.origin === origin && !links.includes(`action="${link}"`))
        open(next.pathname + next.search);
    }
    for (const { link } of sent) if (link) open(link);
    for (const form of formsOf(content, page)) visit(form);
  }
  // The first address stands for the whole group. The hash of the others changes when one of them
  // is added, lost or replaced, even if their count stays the same.
  for (const [name, [first, ...others]] of found) {
    const [domain = '', text] = name.split('\n');
    const sums = files.get(name)?.join();
    write(
      domain,
      `${first}${others.length > 0 ? ` and ${others.length} more (${sumOf(others.join())})` : ''}: ${text!.replaceAll('\t', '\n  ')}${sums ? `, ${sumOf(sums)}` : ''}`,
    );
  }
  const opened = [...waiting.values()].map(({ method, address }) =>
    router(method, decodeURIComponent(new URL(address, origin).pathname)),
  );
  return routes
    .map(({ route }) => route)
    .filter((route) => route.method === 'GET' && !opened.some((match) => routeOf(match) === route))
    .map(({ path }) => path);
}
