import type { IncomingMessage } from 'node:http';
import { lookUp } from './support/lookUp.ts';

const MEGABYTE = 1024 * 1024;
/** The limits for paths that begin with `/uploads` or `/events`. */
const MAX_BODY_BYTES: Record<string, number> = { uploads: 32 * MEGABYTE, events: MEGABYTE / 2 };
const USUAL_MAX_BODY_BYTES = MEGABYTE;
const MAX_JSON_DEPTH = 32;

/**
 * Reads the body of a request. Returns null if it is larger than the limit for `area`, the first
 * part of the path.
 */
export async function readBody(request: IncomingMessage, area: string): Promise<Buffer | null> {
  const limit = lookUp(MAX_BODY_BYTES, area) ?? USUAL_MAX_BODY_BYTES;
  const parts: Buffer[] = [];
  let length = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    length += part.length;
    // Reads to the end even if the body is too large. Otherwise the caller would see a broken
    // connection and no response.
    if (length <= limit) parts.push(part);
  }
  return length <= limit ? Buffer.concat(parts) : null;
}

const isDeeperThan = (depth: number, value: unknown): boolean =>
  typeof value === 'object' &&
  value !== null &&
  (depth === 0 || Object.values(value).some((entry) => isDeeperThan(depth - 1, entry)));

/**
 * Reads the fields of a form or a JSON body. Returns null if the JSON is invalid or nested too
 * deeply.
 */
export function fieldsOf(body: Buffer, type: string): Record<string, unknown> | null {
  if (type.includes('application/x-www-form-urlencoded')) {
    return Object.fromEntries(new URLSearchParams(body.toString()));
  }
  if (!type.includes('json') || body.length === 0) return {};
  try {
    const value: unknown = JSON.parse(body.toString());
    if (isDeeperThan(MAX_JSON_DEPTH, value)) return null;
    return value && typeof value === 'object' && !Array.isArray(value)
      ? (value as Record<string, unknown>)
      : {};
  } catch {
    return null;
  }
}
