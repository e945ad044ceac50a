import type { IncomingHttpHeaders } from 'node:http';
import type { DatabaseSync } from 'node:sqlite';
import type { Identity } from './auth/sessions.ts';
import type { Received } from './received.ts';
import type { Caller, TestControls } from './testControls.ts';

export interface Mail {
  to: string;
  subject: string;
  text: string;
  code?: string;
  link?: string;
}

export interface ReceivedEvent {
  at: string;
  path: string;
  device: string | null;
  name: string | null;
  body: unknown;
}

export interface ReceivedRequest {
  at: string;
  method: string;
  path: string;
  operation: string | null;
  variables: unknown;
  headers: Record<string, unknown>;
  user: string | null;
  device: string | null;
  status: number | null;
}

/** The parts of the running service that every route can use. */
export interface Service {
  db: DatabaseSync;
  /**
   * The service's own address, for links in emails. Never taken from a request, because the sender
   * could choose where the links lead.
   */
  address: string;
  /**
   * The addresses at which browsers can reach the service, one for each name of this machine.
   * Examples are `http://localhost:4000` and `http://127.0.0.1:4000`.
   */
  origins: string[];
  controls: TestControls;
  requests: Received<ReceivedRequest>;
  events: Received<ReceivedEvent>;
  mail: Received<Mail>;
  /** Adds an email to `mail`, and prints it to the console. */
  sendMail: (mail: Mail) => void;
}

export interface RestRequest {
  service: Service;
  method: string;
  path: string;
  /** The values of the path's variable parts, such as `name` in `/fonts/:name`. */
  params: Record<string, string>;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  /** The origin to which the request was sent, such as `http://localhost:4000`. */
  origin: string;
  body: Buffer;
  /** The fields of a JSON or form body; empty for anything else. */
  fields: Record<string, unknown>;
  identity: Identity;
  caller: Caller;
}

export interface Answer {
  status?: number;
  headers?: Record<string, string>;
  json?: unknown;
  body?: string | Uint8Array;
}

export interface Route {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /**
   * A path such as `/static/logos/:name` or `/events/*`. `:name` matches one part of the path, and
   * `*` matches the rest.
   */
  path: string;
  handler(request: RestRequest): Answer | Promise<Answer>;
}
