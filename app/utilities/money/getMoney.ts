/*
 * Rounds down to whole cents, also below zero: -12.1 becomes -13.
 */
import { makeOpaque } from './makeOpaque';
import type { Money } from './Money';

export const getMoney = ({ fromNumber }: { fromNumber: number }): Money =>
  makeOpaque<Money>(Math.floor(fromNumber));
