import type { Route } from '~/navigation/helpers/Route';
import type { ParamsOf } from '~/navigation/helpers/RouteParams';
import type { Step, Stop } from './Stop.ts';

// Node runs the tour tables directly and cannot load the app's code. So this file imports only
// types from the app.
type RouteName = `${Route}`;
type Params<Name extends RouteName> = ParamsOf<(typeof Route)[Name]>;

export type Tour = { [Name in RouteName]?: Stop<Params<Name>> };

/** Opens a route of the current navigator, or of a navigator that contains it. */
export const open = <Name extends RouteName>(
  route: Name,
  ...[params]: undefined extends Params<Name> ? [params?: Params<Name>] : [params: Params<Name>]
): Step => ({ open: route, params: params as object | undefined });

/**
 * Presses the first control with this text or accessible name. Ignores screens that lie behind
 * another one.
 */
export const press = (name: string | RegExp): Step => ({ press: name });

export const hold = (name: string | RegExp): Step => ({ hold: name });

/** Swipes the row with this text to the left, which reveals the row's actions. */
export const swipe = (name: string | RegExp): Step => ({ swipe: name });

/**
 * Lifts the element with this name and holds it over the next one in the list, without dropping it.
 */
export const drag = (name: string | RegExp): Step => ({ drag: name });

export const fill = (label: string | RegExp, text: string): Step => ({ fill: label, text });

/** Follows a link such as `/dashboard/transactions`. */
export const link = (path: string): Step => ({ link: path });

/** Waits for a text, and scrolls to it. */
export const see = (text: string | RegExp): Step => ({ see: text });

/** An empty function for routes that need a callback. */
export const nothing = async (): Promise<void> => {};
