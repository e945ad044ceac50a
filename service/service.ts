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

/** What lives as long as the running service, handed to every route. */
export interface Service {
  db: DatabaseSync;
  /** Where the service itself says it is. Never taken from a request: it goes into e-mails. */
  address: string;
  /** That address, and the same under each other name of this machine. */
  origins: string[];
  controls: TestControls;
  requests: Received<ReceivedRequest>;
  events: Received<ReceivedEvent>;
  mail: Received<Mail>;
  /** Puts the mail into the list above and on the console. */
  sendMail: (mail: Mail) => void;
}

export interface RestRequest {
  service: Service;
  method: string;
  path: string;
  /** The parts of the path that the route names with a colon. */
  params: Record<string, string>;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  /** The origin under which the caller reached the service. */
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
  /** From the root of the origin; `:name` stands for one part, a last `*` for any rest. */
  path: string;
  handler(request: RestRequest): Answer | Promise<Answer>;
}
