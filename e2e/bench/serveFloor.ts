/*
 * Serves the floor page, its script and its rows from memory on a free local port. The files are
 * read and compressed before the server starts, so requests cause neither disk access nor
 * compression during a measurement. The script must have been built first, or reading it throws.
 */
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

const PAGE = `<!doctype html><html lang="en"><meta charset="utf-8" /><title>Floor</title>
<meta name="viewport" content="width=device-width, initial-scale=1" />
<style>html, body, #root { height: 100% } body { overflow: hidden } #root { display: flex }</style>
<div id="root"></div><script src="/floor.js" defer></script></html>`;

/**
 * Computes the rows from their index, so every run shows the same data. Eight neighbouring rows
 * share a day, and day numbers below 1 roll back into earlier months. Amounts are negative cents.
 */
const ROWS = Array.from({ length: 10_000 }, (_, index) => ({
  id: `t${index}`,
  merchant: `Merchant ${(index * 7919) % 200}`,
  category: `Category ${index % 30}`,
  amount: -(100 + ((index * 104_729) % 20_000)),
  date: new Date(Date.UTC(2026, 11, 20 - Math.floor(index / 8))).toISOString().slice(0, 10),
}));

export async function serveFloor() {
  const code = readFileSync(path.resolve(import.meta.dirname, '../../dist/floor/floor.js'));
  const files = new Map([
    ['/', { type: 'text/html', body: gzipSync(PAGE) }],
    ['/floor.js', { type: 'text/javascript', body: gzipSync(code) }],
    ['/rows.json', { type: 'application/json', body: gzipSync(JSON.stringify(ROWS)) }],
  ]);
  const server = createServer((request, response) => {
    const file = files.get(request.url ?? '');
    if (!file) return void response.writeHead(404).end();
    response.writeHead(200, { 'content-type': file.type, 'content-encoding': 'gzip' });
    response.end(file.body);
  }).listen(0, '127.0.0.1');
  // Port 0 lets the system choose, so the address is known only once the server listens.
  await once(server, 'listening');
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    close: () => server.close(),
  };
}
