/*
 * Serves the drawn logos and a sample page for resetting a provider's password. Neither handler
 * looks at who is asking.
 */
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { drawLogo } from './drawLogo.ts';

function logo({ params }: RestRequest): Answer {
  // Accepts names such as `hello-fresh.svg`; uppercase letters or slashes don't match.
  const [, slug = ''] = /^([a-z0-9_-]+)\.svg$/.exec(params['name'] ?? '') ?? [];
  const picture = drawLogo(slug);
  if (!picture) return { status: 404, json: { status: 'error', message: 'Not found' } };
  // Browsers and proxies may keep a logo for a day, so a changed color can show up late.
  return {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
    body: picture,
  };
}

const resetPassword = (): Answer =>
  hostedPage({
    title: 'Reset your password',
    text: 'This page stands in for the provider’s own. Its sample sign-in takes any password but “wrong”.',
  });

const routes: Route[] = [
  { method: 'GET', path: '/www/providers/:slug/reset-password', handler: resetPassword },
  { method: 'GET', path: '/static/logos/:name', handler: logo },
];

export default routes;
