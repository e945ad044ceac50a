type Name = string | RegExp;

/**
 * A step on the way to a screen. The tour, which opens every screen of the app, consists of such
 * steps. They are plain data, because both a browser and Android's test renderer carry them out.
 */
export type Step =
  | { open: string; params?: object }
  | { press: Name }
  | { hold: Name }
  | { swipe: Name }
  | { drag: Name }
  | { fill: Name; text: string }
  | { link: string }
  | { see: Name };

/**
 * Access to the local service. A stop of the tour uses it to find or prepare data before the app
 * starts.
 */
export interface ServiceAccess {
  /** Sends a query or mutation as the signed-in user, and returns its data. */
  // Returns `any`, because each caller knows the fields that its own query returns.
  // oxlint-disable-next-line typescript/no-explicit-any
  ask: (document: string, variables?: object) => Promise<any>;
  /** Sends a request to any address of the service, such as `/test/controls`. */
  service: (method: string, route: string, body?: object) => Promise<unknown>;
}

export type Given<Value> = Value | ((backstage: ServiceAccess) => Value | Promise<Value>);

export interface Visit<Params = object> {
  /** The user who is signed in. Defaults to `sam@example.com`. If null, nobody is signed in. */
  user?: string | null;
  /**
   * The variant to use for each experiment. For example, `{ 'watch-lists-rc1': 'off' }` selects the
   * variant `watch-lists-rc1_off`.
   */
  variants?: Record<string, string>;
  /**
   * Settings of the simulated device, such as its biometrics. The type `TestDevice` lists them all.
   */
  device?: object;
  /**
   * The parameters of the route. A browser receives them as JSON, so functions in them work only in
   * the Android tests.
   */
  params?: Given<Params>;
  /** The steps that lead to the screen. If missing, the route is opened directly. */
  steps?: Given<Step[]>;
  /** Whether the steps change the user's data. Such visits come after all others. */
  changesData?: boolean;
  /** Whether the visit needs sample data that no other visit has changed. */
  isAlone?: boolean;
  /**
   * Whether the visit changes the app in a way that cannot be undone, so that the app has to
   * restart afterwards.
   */
  leavesTraces?: boolean;
  /** Turns animations on, for screens that look different with them. */
  moves?: boolean;
  /**
   * Whether the screen is meant to keep loading. The tour reports any other screen that stays empty
   * or keeps showing a loader.
   */
  isWaiting?: boolean;
  /** Distinguishes several visits to the same route. */
  name?: string;
}

/**
 * A route that the tour does not visit, because it only contains other routes or leads to another
 * screen.
 */
export type Passage = { hosts: string } | { forwards: string };

export type Stop<Params = object> = Visit<Params> | Visit<Params>[] | Passage;
