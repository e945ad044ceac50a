import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { startService } from '../../service/server.ts';
import '../../service/testEvening.ts';
import './knownKeys.ts';
import { questions } from './questions.ts';
import { sampleData } from './sampleData.ts';

const root = path.resolve(import.meta.dirname, '../..');
const webRoot = path.resolve(root, process.env.WEB_ROOT ?? 'dist/web');

/**
 * Starts a service that has its own sample data and also serves the app. Uses the given address if
 * it is free.
 */
export async function startHousehold(address?: string) {
  const folder = mkdtempSync(path.join(tmpdir(), 'velmor-money-'));
  const databasePath = path.join(folder, 'household.db');
  writeFileSync(databasePath, sampleData());
  const start = (port: number) =>
    startService({ port, databasePath, webRoot, quiet: true, hasControls: true });
  let running = await (address
    ? start(Number(new URL(address).port)).catch(() => start(0))
    : start(0));
  questions.teach(databasePath);
  return {
    databasePath,
    url: running.url,
    service: async <Answer>(method: string, route: string, body?: object) => {
      const response = await fetch(new URL(route, running.url), {
        method,
        // Does not keep the connection open. A restart of the service would close it, and the next
        // request could fail.
        headers: { 'Content-Type': 'application/json', Connection: 'close' },
        body: body && JSON.stringify(body),
      });
      if (!response.ok) throw new Error(`${method} ${route} answered ${response.status}`);
      const text = await response.text();
      return (text ? JSON.parse(text) : undefined) as Answer;
    },
    restartService: async () => {
      await running.close();
      running = await start(Number(new URL(running.url).port));
    },
    close: async () => {
      await running.close();
      questions.keep(databasePath);
      rmSync(folder, { recursive: true, force: true });
    },
  };
}
