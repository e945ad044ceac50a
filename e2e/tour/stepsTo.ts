import type { ServiceAccess, Given, Step, Visit } from './Stop.ts';

const resolve = async <Value>(given: Given<Value>, backstage: ServiceAccess): Promise<Value> =>
  typeof given === 'function' ? (given as (backstage: ServiceAccess) => Value)(backstage) : given;

/** Returns the steps from the start of the app to the screen of this visit. */
export const stepsTo = async (route: string, { steps, params }: Visit, backstage: ServiceAccess) =>
  steps
    ? await resolve(steps, backstage)
    : [{ open: route, params: await resolve(params, backstage) } satisfies Step];
