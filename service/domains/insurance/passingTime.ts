/*
 * Uses requests as the occasion to send an email about finished quotes, because no timer does so.
 */
import type { PassingTime } from '../../domain.ts';
import { mailWhenReady } from './links.ts';

export default { onRequest: ({ context }) => mailWhenReady(context) } satisfies PassingTime;
