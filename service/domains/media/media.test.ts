/*
 * Calls the route handlers directly, without a server, to check which pictures are found and which
 * bytes of a video are returned.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { RestRequest } from '../../service.ts';
import { campaignCards } from '../campaigns/campaignCards.ts';
import { ITEMS } from '../learning/items.ts';
import routes from './routes.ts';

/**
 * Takes the handlers by position, so the order of the array in routes.ts matters here.
 */
const [pictures, videos] = routes;
const get = async (route: typeof pictures, name: string, range?: string) =>
  route!.handler({ params: { name }, headers: { range } } as unknown as RestRequest);

test('every picture in articles and marketing cards exists, in any size', async () => {
  // Collects the picture names from the JSON text, each running from "pictures/" to the closing
  // quote.
  const named = JSON.stringify([ITEMS, campaignCards('')]).match(/(?<=pictures\/)[^"]+/g)!;
  // The added names cover a fractional size and both spellings of the density suffix.
  for (const name of new Set([
    ...named,
    'budgeting-379.43x379.43.png',
    'companion-95x76@2x.png',
    'companion-95x76%402x.png',
  ])) {
    assert.equal((await get(pictures, name)).headers?.['content-type'], 'image/png', name);
  }
  for (const name of ['nothing-1x1.png', '../routes-1x1.png'])
    assert.equal((await get(pictures, name)).status, 404);
});

test('a part of a video can be requested by its byte range', async () => {
  const ask = (range?: string) => get(videos, 'pay-yourself-first.webm', range);
  const whole = (await ask()).body as Buffer;
  const size = whole.length;
  // Each case holds the range, the first byte and the byte after the last. The final one asks
  // beyond the end and is cut to the size.
  const cases = [
    ['10-19', 10, 20],
    [`${size - 5}-`, size - 5, size],
    ['-7', size - 7, size],
    [`3-${size * 2}`, 3, size],
  ] as const;
  for (const [range, start, end] of cases) {
    const { status, headers, body } = await ask(`bytes=${range}`);
    assert.deepEqual(
      [status, headers?.['content-range'], body],
      [206, `bytes ${start}-${end - 1}/${size}`, whole.subarray(start, end)],
    );
  }
  assert.equal((await ask(`bytes=${size}-`)).status, 416);
  assert.equal((await get(videos, '../routes.ts')).status, 404);
});
