import type { Answer, RestRequest, Route } from '../../service.ts';
import { drawLogo } from './drawLogo.ts';

function logo({ params }: RestRequest): Answer {
  const [, slug = ''] = /^([a-z0-9_-]+)\.svg$/.exec(params['name'] ?? '') ?? [];
  const picture = drawLogo(slug);
  if (!picture) return { status: 404, json: { status: 'error', message: 'Not found' } };
  return {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
    body: picture,
  };
}

const routes: Route[] = [{ method: 'GET', path: '/static/logos/:name', handler: logo }];

export default routes;
