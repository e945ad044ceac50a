/*
 * Gives two font addresses to probe, each with an empty object.
 */
import type { Probes } from '../domain.ts';

export default {
  addresses: () => ({ '/static/fonts/inter-medium.ttf': {}, '/static/fonts/none.ttf': {} }),
} satisfies Probes;
