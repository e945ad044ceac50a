/*
 * Serves the hosted pages for feature requests and invitations. The app first asks for an address
 * with its signed-in identity, and `giveAddress` signs the user id and the expiry into it.
 * `showBoard` needs no session: it computes the signature again from the address and compares the
 * two. Both must therefore use the same `signature` function.
 */
import { timingSafeEqual } from 'node:crypto';
import { sign } from '../../auth/secrets.ts';
import { unauthorized } from '../../auth/unauthorized.ts';
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';

const BOARD = '/www/feature-requests';
const ADDRESS_LASTS_MS = 5 * 60_000;

/**
 * The JSON array keeps a clear border between user id and expiry, so different pairs never give
 * the same text. The prefix ties the signature to this board.
 */
const signature = ({ service }: RestRequest, userId: string, until: string) =>
  sign(service.db, `board:${JSON.stringify([userId, until])}`);

const notFound = (): Answer => ({
  ...hostedPage({
    brand: 'Velmor Money',
    title: 'Page not found',
    text: 'We couldn’t open this page. Please go back and try again.',
  }),
  status: 404,
});

/**
 * Returns a signed address that opens the board for feature requests. It does not contain the
 * user's session, because others could find the address in the web view's history.
 */
function giveAddress(request: RestRequest): Answer {
  const { userId } = request.identity;
  if (!userId) return unauthorized;
  const until = String(Date.now() + ADDRESS_LASTS_MS);
  const query = new URLSearchParams({
    user: userId,
    until,
    key: signature(request, userId, until),
  });
  return { json: { url: `${request.origin}${BOARD}?${query.toString()}` } };
}

function showBoard(request: RestRequest): Answer {
  // A missing parameter reads as an empty string, so it takes the normal path to a 404.
  const read = (name: string) => request.query.get(name) ?? '';
  const given = Buffer.from(read('key'));
  const expected = Buffer.from(signature(request, read('user'), read('until')));
  // The length must be compared first, because `timingSafeEqual` throws when the buffers differ in
  // length.
  const isValid =
    given.length === expected.length &&
    timingSafeEqual(given, expected) &&
    Number(read('until')) > Date.now();
  // The user is looked up only after the address proves valid. A user deleted since then also gets
  // the 404.
  const user =
    isValid &&
    request.service.db.prepare('SELECT first_name FROM users WHERE id = ?').get(read('user'));
  if (!user) return notFound();
  return hostedPage({
    brand: 'Feature requests',
    title: `Hi, ${user['first_name'] as string}`,
    text: 'This is a sample board. The place to suggest features and vote on them would open here.',
  });
}

/**
 * Returns a handler for a fixed title. The handler ignores the request, so any referral code shows
 * the same page.
 */
const showInvitation = (title: string) => (): Answer =>
  hostedPage({
    brand: 'Velmor Money',
    title,
    text: 'One calm place for your money. See every subscription, know what you spend, and save without thinking about it.',
    // Opens the app’s first page, where the user can sign up.
    form: { action: '/', method: 'get', hidden: {}, fields: [], button: 'Create an account' },
  });

export default [
  { method: 'GET', path: '/www/share', handler: showInvitation('Meet Velmor Money') },
  {
    method: 'GET',
    path: '/www/refer/:code',
    handler: showInvitation('A friend invited you to Velmor Money'),
  },
  { method: 'GET', path: '/client-api/auth/canny/token', handler: giveAddress },
  { method: 'GET', path: BOARD, handler: showBoard },
  { method: 'GET', path: '/www/404', handler: notFound },
] satisfies Route[];
