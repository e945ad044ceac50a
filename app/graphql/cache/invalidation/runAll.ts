/*
 * Combines updaters into one that calls them in order, each with the same arguments.
 */
import type { UpdateResolver } from '@urql/exchange-graphcache';

export const runAll =
  (...updaters: UpdateResolver[]): UpdateResolver =>
  (...call) =>
    updaters.forEach((update) => update(...call));
