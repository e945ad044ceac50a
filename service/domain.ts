import type { DatabaseSync } from 'node:sqlite';
import type { ServiceContext } from './context.ts';

// Types for the default exports of a domain's files. `docs/add-a-domain.md` has an example of each.

/** A user on a certain day. In `context`, this user is signed in, and the clock shows that day. */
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
  /**
   * Creates the user's own data at their first request. Runs before the `additions` of all domains.
   */
  make?(sample: UserDay): void;
}

/** The default export of `samples.ts`. */
export interface Samples {
  /** Domains whose additions must run before this domain's. */
  after?: string[];
  /**
   * Inserts rows that all users share, such as the standard categories. An update of the service
   * replaces stored rows that have the same ids.
   */
  catalog?(db: DatabaseSync): void;
  /**
   * The sample users by name. For example, the user `payday` signs in as `payday@example.com` and
   * has the id `user_payday`.
   */
  users?: Record<string, SampleUser>;
  /**
   * Functions that add this domain's data to a sample user, by the user's name or for `everyone`.
   */
  additions?: Record<string, (sample: UserDay) => void>;
}

/**
 * The default export of `passingTime.ts`: the jobs that a domain runs for each day or before each
 * request.
 */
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
   * Does work that is due at a certain time. Runs before each request of the user, so it must be
   * fast. Another process can do the same work, so check inside the transaction whether it is still
   * due.
   */
  onRequest?(now: UserDay): void;
}

export interface Experiment {
  variants: string[];
  /** The variant of all users except those in `users`. Defaults to "off". */
  everyone?: string;
  /** Maps the names of sample users to their variants. */
  users?: Record<string, string>;
  /**
   * Maps a variant to texts that replace the app’s own, such as a card’s title (`value`) and
   * description (`value2`).
   */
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
 * The default export of `nodes.ts`. For example, its function `alert` finds the object for an id
 * that begins with `alert_`. Each function must return only the caller’s own objects.
 */
export type Nodes = Record<
  string,
  (context: ServiceContext, id: string) => { __typename: string } | null | undefined
>;

export interface IdKind {
  /**
   * A query for ids of this kind. In place of a `?`, the tests insert the id of the user who must
   * own the row.
   */
  sql: string;
  /**
   * Other arguments that take this kind of id, such as `UpdateJarInput.id`. For the kind `jar`, the
   * tests already know `jarId`, `jarIds`, `jarNodeId` and `jar_id`.
   */
  names?: string[];
  /** The sample user who has such an id. Defaults to `sam`. */
  of?: string;
}

/**
 * The default export of `probes.ts`: values that the tests in `access/` and `record/` send to this
 * domain’s API.
 */
export interface Probes {
  ids?: Record<string, IdKind>;
  /**
   * Adds data to the sample user `sam` before the tests, such as an open cancellation. Without such
   * data, some fields would return nothing, or only defaults.
   */
  prepare?(context: ServiceContext): void;
  /** Arguments that are named like ids, but do not refer to a row. */
  notIds?: string[];
  /**
   * Pages that the tests cannot find, because no response, email or other page links to them. Maps
   * each page’s address to the headers to send.
   */
  addresses?(context: ServiceContext): Record<string, Record<string, string>>;
  /**
   * POST requests that the tests cannot find, because the app sends them, not a form on a page.
   * Each consists of an address and the fields to send.
   */
  posts?(context: ServiceContext): [string, Record<string, unknown>][];
  /**
   * Maps an argument, such as `cents` or `AddJarInput.cents`, to a valid value. Needed if the
   * service refuses a made-up one. If the value depends on the user, give a function that returns
   * it.
   */
  values?: Record<string, unknown>;
  /**
   * Texts that the tests also try for an argument, because the code treats them specially. An
   * example is "saving" for `UpdateAccountInput.customType`.
   */
  words?: Record<string, string[] | ((db: DatabaseSync, userId: string) => string[])>;
}
