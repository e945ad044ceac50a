/*
 * Serves the offers' pictures, and a sample page for each offer without a modal. Both follow from
 * the offer list, so a new offer needs no route of its own.
 */
import { readFileSync } from 'node:fs';
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Route } from '../../service.ts';
import { OFFERS } from './offers.ts';

const PICTURES = new Set(
  OFFERS.flatMap(({ slug }) => ['', '@2x', '@3x'].map((scale) => `${slug}${scale}.png`)),
);

const routes: Route[] = [
  {
    method: 'GET',
    path: '/static/credit-offers/:name',
    handler: ({ params: { name = '' } }) =>
      PICTURES.has(name)
        ? {
            headers: { 'content-type': 'image/png', 'cache-control': 'max-age=86400' },
            body: readFileSync(new URL(`pictures/${name}`, import.meta.url)),
          }
        : { status: 404, json: { message: 'Not found' } },
  },
  ...OFFERS.filter(({ modal }) => !modal).map(({ slug, title }): Route => ({
    method: 'GET',
    path: `/www/credit-offers/${slug}`,
    // Of two titles, the page shows the one for good scores.
    handler: () =>
      hostedPage({
        brand: 'Sample partner',
        title: [title].flat()[0]!,
        text: 'This page stands in for a partner’s. The offer is made up, and you can’t apply for anything here.',
      }),
  })),
];

export default routes;
