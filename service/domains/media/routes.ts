/*
 * Serves pictures and videos from the files folder beside this module and lets clients cache them
 * for a day. Both handlers match the name against a pattern before reading, so a name with a slash
 * gets a 404 without touching the disk.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Answer, RestRequest, Route } from '../../service.ts';

const NOT_FOUND: Answer = { status: 404, json: { status: 'error', message: 'Not found' } };
const CACHED = { 'cache-control': 'public, max-age=86400' };

/**
 * Any read error becomes null, which the handlers answer with 404.
 */
const read = (name: string) => readFile(join(import.meta.dirname, 'files', name)).catch(() => null);

/**
 * A size of 95x76 has a ratio of 1.25 and is landscape. A ratio that is not a number fails both
 * comparisons and counts as square.
 */
function shapeOf(ratio: number): string {
  if (ratio > 1.8) return 'wide';
  return ratio > 1.1 ? 'landscape' : 'square';
}

/** Returns a picture. Accepts any size, and uses the file with the closest aspect ratio. */
async function picture({ params }: RestRequest): Promise<Answer> {
  const [, name, width, height] =
    /^([a-zA-Z]+)-([\d.]+)x([\d.]+)(?:(?:@|%40)\dx)?\.png$/.exec(params['name'] ?? '') ?? [];
  const body = name && (await read(`${name}.${shapeOf(Number(width) / Number(height))}.png`));
  return body ? { headers: { 'content-type': 'image/png', ...CACHED }, body } : NOT_FOUND;
}

/** Supports byte ranges, because players request them to jump within a video. */
async function video({ params, headers }: RestRequest): Promise<Answer> {
  const name = params['name'] ?? '';
  const body = /^[a-z-]+\.webm$/.test(name) && (await read(name));
  if (!body) return NOT_FOUND;
  const whole = { 'content-type': 'video/webm', 'accept-ranges': 'bytes', ...CACHED };
  // A missing header, or one with several ranges, leaves both parts empty, so the whole file is
  // sent.
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(headers.range ?? '') ?? [];
  if (!from && !to) return { headers: whole, body };

  const size = body.length;
  // Without a first number, the second counts from the end: "-7" of 100 bytes starts at 93.
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  // With 100 bytes, "100-" gives start 100 and end 99, so there is nothing to send.
  if (start > end) return { status: 416, headers: { 'content-range': `bytes */${size}` } };
  return {
    status: 206,
    headers: { ...whole, 'content-range': `bytes ${start}-${end}/${size}` },
    body: body.subarray(start, end + 1),
  };
}

const routes: Route[] = [
  { method: 'GET', path: '/static/pictures/:name', handler: picture },
  { method: 'GET', path: '/static/videos/:name', handler: video },
];

export default routes;
