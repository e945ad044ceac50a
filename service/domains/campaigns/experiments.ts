/*
 * Declares the experiment for content card polling, with two variants.
 */
import type { Experiments } from '../../domain.ts';

export default { 'content-card-polling': { variants: ['off', 'on'] } } satisfies Experiments;
