import type { IncomingMessage } from 'node:http';
import { lookUp } from './support/lookUp.ts';

const MEGABYTE = 1024 * 1024;
/** By the first part of the path. */
const MAX_BODY_BYTES: Record<string, number> = { uploads: 32 * MEGABYTE, events: MEGABYTE / 2 };
const USUAL_MAX_BODY_BYTES = MEGABYTE;
const MAX_JSON_DEPTH = 32;

/** Null where there is more than this part of the service takes. */
export async function readBody(request: IncomingMessage, area: string): Promise<Buffer | null> {
  const limit = lookUp(MAX_BODY_BYTES, area) ?? USUAL_MAX_BODY_BYTES;
  const parts: Buffer[] = [];
  let length = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    length += part.length;
    // Read on to the end all the same, or the caller sees a broken connection and no answer.
    if (length <= limit) parts.push(part);
  }
  return length <= limit ? Buffer.concat(parts) : null;
}

const isDeeperThan = (depth: number, value: unknown): boolean =>
  typeof value === 'object' &&
  value !== null &&
  (depth === 0 || Object.values(value).some((entry) => isDeeperThan(depth - 1, entry)));

/** Null for what is no JSON, or nested to do harm. */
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
