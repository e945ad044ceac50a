import type { Answer } from './service.ts';
import { lookUp } from './support/lookUp.ts';

/**
 * A test control changes how the service responds, such as with an error or a delay. Tests use these
 * routes, which work only for programs on this machine:
 *
 * | call                    | effect                                                            |
 * |-------------------------|-------------------------------------------------------------------|
 * | POST /test/controls     | adds a control and returns its `id`                               |
 * | GET /test/requests      | returns received requests. Filters: operation, path, method, user, device |
 * | GET /test/events        | returns received events. Filters: name, device                    |
 * | GET /test/mail?to=      | returns emails from the oldest to the newest, with their `code` or `link` |
 * | POST /test/users        | creates a user: email, name, password, velmorAccount, credit, admin, isTestUser |
 * | POST /test/<domain>/... | calls a function of the domain's `controls.ts` for the `user` in the body |
 * | DELETE /test            | deletes controls, requests, events, emails, the counts of wrong passwords and codes, and the list of who signed in on which device |
 * | DELETE /test?device=    | deletes the controls, requests and events of one device           |
 * | DELETE /test?user=      | deletes the controls, requests, events, and the count of wrong passwords and codes of one user |
 *
 * Each control can be limited to one `user` (id or email) or one `device` (id), so that tests can run
 * at the same time.
 *
 * These fields change the response to the next requests. `operation`, `path` and `method` select the
 * requests. `times` says how many of them to change: 1 by default, or "always" until the control is
 * deleted.
 *
 * | field                  | effect                                                             |
 * |------------------------|--------------------------------------------------------------------|
 * | `status`               | returns this HTTP status, with `body` (JSON) if there is one. The request is not carried out |
 * | `code`                 | returns a GraphQL error with this code, `message` and `fields`. The request is not carried out |
 * | `delayMs`              | waits before the request is carried out                            |
 * | `drop`                 | carries out the request and sends the headers, then closes the connection |
 * | `maintenance`          | "on": returns the maintenance header and a 503 (or `status`). "off": adds only the header |
 *
 * These fields change settings until the control is deleted:
 *
 * | field                  | effect                                                             |
 * |------------------------|--------------------------------------------------------------------|
 * | `tokenLifetimeSeconds` | the lifetime of new access tokens                                  |
 * | `codeLifetimeSeconds`  | the lifetime of new codes in emails                                |
 * | `experiment`, `cohort` | the cohort slug that the service returns for this experiment       |
 */
export interface Control {
  user?: string;
  device?: string;
  operation?: string;
  path?: string;
  method?: string;
  times?: number | 'always';
  status?: number;
  body?: unknown;
  code?: string;
  message?: string;
  fields?: Record<string, string>;
  delayMs?: number;
  drop?: boolean;
  maintenance?: 'on' | 'off';
  tokenLifetimeSeconds?: number;
  codeLifetimeSeconds?: number;
  experiment?: string;
  cohort?: string;
}

export interface Caller {
  /** The user's ids and email addresses. A test control applies if its `user` is one of them. */
  users: (string | null)[];
  device: string | null;
}

export interface Call extends Caller {
  method: string;
  path: string;
  operation: string | null;
  /**
   * Whether the request has only a hash of its query, and the service does not know that hash. The
   * app then repeats the request with the query's text.
   */
  lacksDocument: boolean;
}

const KINDS: Record<keyof Control, 'string' | 'number' | 'boolean' | 'object' | 'any'> = {
  user: 'string',
  device: 'string',
  operation: 'string',
  path: 'string',
  method: 'string',
  times: 'any',
  status: 'number',
  body: 'any',
  code: 'string',
  message: 'string',
  fields: 'object',
  delayMs: 'number',
  drop: 'boolean',
  maintenance: 'string',
  tokenLifetimeSeconds: 'number',
  codeLifetimeSeconds: 'number',
  experiment: 'string',
  cohort: 'string',
};

const EFFECTS = ['status', 'code', 'delayMs', 'drop', 'maintenance'] as const;

export class TestControls {
  #controls: { id: number; control: Control; left: number }[] = [];
  #lastId = 0;

  /**
   * Refuses an unknown control. A misspelled one would have no effect, and the test could pass by
   * mistake.
   */
  add(control: Control): number {
    for (const [name, value] of Object.entries(control)) {
      const kind = lookUp(KINDS, name);
      if (!kind) throw new Error(`Unknown control "${name}"`);
      if (kind !== 'any' && typeof value !== kind) throw new Error(`"${name}" must be a ${kind}`);
    }
    const left = control.times === 'always' ? Infinity : (control.times ?? 1);
    if (typeof left !== 'number' || left < 1) {
      throw new Error('"times" must be a number from 1, or "always"');
    }
    this.#lastId += 1;
    this.#controls.push({ id: this.#lastId, control, left });
    return this.#lastId;
  }

  clear({ user, device }: { user?: string | null; device?: string | null } = {}): void {
    this.#controls =
      user || device
        ? this.#controls.filter(
            ({ control }) =>
              !((user && control.user === user) || (device && control.device === device)),
          )
        : [];
  }

  /**
   * Returns the combined effects of all controls that apply to this request, or null if there are
   * none. This counts as one use of each control.
   */
  take(call: Call): Control | null {
    const matching = this.#controls.filter(
      ({ control }) =>
        EFFECTS.some((effect) => control[effect] !== undefined) &&
        isFor(control, call) &&
        // A control with `drop` skips a request if the service does not know its query yet. The app
        // then repeats the request with the query, and `drop` applies.
        !(control.drop && call.lacksDocument) &&
        (control.operation === undefined || control.operation === call.operation) &&
        (control.method === undefined || control.method === call.method) &&
        (control.path === undefined
          ? /^\/(client|secure)-api\//.test(call.path)
          : call.path.endsWith(control.path)),
    );
    if (matching.length === 0) return null;
    for (const entry of matching) entry.left -= 1;
    this.#controls = this.#controls.filter(({ left }) => left > 0);
    return Object.assign({}, ...matching.map(({ control }) => control)) as Control;
  }

  setting(name: 'tokenLifetimeSeconds' | 'codeLifetimeSeconds', caller: Caller): number | null {
    const entry = this.#controls.findLast(
      ({ control }) => control[name] !== undefined && isFor(control, caller),
    );
    return entry?.control[name] ?? null;
  }

  cohort(experiment: string, caller: Caller): string | null {
    const entry = this.#controls.findLast(
      ({ control }) => control.experiment === experiment && isFor(control, caller),
    );
    return entry?.control.cohort ?? null;
  }
}

function isFor(control: Control, caller: Caller): boolean {
  return (
    (control.user === undefined || caller.users.includes(control.user)) &&
    (control.device === undefined || control.device === caller.device)
  );
}

const STATUS_TEXT: Record<number, string> = { 403: 'Forbidden', 500: 'Internal Server Error' };

/** Returns the response that a test has asked for in place of the real one, or null. */
export function forcedAnswer(control: Control): Answer | null {
  if (control.code !== undefined) {
    const { code, message = code, fields } = control;
    const extensions = { code, ...(fields && { fieldValidationErrors: fields }) };
    return {
      status: control.status ?? 200,
      json: { data: null, errors: [{ message, extensions }] },
    };
  }
  const status = control.status ?? (control.maintenance === 'on' ? 503 : undefined);
  if (status === undefined) return null;
  if (control.body !== undefined) return { status, json: control.body };
  // With `maintenance` and a `status` below 300, the response only gets the maintenance header. The
  // request is carried out as usual.
  if (control.maintenance && status < 300) return null;
  const body = STATUS_TEXT[status] ?? `Status ${status}`;
  return { status, headers: { 'content-type': 'text/plain' }, body };
}
