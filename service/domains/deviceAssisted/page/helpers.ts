/**
 * Provides the page functions that the script's handlers are built from: messages to the app,
 * element lookup, waiting, navigation and clicks. Messages go through `post`, and failures are
 * thrown as `AutomationError`, whose text `run` reports to the app.
 */
export const DEFAULT_TIMEOUT = 25_000;

export interface WaitOptions {
  timeout?: number;
  waitUntilAbsent?: boolean;
}

interface Search {
  entity?: ParentNode | null | undefined;
  selector?: string | undefined;
}

export class AutomationError extends Error {
  details: object;

  constructor(message: string, details: { cause?: unknown; options?: WaitOptions } = {}) {
    super(message, { cause: details.cause });
    this.name = 'AutomationError';
    this.details = details;
  }
}

export function post(message: object): void {
  const app = window as unknown as { ReactNativeWebView: { postMessage(text: string): void } };
  // The bridge carries only text. `JSON.stringify` drops undefined properties, so a log entry
  // without `meta` has no such key.
  app.ReactNativeWebView.postMessage(JSON.stringify(message));
}

export function log(level: 'debug' | 'info' | 'warn' | 'error', message: string, meta?: object) {
  post({ type: 'logMessage', level, message, meta });
}

export function sleep(ms: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, ms));
}

export function isElementHandle(value: unknown): value is HTMLElement {
  return value instanceof Element;
}

export function hasMessage(value: unknown): value is { message: string } {
  const message =
    typeof value === 'object' && value !== null && 'message' in value && value.message;
  return typeof message === 'string' && message !== '';
}

export function assertNonNull<Value>(value: Value | null | undefined, label: string): Value {
  // Only null and undefined are rejected; an empty string, 0 and false pass.
  if (value === null || value === undefined) throw new AutomationError(`${label} is missing`);
  return value;
}

export function stringifyElementSelectorForLogging(selector: unknown): string {
  return typeof selector === 'string' ? selector : `(${typeof selector})`;
}

export function unwrapElementSelector({ entity = document, selector }: Search): Search {
  return { entity, selector };
}

export function querySelectorOrNull(entity: ParentNode, selector: string): HTMLElement | null {
  return entity.querySelector<HTMLElement>(selector);
}

export function selectorExists({ selector }: { selector?: string }): boolean {
  return selector !== undefined && querySelectorOrNull(document, selector) !== null;
}

/** Compares only the path, because the query may contain anything. */
export function urlMatches({ paths = [] }: { paths?: string[] }): boolean {
  // The slash makes whole path segments match: `account` fits `/www/account` but not
  // `/www/myaccount`.
  return paths.some((path) => location.pathname.endsWith(`/${path}`));
}

export function getExistingSelectorOrThrow({ selector = '' }: { selector?: string }): HTMLElement {
  return assertNonNull(querySelectorOrNull(document, selector), selector);
}

/**
 * Opens another page, which ends this script. If the page does not load, throws after the time-out.
 */
export async function goTo(url: string): Promise<void> {
  // Keeps the current query and fragment: on `/a?x=1#top`, going to `/b` opens `/b?x=1#top`.
  location.assign(url + location.search + location.hash);
  // `assign` returns before the new page has loaded. The wait keeps later steps from running on
  // the old page.
  await sleep(DEFAULT_TIMEOUT);
  throw new AutomationError('goTo timed out');
}

/**
 * Polls until the element appears, or disappears with `waitUntilAbsent`. It returns undefined
 * after a time-out, even if `catchException` is false, because that option concerns only errors
 * such as an invalid selector.
 */
export async function waitForSelector({
  options = {},
  catchException = true,
  ...search
}: Search & { options?: WaitOptions | undefined; catchException?: boolean }) {
  const readable = stringifyElementSelectorForLogging(search.selector);
  log('debug', 'waitForSelector', { selector: readable, options, catchException });
  const { entity, selector } = unwrapElementSelector(search);
  // Written into the options object itself, so the error details below contain the time-out that
  // was used.
  options.timeout ??= DEFAULT_TIMEOUT;
  try {
    const root = assertNonNull(entity, 'waitForSelector entity');
    if (typeof selector !== 'string') throw new Error('Non-string selector not supported');
    // Looks at once and then about every 100 ms, so the default of 25,000 ms allows up to roughly
    // 250 attempts. A time-out of 0 allows none.
    for (const end = Date.now() + options.timeout; Date.now() < end; await sleep(100)) {
      const element = querySelectorOrNull(root, selector);
      if (options.waitUntilAbsent ? !element : element) return element ?? undefined;
    }
    return undefined;
  } catch (cause) {
    if (catchException) return undefined;
    throw new AutomationError('waitForSelector failed', { options, cause });
  }
}

export async function click({
  entity,
  selector,
  waitForSelectorOptions: { options, catchException = false } = {},
}: Search & { waitForSelectorOptions?: { options?: WaitOptions; catchException?: boolean } }) {
  log('debug', 'click helper', selector ? { selector } : undefined);
  try {
    // An element passed as `entity` is clicked directly and `selector` is ignored. Any other
    // `entity` is the root in which the selector is searched.
    const element = isElementHandle(entity)
      ? entity
      : selector && (await waitForSelector({ entity, selector, options, catchException }));
    // A search that times out ends here with a warning and not an error.
    if (element) element.click();
    else log('warn', 'click helper: no element found', { selector });
  } catch (cause) {
    // Adds only the first 30 characters of the message; the complete error stays available as
    // `cause`.
    const reason = hasMessage(cause) ? `: ${cause.message.slice(0, 30)}` : '';
    throw new AutomationError(`click error${reason}`, { cause });
  }
}
