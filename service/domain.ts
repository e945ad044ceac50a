import type { DatabaseSync } from 'node:sqlite';
import type { ServiceContext } from './context.ts';

// The default exports of a domain's files. `docs/add-a-domain.md` has an example of each.

/**
 * A user on a certain day. `context` belongs to this user, so a domain can call its own functions
 * with it.
 */
export interface UserDay {
  db: DatabaseSync;
  userId: string;
  today: string;
  context: ServiceContext;
}

export interface SampleUser {
  name: string;
  /** Returns the day on which the user signed up. Defaults to today. */
  since?(today: string): string;
  /** The user's variants by experiment. They override those that the experiment itself lists. */
  variants?: Record<string, string>;
  /** Creates the user's data at the first use, before other domains add theirs. */
  make?(sample: UserDay): void;
}

/** The default export of `samples.ts`. */
export interface Samples {
  /** Domains whose additions must run before this domain's. */
  after?: string[];
  /**
   * Inserts rows that all users share. After an update, they replace the former version's rows with
   * the same ids.
   */
  catalog?(db: DatabaseSync): void;
  /**
   * The sample users by name. `payday` signs in as `payday@example.com` and has the id
   * `user_payday`.
   */
  users?: Record<string, SampleUser>;
  /**
   * Functions that add this domain's data to a sample user, by the user's name or for `everyone`.
   */
  additions?: Record<string, (sample: UserDay) => void>;
}

/** The default export of `passingTime.ts`: the domain's daily jobs. */
export interface PassingTime {
  /** Domains whose jobs must run before this domain's. The banks always run first. */
  after?: string[];
  /**
   * Runs once for each day after the user's first day, in the same transaction as the jobs of the
   * other domains. While missed days are simulated, `day` is in the past, and `present` is the real
   * date.
   */
  onDay?(day: UserDay, present: string): void;
  /**
   * Runs before each request of the user, for work that is due at a certain time. Must be fast.
   * Check again inside the transaction whether the work is due, because another service on the same
   * file may do it, too.
   */
  onRequest?(now: UserDay): void;
}

export interface Experiment {
  variants: string[];
  /** The variant of all users except those in `users`. Defaults to "off". */
  everyone?: string;
  /** The variants of sample users, by name. */
  users?: Record<string, string>;
  /** Texts that replace the app's own texts, by variant. */
  texts?: Record<string, { value?: string; value2?: string }>;
}

/** The default export of `experiments.ts`. */
export type Experiments = Record<string, Experiment>;

/**
 * The default export of `controls.ts`. `POST /test/<domain>/<name>` calls one of these functions
 * for the `user` in the request's body.
 */
export type Controls = Record<
  string,
  (context: ServiceContext, fields: Record<string, unknown>) => unknown
>;

/**
 * The default export of `nodes.ts`: functions that find an object for `node(id)`, by the first word
 * of the id. They must return only the caller's own objects.
 */
export type Nodes = Record<
  string,
  (context: ServiceContext, id: string) => { __typename: string } | null | undefined
>;

export interface IdKind {
  /**
   * Selects an id of this kind. If the query has a `?`, that is the id of the user who must own the
   * row.
   */
  sql: string;
  /**
   * Further arguments that take this kind of id. The kind `jar` includes `jarId`, `jarIds`,
   * `jarNodeId` and `jar_id` automatically. Name a plain `id` with its input or field:
   * `UpdateJarInput.id`.
   */
  names?: string[];
  /** The sample user who has such an id. Defaults to `sam`. */
  of?: string;
}

/**
 * The default export of `probes.ts`: values with which the tests in `access/` and `record/` can
 * call this domain's fields.
 */
export interface Probes {
  ids?: Record<string, IdKind>;
  /**
   * Adds data to the sample user `sam` before the tests, such as an open cancellation. Otherwise,
   * some fields would return nothing, or only defaults.
   */
  prepare?(context: ServiceContext): void;
  /** Arguments that are named like ids, but do not refer to a row. */
  notIds?: string[];
  /**
   * Addresses of this domain that the tests cannot find, because no response and no page links to
   * them. Each has the headers that it needs.
   */
  addresses?(context: ServiceContext): Record<string, Record<string, string>>;
  /**
   * POST requests that the tests cannot find, because the app sends them, not a form on a page.
   * Each has an address and its fields.
   */
  posts?(context: ServiceContext): [string, Record<string, unknown>][];
  /**
   * Valid values for arguments that refuse a made-up value. The keys are names, such as `cents` or
   * `AddJarInput.cents`. Use a function if the value must be signed for the user or come from one
   * of their rows.
   */
  values?: Record<string, unknown>;
  /**
   * Texts that the tests also try for an argument, because the code treats them specially. An
   * example is "saving" for `UpdateAccountInput.customType`.
   */
  words?: Record<string, string[] | ((db: DatabaseSync, userId: string) => string[])>;
}
