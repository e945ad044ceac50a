/*
 * Serves two plain sample pages: one for an offer, found by the id in its path, and one that
 * stands in for the store. Both handlers build their answer with `hostedPage`, and the exported
 * list ties them to the shared path constants.
 */
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { findOffer } from './offers.ts';
import { OFFER_PATH, STORE_PATH } from './pages.ts';

function offerPage({ params }: RestRequest): Answer {
  const offer = findOffer(params['id'] ?? '');
  // An id that matches no offer gets a readable 404 page.
  if (!offer) return hostedPage({ status: 404, title: 'This offer has ended' });
  return hostedPage({
    brand: 'Sample page: not a real offer or application',
    title: offer.name,
    text: offer.message,
  });
}

const storePage = (): Answer =>
  hostedPage({
    brand: 'Sample page',
    title: 'Your store subscriptions',
    text: 'This page stands in for the store, where you would see and cancel what you bought there.',
  });

export default [
  { method: 'GET', path: `${OFFER_PATH}/:id`, handler: offerPage },
  { method: 'GET', path: STORE_PATH, handler: storePage },
] satisfies Route[];
