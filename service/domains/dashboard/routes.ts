/*
 * Serves a sample page for each partner offer, and the videos about widgets.
 */
import { readFile } from 'node:fs/promises';
import { partnerPage } from '../../pages/partnerPage.ts';
import type { Route } from '../../service.ts';
import { OFFERS } from './offers.ts';

/**
 * These paths must match the links that `offersOf` builds from the same `page`.
 */
const offerPages = OFFERS.map(({ page, title }): Route => ({
  method: 'GET',
  path: `/www/offers/${page}`,
  handler: () =>
    partnerPage({
      title,
      text: 'This is a sample offer. The partner’s own page would open here.',
    }),
}));

const videos = ['add-widgets-light.mp4', 'add-widgets-dark.mp4'].map((name): Route => ({
  method: 'GET',
  path: `/static/videos/${name}`,
  // Reads the file on each request, from the folder next to this module.
  handler: async () => ({
    headers: { 'content-type': 'video/mp4' },
    body: await readFile(new URL(`videos/${name}`, import.meta.url)),
  }),
}));

export default [...offerPages, ...videos];
