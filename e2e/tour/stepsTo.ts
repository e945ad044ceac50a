import type { Backstage, Given, Step, Visit } from './Stop.ts';

const resolve = async <Value>(given: Given<Value>, backstage: Backstage): Promise<Value> =>
  typeof given === 'function' ? (given as (backstage: Backstage) => Value)(backstage) : given;

/** Returns the steps from the start of the app to the screen of this visit. */
export const stepsTo = async (route: string, { steps, params }: Visit, backstage: Backstage) =>
  steps
    ? await resolve(steps, backstage)
    : [{ open: route, params: await resolve(params, backstage) } satisfies Step];
