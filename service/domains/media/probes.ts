/*
 * Supplies two video addresses: a library video with a byte range, and another without one.
 */
import type { Probes } from '../../domain.ts';
import { video } from '../learning/library/video.ts';

export default {
  addresses: () => ({
    [`/static/videos/${video.slug}.webm`]: { range: 'bytes=0-99' },
    '/static/videos/none.webm': { range: '' },
  }),
} satisfies Probes;
