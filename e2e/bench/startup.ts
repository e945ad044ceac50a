// From navigation to the first tab, signed in: time, JavaScript fetched by then, and heap.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type { Page } from 'playwright-core';
import { startService } from '../../service/server.ts';
import { openBrowser } from '../support/browser.ts';
import { button, signIn } from '../support/signIn.ts';

const RUNS = 7;
const root = path.resolve(import.meta.dirname, '../..');
/**
 * A relative `WEB_ROOT` counts from the project's root, not from the current directory; an
 * absolute one is used as it is.
 */
const webRoot = path.resolve(root, process.env.WEB_ROOT ?? 'dist/web');
const folder = mkdtempSync(path.join(tmpdir(), 'velmor-money-bench-'));

const median = (values: number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/**
 * Adds up the sizes as transferred, before decompression, for the scripts the page has loaded when
 * this is called.
 */
const scriptBytes = (page: Page): Promise<number> =>
  page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).encodedBodySize, 0),
  );

const service = await startService({
  port: 0,
  databasePath: path.join(folder, 'household.db'),
  webRoot,
  quiet: true,
});
const browser = await openBrowser({ isMeasured: true });
const context = await browser.newContext({ viewport: { width: 412, height: 915 } });
const page = await context.newPage();
await page.goto(service.url);
// Signs in before the measurements. The context keeps the session, so the later loads go straight
// to the tabs.
await signIn(page);
await button(page, 'Not now').click();

const cdp = await context.newCDPSession(page);
// Makes each run fetch the scripts again, although all runs share one page. Only the cache is
// bypassed; the stored session stays.
await cdp.send('Network.setCacheDisabled', { cacheDisabled: true });
await cdp.send('Performance.enable');

for (const slowdown of [1, 4]) {
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const times: number[] = [];
  const heaps: number[] = [];
  let bytes = 0;
  for (let run = 0; run < RUNS; run += 1) {
    // Uses the clock of this process, so the time includes the short delay of the browser
    // commands.
    const begun = performance.now();
    await page.goto(service.url, { waitUntil: 'commit' });
    await page.getByRole('tab', { name: 'Dashboard' }).waitFor();
    times.push(performance.now() - begun);
    // Keeps the last run's size only, while times and heaps are reported as medians.
    bytes = await scriptBytes(page);
    const { metrics } = await cdp.send('Performance.getMetrics');
    // No garbage collection is forced before this reading, so it can vary between runs; the median
    // evens that out.
    heaps.push(metrics.find(({ name }) => name === 'JSHeapUsedSize')?.value ?? 0);
  }
  const speed = slowdown === 1 ? 'plain' : `slowed ${slowdown} times`;
  console.log(
    `start-up, ${speed}: ${Math.round(median(times))} ms to the first tab, ` +
      `${Math.round(bytes / 1000)} KB of compressed JavaScript, ` +
      `${(median(heaps) / 1e6).toFixed(1)} MB heap`,
  );
}

await browser.close();
await service.close();
// Comes last, because the service keeps its database in this folder until it is closed.
rmSync(folder, { recursive: true, force: true });
