/*
 * Defines the actions that a script step can perform on a web page. For each step, `run` picks the
 * handler by type, asks `checkMatch` whether the step fits the current page and then calls
 * `execute`. The `classify` handlers have no `execute`: they only recognize a page, so that the
 * step's result can be reported.
 */
import {
  click,
  getExistingSelectorOrThrow,
  goTo,
  hasMessage,
  log,
  selectorExists,
  sleep,
  urlMatches,
  waitForSelector,
} from './helpers.ts';

export interface Parameters {
  selector?: string;
  paths?: string[];
  url?: string;
  delayExecution?: number;
  continueOnTimeout?: boolean;
}

export type ActionType = 'click' | 'classify:selector' | 'classify:url' | 'goTo:url' | 'wait';

interface Handler {
  type: ActionType;
  checkMatch(parameters: Parameters): boolean;
  execute?(parameters: Parameters): Promise<unknown>;
}

export function createHandlers() {
  const clickHandler: Handler = {
    type: 'click',
    checkMatch: selectorExists,
    async execute({ delayExecution, ...parameters }) {
      if (delayExecution) await sleep(delayExecution);
      // Looks the element up again, because it may have disappeared during the delay. In that case
      // this throws.
      await click({ entity: getExistingSelectorOrThrow(parameters) });
    },
  };
  const classifySelectorHandler: Handler = {
    type: 'classify:selector',
    checkMatch: selectorExists,
  };
  const classifyUrlHandler: Handler = { type: 'classify:url', checkMatch: urlMatches };
  const goToUrlHandler: Handler = {
    type: 'goTo:url',
    checkMatch: urlMatches,
    // `paths` names the page to leave and `url` the page to open. `goTo` never resolves, so the
    // script continues only through this `catch`.
    execute: ({ url = '', continueOnTimeout }) =>
      goTo(url).catch((error: unknown) => {
        if (!continueOnTimeout) throw error;
        log('warn', 'goTo:url continueOnTimeout', { error: hasMessage(error) && error.message });
      }),
  };
  const waitHandler: Handler = {
    type: 'wait',
    checkMatch: selectorExists,
    // Waits for the element to disappear. After a time-out the step ends without an error.
    execute: ({ selector }) =>
      waitForSelector({ entity: document, selector, options: { waitUntilAbsent: true } }),
  };
  return Object.fromEntries(
    [clickHandler, classifySelectorHandler, classifyUrlHandler, goToUrlHandler, waitHandler].map(
      (handler) => [handler.type, handler],
    ),
  ) as Record<ActionType, Handler>;
}

export const HANDLERS = createHandlers();
