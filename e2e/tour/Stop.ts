type Name = string | RegExp;

/** Plain data, so that a browser and Android's test renderer can both follow it. */
export type Step =
  | { open: string; params?: object }
  | { press: Name }
  | { hold: Name }
  | { swipe: Name }
  | { drag: Name }
  | { fill: Name; text: string }
  | { link: string }
  | { see: Name };

/** The local service, for what a stop has to look up or arrange before the app starts. */
export interface Backstage {
  /** Runs a query or mutation as the stop's user, and answers its data. */
  // A table names the few fields that it reads.
  // oxlint-disable-next-line typescript/no-explicit-any
  ask: (document: string, variables?: object) => Promise<any>;
  /** Calls a test control or any other address of the service. */
  service: (method: string, route: string, body?: object) => Promise<unknown>;
}

export type Given<Value> = Value | ((backstage: Backstage) => Value | Promise<Value>);

export interface Visit<Params = object> {
  /** Who is signed in: sam@example.com if left out, nobody if null. */
  user?: string | null;
  /** Experiment to variant, without the experiment's name in front: `{ 'watch-lists-rc1': 'off' }`. */
  variants?: Record<string, string>;
  /** What the browser pretends about the device: see `testDevice`. */
  device?: object;
  /** The route is opened with these. Callbacks among them arrive as functions that do nothing. */
  params?: Given<Params>;
  /** What leads there, in place of opening the route directly. */
  steps?: Given<Step[]>;
  /** Reaching it changes the user's data, so it comes after those that don't. */
  changesData?: boolean;
  /** What others change would be in its way: it gets a household that nobody has changed. */
  isAlone?: boolean;
  /** What it leaves behind can't be brought back: the app starts anew after it. */
  leavesTraces?: boolean;
  /** What moves there looks different from what stands still, so motion is on. */
  moves?: boolean;
  /** The screen's purpose is to show that something is under way. */
  isWaiting?: boolean;
  /** Tells several visits of one route apart. */
  name?: string;
}

/** A route with nothing of its own to look at: it holds other routes, or only leads on. */
export type Passage = { hosts: string } | { forwards: string };

export type Stop<Params = object> = Visit<Params> | Visit<Params>[] | Passage;
