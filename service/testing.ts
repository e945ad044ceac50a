import { createHash, randomBytes } from 'node:crypto';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after } from 'node:test';
import { openConnection } from './openConnection.ts';
import { startService } from './server.ts';
import './testEvening.ts';

type Fields = Record<string, unknown>;

interface Reply {
  status: number;
  headers: Headers;
  text: string;
  // oxlint-disable-next-line typescript/no-explicit-any -- each test knows the type of its response
  json: any;
}

/** Starts a service with an empty database. Returns functions that tests use to call it. */
export async function startTestService(webRoot = 'missing', formerBuilds = 'missing') {
  const databasePath = join(mkdtempSync(join(tmpdir(), 'service-')), 'data.sqlite');
  const database = openConnection(databasePath);
  const service = await startService({
    port: 0,
    databasePath,
    webRoot,
    formerBuilds,
    quiet: true,
    hasControls: true,
    database,
  });
  after(async () => {
    await service.close();
    database.close();
  });

  async function call(path: string, options: RequestInit = {}): Promise<Reply> {
    const headers = new Headers(options.headers);
    // Does not reuse connections. An idle one may have been closed while this process was busy, and
    // the next request would fail.
    headers.set('connection', 'close');
    const url = new URL(path, service.url);
    const response = await fetch(url, { redirect: 'manual', ...options, headers });
    const text = await response.text();
    const isJson = response.headers.get('content-type')?.includes('json');
    return {
      status: response.status,
      headers: response.headers,
      text,
      json: isJson ? JSON.parse(text) : undefined,
    };
  }

  const post = (path: string, fields: Fields = {}, headers: Record<string, string> = {}) =>
    call(path, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...headers },
      body: JSON.stringify(fields),
    });

  const submit = (path: string, fields: Record<string, string>) =>
    call(path, { method: 'POST', body: new URLSearchParams(fields) });

  const graphql = (query: string, headers: Record<string, string> = {}, more: Fields = {}) =>
    post('/client-api/graphql', { query, ...more }, headers);

  const control = (fields: Fields) => post('/test/controls', fields);

  const lastMail = async (to: string) => (await call(`/test/mail?to=${to}`)).json.at(-1);

  /**
   * Starts a sign-in on the service's sign-in page, as the app does. Returns the values that the
   * app later sends to get its tokens.
   */
  async function authorize(parameters: Record<string, string> = {}) {
    const verifier = randomBytes(32).toString('base64url');
    const redirectUri = `${service.url}/sso/callback`;
    const query = new URLSearchParams({
      response_type: 'code',
      client_id: 'velmor-money-app',
      redirect_uri: redirectUri,
      code_challenge: createHash('sha256').update(verifier).digest('base64url'),
      code_challenge_method: 'S256',
      state: 'some-state',
      ...parameters,
    });
    const reply = await call(`/sso/authorize?${query}`);
    const location = reply.headers.get('location') ?? '';
    const request = new URL(location || '/', service.url).searchParams.get('request') ?? '';
    return { reply, location, request, verifier, redirectUri };
  }

  /** Signs in on the service's sign-in page, and returns the tokens. */
  async function signOn(email: string, password: string) {
    const { request, verifier, redirectUri } = await authorize();
    const signedIn = await submit('/sso/sign-in', { request, email, password });
    const code = new URL(signedIn.headers.get('location') ?? '').searchParams.get('code');
    const exchange = { grant_type: 'authorization_code', code, redirect_uri: redirectUri };
    return (await post('/sso/token', { ...exchange, code_verifier: verifier })).json;
  }

  return {
    url: service.url,
    database,
    call,
    post,
    submit,
    graphql,
    control,
    lastMail,
    authorize,
    signOn,
  };
}
