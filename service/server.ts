import type { IncomingMessage, ServerResponse } from 'node:http';
import type { DatabaseSync } from 'node:sqlite';
import { setTimeout as delay } from 'node:timers/promises';
import { deviceUid, identify } from './auth/sessions.ts';
import { keepTimeZone } from './auth/timeZone.ts';
import { findUser } from './auth/users.ts';
import { isAboutData, updateData } from './carryOver.ts';
import { catchUp } from './catchUp.ts';
import { contextFor } from './context.ts';
import { createGraphqlEndpoint, type GraphqlEndpoint } from './graphql.ts';
import { listen, portOf } from './listen.ts';
import { openDatabase } from './openDatabase.ts';
import { crossOriginHeaders, isForeignPost, MAINTENANCE_HEADER, mayControl } from './origins.ts';
import { isOneOf, LOCAL_NAMES, networkNames } from './ownNames.ts';
import { keepCatchingUp } from './keepCatchingUp.ts';
import { fingerprint, Received, redact } from './received.ts';
import { fieldsOf, readBody } from './requestBody.ts';
import { buildRouter, type Router } from './router.ts';
import type {
  Answer,
  Mail,
  ReceivedEvent,
  ReceivedRequest,
  RestRequest,
  Service,
} from './service.ts';
import { webAnswer, type WebBuilds } from './staticFiles.ts';
import { forcedAnswer, TestControls } from './testControls.ts';
import { testAnswer } from './testRoutes.ts';
import { experiments } from './variantOf.ts';

export interface ServiceOptions extends WebBuilds {
  /** If 0, takes any free port. */
  port: number;
  databasePath: string;
  /** Whether to delete the data file and create a new one. */
  reset?: boolean;
  /** Whether other machines can reach the service. By default, only this machine can. */
  isOpenToNetwork?: boolean;
  /**
   * Whether the test controls work. They let any program on this machine read everybody's emails.
   */
  hasControls?: boolean;
  /** If true, emails are not printed to the console. */
  quiet?: boolean;
  /** An open database to use instead of the file at `databasePath`. */
  database?: DatabaseSync;
}

/** Thrown if the data file cannot be used, for example because the disk is full. */
export class DataFileError extends Error {}

function openOwnDatabase({ databasePath, reset = false }: ServiceOptions): DatabaseSync {
  try {
    if (!reset) for (const sentence of updateData(databasePath)) console.info(sentence);
    return openDatabase(databasePath, { reset });
  } catch (error) {
    if (isAboutData(error)) throw error;
    const [reason] = (error as Error).message.split(',');
    throw new DataFileError(`The data file ${databasePath} cannot be used: ${reason}.`);
  }
}

function describe(request: RestRequest, operation: string | null): ReceivedRequest {
  const headers = Object.entries(request.headers).filter(([name]) =>
    /^(x-|authorization$|user-agent$|velmor)/.test(name),
  );
  const readable = headers.map(([name, value]): [string, unknown] => {
    const token = /^Bearer (.+)$/.exec(String(value))?.[1];
    return [name, token ? `Bearer ${fingerprint(token)}` : redact(value, name)];
  });
  return {
    at: new Date().toISOString(),
    method: request.method,
    path: request.path,
    operation,
    variables: redact(operation ? (request.fields['variables'] ?? {}) : request.fields),
    headers: Object.fromEntries(readable),
    user: request.identity.userId,
    device: request.caller.device,
    status: null,
  };
}

async function send(
  response: ServerResponse,
  answer: Answer,
  extraHeaders: Record<string, string>,
  isDropped: boolean,
): Promise<void> {
  const status = answer.status ?? 200;
  const text = answer.json === undefined ? (answer.body ?? '') : JSON.stringify(answer.json);
  const body = Buffer.from(text as string);
  const isBodiless = status === 204 || status === 304;
  response.writeHead(status, {
    ...(answer.json !== undefined && { 'content-type': 'application/json; charset=utf-8' }),
    'x-content-type-options': 'nosniff',
    ...extraHeaders,
    ...answer.headers,
    ...(!isBodiless && { 'content-length': String(Math.max(body.length, isDropped ? 1 : 0)) }),
  });
  if (!isDropped) {
    response.end(isBodiless ? undefined : body);
    return;
  }
  response.flushHeaders();
  // Waits, because browsers repeat a request if the connection closes before they have read the
  // headers.
  await delay(50);
  response.socket?.destroy();
}

interface Parts {
  service: Service;
  router: Router;
  graphql: GraphqlEndpoint;
  builds: WebBuilds;
  /** The host names that the service accepts. */
  names: string[];
  hasControls: boolean;
}

const FORBIDDEN: Answer = { status: 403, json: { message: 'Forbidden' } };

function pathOf(url: URL | null): string | null {
  try {
    return url && decodeURIComponent(url.pathname);
  } catch {
    return null;
  }
}

async function answerOf(parts: Parts, request: RestRequest): Promise<Answer> {
  const { method, path, headers } = request;
  if (/^\/(client|secure)-api\/graphql$/.test(path)) {
    return method === 'POST' ? parts.graphql.answer(request) : { status: 405, json: {} };
  }
  const match = parts.router(method === 'HEAD' ? 'GET' : method, path);
  if (match === 'wrong-method') return { status: 405, json: { message: 'Method not allowed' } };
  if (match) return match.route.handler({ ...request, params: match.params });
  const isService = /^\/(client-api|secure-api|sso|static|events|uploads|test)(\/|$)/.test(path);
  if (isService || !['GET', 'HEAD'].includes(method)) {
    return { status: 404, json: { status: 'error', message: 'Not found' } };
  }
  return webAnswer(parts.builds, path, headers);
}

async function handle(
  parts: Parts,
  message: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const { service } = parts;
  const { headers, method = 'GET' } = message;
  const url = URL.parse(`http://service${message.url ?? '/'}`);
  const path = pathOf(url);
  const area = path?.split('/')[1] ?? '';
  const extraHeaders = area === 'test' ? {} : crossOriginHeaders(message);
  const reply = (answer: Answer, isDropped = false) =>
    send(response, answer, extraHeaders, isDropped);

  // Refuses foreign host names. Otherwise another site could point its own name at this machine
  // (DNS rebinding), and its pages would have the same origin as the service.
  if (!isOneOf(parts.names, headers.host)) return reply(FORBIDDEN);
  if (!url || path === null) {
    return reply({ status: 400, json: { status: 'error', message: 'Address is invalid' } });
  }
  if (area === 'test' && !(parts.hasControls && mayControl(message))) return reply(FORBIDDEN);
  // Refuses changes that pages of other sites send. Requests to `/www` are not checked, because
  // browsers treat the sandboxed pages there as another site, too.
  if (
    /^(client-api|secure-api|sso|uploads|events)$/.test(area) &&
    isForeignPost(parts.names, message)
  )
    return reply(FORBIDDEN);
  if (method === 'OPTIONS') return reply({ status: 204 });
  const body = await readBody(message, area);
  if (!body) return reply({ status: 413, json: { status: 'error', message: 'Too large' } });
  const fields = fieldsOf(body, headers['content-type'] ?? '');
  if (!fields) return reply({ status: 400, json: { status: 'error', message: 'Not JSON' } });

  const identity = identify(service.db, headers);
  const email = identity.userId && findUser(service.db, identity.userId)?.email;
  const request: RestRequest = {
    service,
    method,
    path,
    params: {},
    query: url.searchParams,
    headers,
    origin: `http://${headers.host}`,
    body,
    fields,
    identity,
    caller: {
      users: [identity.userId, email, fields['email']].filter((name) => typeof name === 'string'),
      device: deviceUid(headers),
    },
  };

  if (area === 'test') return reply(testAnswer(request));

  if (identity.userId) {
    keepTimeZone(service.db, identity.userId, headers);
    catchUp(contextFor(service, identity.userId));
  }

  const isGraphql = path.endsWith('-api/graphql');
  const operation = isGraphql ? parts.graphql.operationName(fields) : null;
  const received = describe(request, operation);
  if (/^\/(client-api|secure-api|sso|uploads)/.test(path)) service.requests.add(received);

  const lacksDocument = isGraphql && parts.graphql.lacksDocument(fields);
  const control = service.controls.take({
    ...request.caller,
    method,
    path,
    operation,
    lacksDocument,
  });
  if (control?.delayMs) await delay(control.delayMs);
  if (control?.maintenance) extraHeaders[MAINTENANCE_HEADER] = control.maintenance;
  const answer = (control && forcedAnswer(control)) ?? (await answerOf(parts, request));
  received.status = answer.status ?? 200;
  return reply(answer, control?.drop ?? false);
}

export async function startService(
  options: ServiceOptions,
): Promise<{ url: string; close(): Promise<void> }> {
  let begin!: (parts: Parts) => void;
  const begun = new Promise<Parts>((resolve) => (begin = resolve));
  const receive = (message: IncomingMessage, response: ServerResponse) => {
    // Requests that arrive before the service is ready wait for it here.
    begun
      .then((parts) => handle(parts, message, response))
      .catch((error: unknown) => {
        if (message.destroyed && !message.complete) return;
        console.error(error);
        if (response.headersSent) response.destroy();
        else void send(response, { status: 500, json: { message: 'Internal error' } }, {}, false);
      });
  };

  // Takes the port before it opens the data file. If the service is already running, taking the
  // port fails, and the data file stays untouched.
  const { isOpenToNetwork = false } = options;
  const servers = await listen(options.port, isOpenToNetwork, receive);
  const port = portOf(servers[0]!);
  const address = `http://localhost:${port}`;
  const names = [...LOCAL_NAMES, ...(isOpenToNetwork ? networkNames() : [])];
  const db = options.database ?? openOwnDatabase(options);

  const service: Service = {
    db,
    address,
    origins: names.map((name) => new URL(`http://${name}:${port}`).origin),
    controls: new TestControls(),
    requests: new Received<ReceivedRequest>(5000),
    events: new Received<ReceivedEvent>(5000),
    mail: new Received<Mail>(500),
    sendMail(mail) {
      service.mail.add(mail);
      // Removes control characters. Anyone can put some into an email, and a terminal would obey
      // them.
      const text = `\nTo: ${mail.to}\nSubject: ${mail.subject}\n${mail.text}\n`;
      if (!options.quiet) console.info(text.replaceAll(/[^\P{Cc}\n]/gu, ''));
    },
  };
  // Checks all experiments now, so that an invalid one causes an error at the start and not during
  // a later request.
  experiments();
  begin({
    service,
    router: buildRouter(),
    graphql: await createGraphqlEndpoint(service),
    builds: options,
    names,
    hasControls: options.hasControls ?? false,
  });

  const closing = new AbortController();
  const days = keepCatchingUp(service, closing.signal);
  return {
    url: address,
    async close() {
      closing.abort();
      await days;
      for (const server of servers) {
        await new Promise<void>((resolve) => {
          server.close(() => resolve());
          server.closeAllConnections();
        });
      }
      if (!options.database) db.close();
    },
  };
}
