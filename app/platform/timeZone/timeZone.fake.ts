/*
 * Keeps tests in one time zone, unless they script a change.
 */
import { createFake } from '../testing/createFake';
import type { TimeZone } from './types';

export const timeZone = createFake<TimeZone>(() => ({ hasChanged: () => false }));
