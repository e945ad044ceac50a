import { hostedPage } from '../../pages/hostedPage.ts';
import type { Route } from '../../service.ts';

const routes: Route[] = [
  {
    method: 'GET',
    path: '/www/help/en/articles/:id',
    handler: () =>
      hostedPage({
        brand: 'Velmor Money Help',
        title: 'This article isn’t written yet',
        text: 'The help centre of the local service holds no articles so far.',
      }),
  },
];

export default routes;
