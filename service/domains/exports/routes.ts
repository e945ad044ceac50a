/*
 * Answers an export link by looking up its token and sending the stored text as a CSV attachment
 * that must not be cached.
 */
import type { Answer, RestRequest, Route } from '../../service.ts';
import { findExport } from './findExport.ts';

function download({ service, params }: RestRequest): Answer {
  const content = findExport(service.db, params['token'] ?? '');
  // Unknown and expired tokens both give undefined, so they get the same answer.
  if (content === undefined) {
    return {
      status: 404,
      headers: { 'content-type': 'text/plain; charset=utf-8' },
      body: 'This link is no longer valid. Export your transactions again in the app.',
    };
  }
  return {
    headers: {
      'content-type': 'text/csv; charset=utf-8',
      'content-disposition': 'attachment; filename="transactions.csv"',
      'cache-control': 'no-store',
    },
    body: content,
  };
}

const routes: Route[] = [{ method: 'GET', path: '/exports/:token', handler: download }];

export default routes;
