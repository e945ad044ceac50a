import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { isDeepStrictEqual } from 'node:util';
import type { Page } from 'playwright-core';
import { settingsOf, startOf } from './entries.ts';
import type { Sight } from './examine.ts';
import { findFlaws } from './findFlaws.ts';
import type { Household } from './household.ts';
import { steer, type SteeredApp } from './phone.ts';
import { stepsTo } from './stepsTo.ts';
import type { ServiceAccess, Step, Visit } from './Stop.ts';

export interface Outcome {
  problems: string[];
  /** A screenshot. Taken if the screen has problems, or if `TOUR_PICTURES` is set. */
  picture?: Buffer | undefined;
}

const axe = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');
/**
 * Keeps the accessibility checker from copying the HTML of every checked element into its results,
 * which would take too long.
 */
const WITHOUT_MARKUP = 'axe.configure({ noHtml: true })';

type Checker = typeof import('axe-core') & {
  _audit: { rules: { id: string; impact: string }[] };
};

async function seriousFindings(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in globalThis)))
    await page.evaluate(`${axe};${WITHOUT_MARKUP}`);
  return page.evaluate(async () => {
    const { axe: checker } = globalThis as unknown as { axe: Checker };
    const isSerious = (impact: unknown) => impact === 'serious' || impact === 'critical';
    // Hides covered screens from the accessibility checker, because users cannot reach them. Most
    // of the document belongs to such screens, so checking them would take long.
    const COVERED = '[aria-hidden=true][inert], [aria-hidden=true] [inert]';
    const covered = document.querySelectorAll(COVERED);
    for (const screen of covered) {
      Object.defineProperty(screen, 'childNodes', { value: [], configurable: true });
    }
    // Returns whether the checker can skip an element because it belongs to a covered screen. Large
    // elements may be the background of visible text, so the checker needs them to measure
    // contrast.
    const isOutOfSight = (node: Node) =>
      node instanceof Element && node.clientHeight < innerHeight / 2 && !!node.closest(COVERED);
    document.createTreeWalker = (root, kinds) =>
      Document.prototype.createTreeWalker.call(document, root, kinds, (node) =>
        isOutOfSight(node) ? NodeFilter.FILTER_REJECT : NodeFilter.FILTER_ACCEPT,
      );
    // Returns only the root element when the checker asks for all elements. The checker needs the
    // other elements only to write CSS selectors, which are turned off below.
    document.querySelectorAll = (selectors: string) =>
      Document.prototype.querySelectorAll.call(document, selectors === '*' ? ':root' : selectors);
    const neverSerious = checker._audit.rules.filter(({ impact }) => !isSerious(impact));
    const { violations } = await checker.run(document, {
      resultTypes: ['violations'],
      selectors: false,
      elementRef: true,
      iframes: false,
      preload: false,
      rules: {
        ...Object.fromEntries(neverSerious.map(({ id }) => [id, { enabled: false }])),
        // Turned off as unnecessary, because this rule only reports `!important` in inline styles.
        // React cannot write such styles.
        'avoid-inline-spacing': { enabled: false },
        // Turned off, because some labels for screen readers differ from the visible text on
        // purpose. For example, the chip "3M" is read as "3 Months".
        'label-content-name-mismatch': { enabled: false },
        // Turned off, because users can scroll a region with the keyboard even if it contains no
        // controls. The browser itself takes care of that.
        'scrollable-region-focusable': { enabled: false },
      },
    });
    for (const screen of covered) Reflect.deleteProperty(screen, 'childNodes');
    Reflect.deleteProperty(document, 'createTreeWalker');
    Reflect.deleteProperty(document, 'querySelectorAll');
    // Returns whether a text is on a gradient. The contrast results of such texts are ignored,
    // because the checker overlooks gradients behind a scrolling page.
    const isOnGradient = (text: Element) => {
      const { x, y, width, height } = text.getBoundingClientRect();
      const ground = document
        .elementsFromPoint(x + width / 2, y + height / 2)
        .map((element) => getComputedStyle(element))
        .find(
          (style) => style.backgroundImage !== 'none' || !style.backgroundColor.startsWith('rgba'),
        );
      return ground?.backgroundImage.includes('gradient') ?? false;
    };
    return violations
      .filter(({ impact }) => isSerious(impact))
      .flatMap(({ id, nodes }) =>
        nodes
          .filter(({ element }) => id !== 'color-contrast' || !isOnGradient(element!))
          .slice(0, 3)
          .map(({ element, any }) => {
            const html = element!.outerHTML.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200);
            return `Accessibility, ${id}: ${html} ${any[0]?.message ?? ''}`;
          }),
      );
  });
}

function problemsOf(route: string, { isWaiting }: Visit, sight: Sight): string[] {
  if (!sight.routes.includes(route)) return [`Not reached: ${sight.routes.at(-1)} is in front`];
  return [
    ...(sight.text || sight.hasPicture || isWaiting ? [] : ['The screen is empty']),
    ...(isWaiting ? [] : sight.loaders.map((loader) => `A loader stays: ${loader}`)),
    ...(
      sight.text.match(/.{0,30}(\bundefined\b|\bNaN\b|\[object |Invalid DateTime).{0,30}/g) ?? []
    ).map((text) => `Reads wrongly: ${text}`),
    ...sight.overflow.map((text) => `Reaches over the side: ${text}`),
  ];
}

const PATIENCE_MS = 3_000;

const wantsPictures = !!process.env.TOUR_PICTURES;

/**
 * Returns the layout problems that remain after a few seconds. Until then, the screen may still be
 * changing.
 */
async function lastingFlaws(page: Page, onlyTornWords = false): Promise<string[]> {
  const deadline = Date.now() + PATIENCE_MS;
  for (;;) {
    const flaws = await page.evaluate(findFlaws, onlyTornWords);
    if (flaws.length === 0 || Date.now() > deadline) return flaws;
    await page.waitForTimeout(250);
  }
}

const NARROWEST = 320;

/** Returns the words that break in two if the page is as narrow as the narrowest phone. */
export async function wordsTornWhenNarrow(page: Page): Promise<string[]> {
  const size = page.viewportSize()!;
  await page.setViewportSize({ ...size, width: NARROWEST });
  // Waits a moment, because the page has its new width before the app has adapted its layout.
  await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => setTimeout(done))));
  const torn = await lastingFlaws(page, true);
  await page.setViewportSize(size);
  return torn.map((flaw) => `${NARROWEST} px wide: ${flaw}`);
}

const photograph = (page: Page) => page.screenshot({ type: 'jpeg', quality: 85, caret: 'hide' });

async function look(app: SteeredApp, page: Page, route: string, stop: Visit, steps: Step[]) {
  const problems: string[] = [];
  try {
    for (const [index, step] of steps.entries()) {
      // Waits until nothing is loading. Otherwise, the navigator that contains the route may not be
      // ready yet.
      if (index > 0 && 'open' in step) await app.settle(({ loaders }) => loaders.length === 0);
      await app.take(step);
    }
  } catch (error) {
    problems.push(String(error).split('\n').slice(0, 40).join(' '));
  }
  const sight = await app.settle(
    (seen) => problems.length > 0 || problemsOf(route, stop, seen).length === 0,
  );
  problems.push(...(await lastingFlaws(page)));
  let picture = wantsPictures ? await photograph(page) : undefined;
  if (steps.some((step) => 'drag' in step)) await page.mouse.up();
  problems.push(...problemsOf(route, stop, sight), ...(await seriousFindings(page)));
  problems.push(...(await wordsTornWhenNarrow(page)));
  problems.push(...app.errors);
  if (problems.length > 0) picture ??= await photograph(page);
  return { problems: [...new Set(problems)], picture };
}

/**
 * Returns whether `next` begins with all of `steps`. If so, the tour continues from the current
 * screen instead of starting again.
 */
const leadsOn = (steps: Step[], next: Step[]) =>
  isDeepStrictEqual(steps, next.slice(0, steps.length));

async function go(household: Household, route: string, stop: Visit): Promise<Outcome> {
  const { handset } = household;
  const { page } = handset;
  const { backstage, wipe } = await household.enter(stop);
  let isPlain = true;
  const given: ServiceAccess = {
    ...backstage,
    service: (...call) => {
      isPlain = false;
      return backstage.service(...call);
    },
  };
  const steps = await stepsTo(route, stop, given);

  const start = startOf(stop);
  // Visits with the same `settings` reuse the data that the app has loaded. If a visit prepares
  // data on the service, its `settings` are random, so that no other visit reuses that data.
  const settings = isPlain ? settingsOf(stop) : randomUUID();
  await page.emulateMedia({ reducedMotion: stop.moves ? 'no-preference' : 'reduce' });
  const { running } = handset;
  let app = running?.app;
  let rest = steps;
  if (app && running?.settings === settings && leadsOn(running.steps, steps)) {
    app.errors.length = 0;
    rest = steps.slice(running.steps.length);
    running.steps = steps;
  } else if (app && running?.start === start && (await app.goToStart())) {
    if (running.settings !== settings) await app.askAnew();
    Object.assign(running, { settings, steps });
  } else {
    await wipe();
    app = await steer(page, stop.device ?? {});
    handset.running = { app, start, settings, steps };
    await page.goto(household.url);
    await app.settle(({ routes, text }) => routes.length > 2 && text !== '');
    await app.closePopUps();
    await app.markStart();
  }
  household.isChanged ||= !!stop.changesData;
  const outcome = await look(app, page, route, stop, rest);
  const isClean = !stop.leavesTraces && outcome.problems.length === 0;
  if (!isClean) await wipe();
  return outcome;
}

/**
 * Visits a route and returns its problems. To save time, the first attempt may reuse the app and
 * data of earlier visits. If it finds problems, a second attempt uses a fresh app and fresh data.
 */
export async function visit(household: Household, route: string, stop: Visit): Promise<Outcome> {
  if (stop.isAlone && household.isChanged) await household.renew();
  const { running } = household.handset;
  const isUsed = household.isChanged || running?.start === startOf(stop);
  const outcome = await go(household, route, stop);
  if (!isUsed || outcome.problems.length === 0) return outcome;
  const reason = outcome.problems.join(' ').slice(0, 300);
  console.log(`${route} is tried on a fresh start, which takes its time: ${reason}`);
  if (household.isChanged) await household.renew();
  return go(household, route, stop);
}
