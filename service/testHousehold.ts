import assert from 'node:assert/strict';
import {
  execute,
  parse,
  validate,
  type DocumentNode,
  type ExecutionResult,
  type GraphQLError,
} from 'graphql';
import { DateTime } from 'luxon';
import { createUser } from './auth/users.ts';
import { catchUp } from './catchUp.ts';
import { contextFor, type ServiceContext, type Surroundings } from './context.ts';
import { openDatabase } from './openDatabase.ts';
import { buildServiceSchema } from './schema.ts';
import type { Mail } from './service.ts';
import { TestControls } from './testControls.ts';
import './testEvening.ts';

const schema = await buildServiceSchema();

/** The queries that are already parsed and checked, by their text. */
const documents = new Map<string, DocumentNode>();

function documentOf(source: string): DocumentNode | readonly GraphQLError[] {
  const known = documents.get(source);
  if (known) return known;
  const document = parse(source);
  const errors = validate(schema, document);
  if (errors.length > 0) return errors;
  documents.set(source, document);
  return document;
}

/**
 * Copies of databases that already contain a user's sample data. Copying one is much faster than
 * creating the data again.
 */
const images = new Map<string, Uint8Array>();

/**
 * Opens a database for tests, and sets its clock to 9 p.m. on `today`. The tests send their queries
 * without HTTP.
 */
export function openTestHousehold(today = DateTime.local().toISODate(), path = ':memory:') {
  const db = openDatabase(path, { today });
  const mail: Mail[] = [];
  const controls = new TestControls();
  const surroundings: Surroundings = {
    db,
    controls,
    address: 'http://localhost:4000',
    sendMail: (sent) => void mail.push(sent),
  };
  let now: DateTime = DateTime.fromISO(`${today}T21:00:00`);

  const countWrites = () => db.prepare('SELECT total_changes() AS count').get()!['count'];
  const writesWhenNew = countWrites();
  let isUsed = path !== ':memory:';

  function catchUpAtFirst(context: ServiceContext): void {
    isUsed = true;
    if (countWrites() !== writesWhenNew) return catchUp(context);
    const key = `${today} ${now.toISO()} ${context.userId}`;
    const image = images.get(key);
    if (image) return db.deserialize(image);
    catchUp(context);
    if (mail.length === 0) images.set(key, db.serialize());
  }

  /**
   * Simulates the days since a user's last request, and returns the context of a new request. `sam`
   * means `user_sam`, and null means that nobody is signed in.
   */
  function contextOf(name: string | null): ServiceContext {
    const context = contextFor(surroundings, name && `user_${name}`, () => now);
    if (name) (isUsed ? catchUp : catchUpAtFirst)(context);
    return context;
  }

  function as(name: string | null) {
    async function answer(source: string, variables: object = {}): Promise<ExecutionResult> {
      const document = documentOf(source);
      if (!('kind' in document)) return { errors: document };
      const contextValue = contextOf(name);
      return execute({ schema, document, variableValues: { ...variables }, contextValue });
    }
    contextOf(name);
    return {
      answer,
      // oxlint-disable-next-line typescript/no-explicit-any -- each test knows the type of its response
      async ask(source: string, variables?: object): Promise<any> {
        const { data, errors } = await answer(source, variables);
        assert.deepEqual(errors ?? [], []);
        // Converts the response to plain objects, because `deepEqual` finds GraphQL's own objects
        // different from literals.
        return JSON.parse(JSON.stringify(data));
      },
      /**
       * Returns the code of the first error, or its message if it has no code. Returns null if
       * there is no error.
       */
      async refusal(source: string, variables?: object) {
        const [error] = (await answer(source, variables)).errors ?? [];
        return error ? (error.extensions['code'] ?? error.message) : null;
      },
    };
  }

  return {
    db,
    schema,
    controls,
    mail,
    contextOf,
    as,
    /** Adds a user without any data, with the id `user_<name>`. */
    addUser(name: string) {
      const user = { id: `user_${name}`, email: `${name}@example.com`, name: 'Ada Byron' };
      createUser(db, { ...user, createdAt: now.toUTC().toISO()! });
      return as(name);
    },
    /**
     * Sets the clock to 9 p.m. on a day, or to an exact time. The days in between are simulated at
     * each user's next request.
     */
    moveTo(time: string) {
      now = DateTime.fromISO(time.includes('T') ? time : `${time}T21:00:00`);
    },
  };
}
