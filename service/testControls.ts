import type { Answer } from './service.ts';
import { lookUp } from './support/lookUp.ts';

/**
 * Lets a test make the service misbehave, and read back what it received. Answered on this machine
 * only. Every control can be limited to one `user` (id or e-mail) or one `device` (its id), so that
 * tests may run side by side.
 *
 * | call                    | does                                                              |
 * |-------------------------|-------------------------------------------------------------------|
 * | POST /test/controls     | adds a control, answers its `id`                                  |
 * | GET /test/requests      | received requests; filters: operation, path, method, user, device |
 * | GET /test/events        | received events; filters: name, device                            |
 * | GET /test/mail?to=      | e-mails "sent", newest last, with their `code` or `link`          |
 * | POST /test/users        | makes a user: email, name, password, velmorAccount, credit,       |
 * |                         | admin, isTestUser                                                 |
 * | POST /test/<domain>/... | what that domain's `controls.ts` offers, for the `user` in the body |
 * | DELETE /test            | clears controls, requests, events, mail, wrong guesses and who    |
 * |                         | signed in on which device; with `?device=` or `?user=` only that  |
 * |                         | one's, and neither mail nor sign-ins                              |
 *
 * A control for the next requests takes `operation`, `path` and `method` to choose them, and `times`
 * (1 if left out, "always" until cleared):
 *
 * | field                  | effect                                                             |
 * |------------------------|--------------------------------------------------------------------|
 * | `status`               | this HTTP status, with `body` (JSON) if given; nothing is carried out |
 * | `code`                 | a GraphQL error with this code, `message` and `fields`; nothing is carried out |
 * | `delayMs`              | waits before the request is carried out                            |
 * | `drop`                 | carries it out, sends the headers, then cuts the connection        |
 * | `maintenance`          | "on": the maintenance header and a 503 (or `status`); "off": the header only |
 *
 * Settings last until they are cleared:
 *
 * | field                  | effect                                                             |
 * |------------------------|--------------------------------------------------------------------|
 * | `tokenLifetimeSeconds` | lifetime of access tokens issued from now on                       |
 * | `codeLifetimeSeconds`  | lifetime of e-mail codes sent from now on                          |
 * | `experiment`, `cohort` | the cohort slug answered for this experiment                       |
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
  /** Everything that names the user: id and e-mail. */
  users: (string | null)[];
  device: string | null;
}

export interface Call extends Caller {
  method: string;
  path: string;
  operation: string | null;
  /** The app will send it again, with its document. */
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

  /** Refuses what it doesn't know: a misspelt control would make a test pass for nothing. */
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

  /** The effects for one request, merged; each control that gave one is used up by one. */
  take(call: Call): Control | null {
    const matching = this.#controls.filter(
      ({ control }) =>
        EFFECTS.some((effect) => control[effect] !== undefined) &&
        isFor(control, call) &&
        // A dropped request is one that was carried out.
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

/** The answer that a test has asked for in place of the real one. */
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
  // Only the header says "maintenance" here; the request is carried out.
  if (control.maintenance && status < 300) return null;
  const body = STATUS_TEXT[status] ?? `Status ${status}`;
  return { status, headers: { 'content-type': 'text/plain' }, body };
}
