/*
 * Builds one partner card-list address for each key of `LISTINGS`, mapped to an empty object.
 */
import type { Probes } from '../../domain.ts';
import { LISTINGS } from './routes.ts';

export default {
  addresses: () =>
    Object.fromEntries(
      Object.keys(LISTINGS).map((listing) => [`/www/partners/cards/t?lid=${listing}`, {}]),
    ),
} satisfies Probes;
