/*
 * Registers one test for each GraphQL call that `callsOf` derives from the schema, and sends the
 * calls over HTTP to a service that uses a database opened here. Each request goes through `send`,
 * which fails on internal errors and on changes to another user's rows, so callers need not check
 * for these. A test first calls with sample values as `sam`, then without a session if the call
 * starts at a root type, and finally varies one slot at a time with foreign ids and hostile
 * values. The tests share the database and the sessions, so rows that one call changes stay
 * changed for the next.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { openSession } from '../auth/sessions.ts';
import { startService } from '../server.ts';
import { openTestHousehold } from '../testHousehold.ts';
import { callsOf, type Call, type Slot } from './calls.ts';
import { idOf, isId, isOwned, kinds, kindsFor, ownValueOf, prepareSam } from './ownValues.ts';
import { variablesOf, type Place } from './variablesOf.ts';
import { watchRows } from './watchRows.ts';

// Calls every field of the schema, so new fields are tested automatically. README.md says how to
// add the values that a field needs.

const OTHER = 'thousand';

/**
 * Contains both kinds of quotes, so any SQL statement into which it is inserted unescaped fails.
 */
const QUOTES = `O'Neil "`;

/**
 * The keys are scalar names as in `slot.scalar`. A scalar without an entry here gets no hostile
 * calls.
 */
const HOSTILE: Record<string, unknown[]> = {
  ID: ['', 'constructor', '__proto__', QUOTES, '1e999'],
  String: ['', 'constructor', QUOTES, '\0%', '\ud800', 'x'.repeat(9000), 'WzEsMl0', 'W3t9LDFd'],
  Int: [0, -1, 2_147_483_647, -2_147_483_648],
  Float: [0, -1, 1e308],
  Cents: [0, -1, 0.5, '5', Number.MAX_SAFE_INTEGER, Number.MIN_SAFE_INTEGER],
  Date: [5, {}, '2027-02-30', '1000-01-01', '3999-12-31'],
  DateTime: [5, {}, '1000-01-01T00:00:00Z', '3999-12-31T00:00:00Z'],
  JSON: [{ constructor: [{}] }, 'constructor', 0.5],
};

const { db, schema, contextOf } = openTestHousehold();
const sessions = new Map<string, string>();
// The set drops duplicates, so each user gets one session even if several kinds name the same
// owner.
for (const name of new Set(['sam', OTHER, ...[...kinds.values()].flatMap(({ of }) => of ?? [])])) {
  contextOf(name);
  sessions.set(name, openSession(db, `user_${name}`, 'password', {}));
}
prepareSam(contextOf('sam'));
const watching = watchRows(db);
/**
 * Port 0 lets the system pick a free port, which `service.url` then contains. The service gets the
 * same `db` that `watching` and `idOf` use, so the tests see the rows that requests change.
 */
const options = { port: 0, databasePath: '', webRoot: 'missing', quiet: true, database: db };
const service = await startService(options);
after(() => service.close());

interface Reply {
  data?: unknown;
  errors?: {
    message: string;
    path?: unknown;
    extensions?: { code?: string; fieldValidationErrors?: Record<string, string> };
  }[];
}

/**
 * With `as` set to null, the request has no session header. `slot` and `value` replace a single
 * sample value; without `slot`, all samples stay as they are.
 */
interface Attempt {
  as: string | null;
  watched: string;
  slot?: Slot;
  value?: unknown;
}

/**
 * Sends a call with the session of the user `as`. Fails on an internal error, or if the call
 * changes rows of the `watched` user.
 */
async function send(call: Call, { as, watched, slot, value }: Attempt): Promise<Reply> {
  // For a call without a session, both names are the watched user, because there is no caller
  // whose values could be used.
  const known = (place: Place, isRequired: boolean) =>
    ownValueOf(db, [as ?? watched, watched], place, isRequired);
  const variables = variablesOf(call.variables, known, slot && { path: slot.path, value });
  const { result, touched } = await watching(`user_${watched}`, async () => {
    const response = await fetch(`${service.url}/client-api/graphql`, {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        ...(as && { 'x-carvolin-session': sessions.get(as)! }),
      },
      body: JSON.stringify({ query: call.query, variables }),
    });
    return { status: response.status, reply: (await response.json()) as Reply };
  });

  const what = `as ${as ?? 'nobody'} with ${JSON.stringify(variables).slice(0, 300)}`;
  // An error without a code counts as internal too. Errors with other codes are ordinary refusals
  // and pass.
  const internal = result.reply.errors?.find(({ extensions }) =>
    [undefined, 'INTERNAL_SERVER_ERROR', 'GRAPHQL_VALIDATION_FAILED'].includes(extensions?.code),
  );
  assert.ok(
    result.status < 500 && !internal,
    `Internal error ${what}: ${JSON.stringify(internal)}`,
  );
  assert.ok(touched.length === 0, `Rows of ${watched} were changed in ${touched.join()} ${what}`);
  return result.reply;
}

/**
 * Flattens a reply into pairs of path and value: `{ data: { goal: { id: 7 } } }` becomes
 * `['.data.goal.id', 7]`. List entries use their index as the key.
 */
function leavesOf(value: unknown, path = ''): [string, unknown][] {
  if (typeof value !== 'object' || value === null) return [[path, value]];
  return Object.entries(value).flatMap(([key, entry]) => leavesOf(entry, `${path}.${key}`));
}

/**
 * Checks that another user's id gets the same response as an id that does not exist. Any difference
 * would reveal something about the other user.
 */
async function tryForeignId(call: Call, attempt: Attempt & { value: string | number }) {
  const { value: id } = attempt;
  // Derives an id that should not exist but keeps the type: 12 becomes 900000012, and `ab` becomes
  // `ab000000`.
  const unknown = typeof id === 'number' ? id + 900_000_000 : `${id}000000`;
  const leaves = async (value: string | number) => {
    const text = JSON.stringify(await send(call, { ...attempt, value }));
    // A reply may repeat the id that was sent. Putting the foreign id in place of the unknown one
    // keeps this echo from counting as a difference.
    return new Map(leavesOf(JSON.parse(text.replaceAll(String(unknown), String(id)))));
  };
  const [before, foreign] = [await leaves(unknown), await leaves(id)];
  // Takes the paths of both replies, so that a field present in only one of them also counts as a
  // difference.
  const paths = [...new Set([...before.keys(), ...foreign.keys()])];
  const unlike = paths.filter((path) => before.get(path) !== foreign.get(path));
  // Ignores values that differ between two equal calls, such as new ids and the time.
  const later = unlike.length > 0 ? await leaves(unknown) : before;
  for (const path of unlike.filter((path) => before.get(path) === later.get(path))) {
    const what = `${attempt.as ?? 'Nobody'} learns ${path} from the foreign id ${id}`;
    assert.equal(foreign.get(path), before.get(path), what);
  }
}

async function tryIds(call: Call, slot: Slot): Promise<void> {
  const where = `"${slot.owner}.${slot.name}"`;
  const help = 'in service/domains/<domain>/probes.ts: see service/access/README.md';
  assert.ok(kindsFor(slot).length > 0, `No kind of id takes ${where}. Add one ${help}`);
  for (const kind of kindsFor(slot)) {
    const owner = kind.of ?? 'sam';
    const missing = `${owner} has no row for ${where} (${kind.sql}). Name or make one ${help}`;
    // Without this check, a missing row would silently skip the comparisons for this kind.
    assert.ok(idOf(db, kind, owner, slot) !== undefined, missing);
    // Each pair is a caller and the owner of the requested id. For an id of `sam`, these are
    // `thousand` and nobody asking for his, and `sam` asking for one of `thousand`.
    const pairs = [
      [OTHER, owner],
      [null, owner],
      ['sam', owner === 'sam' ? OTHER : owner],
    ] as const;
    for (const [as, watched] of isOwned(kind) ? pairs : []) {
      const value = idOf(db, kind, watched, slot);
      if (value !== undefined) await tryForeignId(call, { as, watched, slot, value });
    }
  }
}

for (const call of callsOf(schema)) {
  test(call.name, async (context) => {
    const plain = await send(call, { as: 'sam', watched: OTHER });
    const [error] = plain.errors ?? [];
    // GraphQL rejects variables of the wrong type with such a message before it runs any resolver,
    // so the call would test nothing.
    assert.doesNotMatch(
      error?.message ?? '',
      /^Variable /,
      `Fix the values in probes.ts: ${error?.message}`,
    );
    const atFault = error?.extensions?.fieldValidationErrors ?? {};
    // Looks only at kinds without `of`, whose sample belongs to `sam`.
    const unfit = call.slots.find(
      (slot) =>
        isId(slot) && kindsFor(slot).some(({ of }) => !of) && atFault[slot.name] === 'Not found',
    );
    // If the call refuses even `sam`'s own id, its refusal of another user's id proves nothing.
    assert.ok(
      !unfit,
      `The sample for "${unfit?.name}" is not one of sam's own: fix the domain's probes.ts`,
    );
    // Other refusals do not fail the test, but the diagnostic shows that the call did not succeed
    // with its samples.
    if (error) context.diagnostic(`${call.name} refuses the made-up input: ${error.message}`);

    if (call.isRoot) {
      const reply = await send(call, { as: null, watched: 'sam' });
      assert.doesNotMatch(JSON.stringify(reply.data ?? null), /_sam|sam@|Okafor/);
    }
    for (const slot of call.slots) {
      if (isId(slot)) await tryIds(call, slot);
      // The reply is not used, because both a refusal and a success are fine here. Only the checks
      // in `send` decide.
      for (const value of HOSTILE[slot.scalar] ?? []) {
        await send(call, { as: 'sam', watched: OTHER, slot, value });
      }
    }
  });
}
