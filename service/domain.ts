import type { DatabaseSync } from 'node:sqlite';
import type { ServiceContext } from './context.ts';

// What a domain's files export by default. `docs/add-a-domain.md` has an example of each.

/** One user on one day. The context is theirs, so a domain's own rules can be called with it. */
export interface UserDay {
  db: DatabaseSync;
  userId: string;
  today: string;
  context: ServiceContext;
}

export interface SampleUser {
  name: string;
  /** The day on which they signed up; today if left out. */
  since?(today: string): string;
  /** By experiment; holds over what the experiment itself says. */
  variants?: Record<string, string>;
  /** Runs when they are first used, before what other domains add. */
  make?(sample: UserDay): void;
}

/** `samples.ts` */
export interface Samples {
  /** Domains whose additions have to be there first. */
  after?: string[];
  /** Rows that all users share. A new version's take the place of those with the same id. */
  catalog?(db: DatabaseSync): void;
  /** `payday` signs in as payday@example.com and has the id `user_payday`. */
  users?: Record<string, SampleUser>;
  /** What this domain adds to a sample user, by their name or for `everyone`. */
  additions?: Record<string, (sample: UserDay) => void>;
}

/** `passingTime.ts` */
export interface PassingTime {
  /** Domains that go first. The banks' transactions of the day are there in any case. */
  after?: string[];
  /**
   * Once per user for each day after their first, in order, in one transaction with the rest. Who was
   * away for weeks lives through them all on the day `present`.
   */
  onDay?(day: UserDay, present: string): void;
  /**
   * Before each of the user's requests, for what is due by the second. Has to be cheap. Another service
   * on the same file may be at it too: what is due is asked for again within the transaction.
   */
  onRequest?(now: UserDay): void;
}

export interface Experiment {
  variants: string[];
  /** What users get who aren't named below; "off" if left out. */
  everyone?: string;
  /** By the name of the sample user. */
  users?: Record<string, string>;
  /** By variant: what it puts in place of the app's own texts. */
  texts?: Record<string, { value?: string; value2?: string }>;
}

/** `experiments.ts` */
export type Experiments = Record<string, Experiment>;

/** `controls.ts`: `POST /test/<domain>/<name>`, run as the `user` whom the body names. */
export type Controls = Record<
  string,
  (context: ServiceContext, fields: Record<string, unknown>) => unknown
>;

/** `nodes.ts`: what `node(id)` finds, by the id's first word. Only ever the caller's own. */
export type Nodes = Record<
  string,
  (context: ServiceContext, id: string) => { __typename: string } | null | undefined
>;

export interface IdKind {
  /** Answers one id. Its `?`, if it has one, is the user whose row it has to be. */
  sql: string;
  /**
   * Further arguments that take it. The kind `jar` is found by itself in `jarId`, `jarIds`,
   * `jarNodeId` and `jar_id`. A bare `id` is named with its input or field: `UpdateJarInput.id`.
   */
  names?: string[];
  /** The sample user who has one, where that isn't sam. */
  of?: string;
}

/** `probes.ts`: what `access/access.test.ts` needs in order to try this domain's fields. */
export interface Probes {
  ids?: Record<string, IdKind>;
  /** Gives sam what only comes about by using the app: other values than those that all begin with. */
  prepare?(context: ServiceContext): void;
  /** Arguments that look like ids but name no row. */
  notIds?: string[];
  /** Own addresses, with the headers that they need, to which no answer and no page leads. */
  addresses?(context: ServiceContext): Record<string, Record<string, string>>;
  /** What the app itself posts, and no form on a page: an address and its fields. */
  posts?(context: ServiceContext): [string, Record<string, unknown>][];
  /**
   * By argument, with or without its input's name, where a made-up value would be refused. A function
   * makes what has to be signed for its user, or stands in one of their rows.
   */
  values?: Record<string, unknown>;
  /** By input and argument: texts that lead to something else than any other text would. */
  words?: Record<string, string[] | ((db: DatabaseSync, userId: string) => string[])>;
}
