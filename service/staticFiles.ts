import { createHash } from 'node:crypto';
import { readdir, readFile, stat } from 'node:fs/promises';
import type { IncomingHttpHeaders } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { frameScript } from './pages/frameScript.ts';
import type { Answer } from './service.ts';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mjs': 'text/javascript; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

const ENCODINGS = [
  { name: 'br', suffix: '.br' },
  { name: 'gzip', suffix: '.gz' },
];

// On wide screens, the app shows itself in a frame. Other sites must not frame it, because they
// could cover it with a page of their own.
const OWN_FRAMES_ONLY = { 'content-security-policy': "frame-ancestors 'self'" };

// Files with a hash in their name, or in the name of their folder, never change. So browsers may
// keep them without asking again.
const HASHED = /[/.-][0-9a-f]{16,}[/.]/;

const isFile = (path: string) =>
  stat(path).then(
    (entry) => entry.isFile(),
    () => false,
  );

async function fileAnswer(
  path: string,
  isHashed: boolean,
  headers: IncomingHttpHeaders,
): Promise<Answer> {
  const accepted = String(headers['accept-encoding'] ?? '').split(/\s*,\s*/);
  let encoding: (typeof ENCODINGS)[number] | undefined;
  for (const candidate of ENCODINGS) {
    const isAccepted = accepted.some((entry) => entry.split(';')[0] === candidate.name);
    if (isAccepted && (await isFile(path + candidate.suffix))) {
      encoding = candidate;
      break;
    }
  }
  return withTag(headers, {
    headers: {
      'content-type': TYPES[extname(path)] ?? 'application/octet-stream',
      'cache-control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
      vary: 'accept-encoding',
      ...OWN_FRAMES_ONLY,
      ...(encoding && { 'content-encoding': encoding.name }),
    },
    body: await readFile(path + (encoding?.suffix ?? '')),
  });
}

function withTag(headers: IncomingHttpHeaders, answer: Answer): Answer {
  const tag = `"${createHash('sha256').update(answer.body!).digest('base64url').slice(0, 22)}"`;
  const tagged = { ...answer, headers: { ...answer.headers, etag: tag } };
  return headers['if-none-match'] === tag ? { ...tagged, status: 304, body: '' } : tagged;
}

async function appPage(webRoot: string, headers: IncomingHttpHeaders): Promise<Answer> {
  const page = await readFile(resolve(webRoot, 'index.html'), 'utf8').catch(() => null);
  if (page === null) {
    return {
      status: 503,
      headers: { 'content-type': 'text/plain; charset=utf-8' },
      body: 'The browser app is not built yet. "npm start" builds it.\n',
    };
  }
  return withTag(headers, {
    headers: {
      'content-type': 'text/html; charset=utf-8',
      'cache-control': 'no-cache',
      ...OWN_FRAMES_ONLY,
    },
    // Uses a function, because `replace` gives dollar signs in a plain text a special meaning.
    body: page.replace(/<head[^>]*>/i, (head) => head + frameScript),
  });
}

async function findFile(webRoot: string, path: string): Promise<string | null> {
  const file = resolve(webRoot, `.${path}`);
  const isInside = file.startsWith(resolve(webRoot) + sep);
  return isInside && !path.includes('\0') && (await isFile(file)) ? file : null;
}

async function findFormerFile(formerBuilds: string, path: string): Promise<string | null> {
  for (const build of await readdir(formerBuilds).catch(() => [])) {
    const file = await findFile(join(formerBuilds, build), path);
    if (file) return file;
  }
  return null;
}

export interface WebBuilds {
  /** The folder of the browser build. */
  webRoot: string;
  /**
   * The folder of former builds. Pages that were open during an update load the rest of their code
   * from there.
   */
  formerBuilds?: string;
}

/**
 * Returns a file of the browser build. If there is no such file, a browser that opens the address
 * as a page gets the app.
 */
export async function webAnswer(
  { webRoot, formerBuilds }: WebBuilds,
  path: string,
  headers: IncomingHttpHeaders,
): Promise<Answer> {
  const isHashed = HASHED.test(path);
  const file =
    (await findFile(webRoot, path)) ??
    (isHashed && formerBuilds ? await findFormerFile(formerBuilds, path) : null);
  if (file && path !== '/index.html') return fileAnswer(file, isHashed, headers);
  const isPage = path === '/' || String(headers.accept ?? '').includes('text/html');
  if (isPage) return appPage(webRoot, headers);
  return { status: 404, json: { status: 'error', message: 'Not found' } };
}
