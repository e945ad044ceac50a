/*
 * Builds SCRIPT, one string of JavaScript that carries STEPS and all the code needed to run them
 * inside a website's page. The functions imported from page/ are pasted in as source text. They
 * can therefore use only each other, DEFAULT_TIMEOUT, HANDLERS and the page's globals, and a
 * helper that its module does not export would be undefined there.
 */
import { createHandlers } from './page/handlers.ts';
import * as helpers from './page/helpers.ts';
import * as runner from './page/run.ts';

export const SERVICE_SLUG = 'peacock-tv';
export const SIGNED_IN_PATHS = ['browser-not-supported', 'profiles', 'watch', 'upgrade-now'];

/** Waits before each click, so that the user can see what is clicked for them. */
const press = (id: string): runner.Step => ({
  id,
  type: 'click',
  selector: `#${id}`,
  delayExecution: 700,
});

/**
 * The order matters. “signed-in” reports the login before “open-account” leaves the page, and
 * “stuck” comes last because its paths also match pages where a button can still be clicked.
 */
const STEPS: runner.Step[] = [
  { id: 'refused', type: 'classify:selector', selector: '#sign-in-error', login: 'failure' },
  { id: 'partner', type: 'classify:url', paths: ['partner'], login: 'redirected' },
  { id: 'reset', type: 'classify:url', paths: ['reset-sent'], login: 'resetPassword' },
  { id: 'signed-in', type: 'classify:url', paths: SIGNED_IN_PATHS, login: 'success' },
  { id: 'open-account', type: 'goTo:url', paths: SIGNED_IN_PATHS, url: 'account' },
  { id: 'plan-loads', type: 'wait', selector: '#loading' },
  { id: 'ended', type: 'classify:selector', selector: '#plan-ended', cancel: 'alreadyCancelled' },
  { id: 'free', type: 'classify:selector', selector: '#plan-free', cancel: 'freeAccount' },
  { id: 'store', type: 'classify:selector', selector: '#plan-store', cancel: 'thirdPartyBilling' },
  press('cancel-plan'),
  press('continue-to-cancel'),
  press('confirm-cancel'),
  // A click does not prove that the plan is canceled. Only the site’s confirmation does.
  { id: 'confirmed', type: 'classify:selector', selector: '#confirmation', cancel: 'success' },
  {
    id: 'stuck',
    type: 'classify:url',
    paths: ['account', 'cancel', 'confirm', 'canceled'],
    cancel: 'failure',
    error: 'The page has no button that cancels',
  },
];

/**
 * The time-out is taken out because its text would be a bare number without a name. The functions'
 * text declares their names.
 */
const { DEFAULT_TIMEOUT, ...functions } = { ...helpers, ...runner, createHandlers };

/**
 * Runs of spaces shrink to one, even inside strings in those functions. STEPS is inserted
 * afterwards and stays intact.
 */
export const SCRIPT = `(() => {
const DEFAULT_TIMEOUT = ${DEFAULT_TIMEOUT};
${Object.values(functions).map(String).join('\n').replace(/ +/g, ' ')}
const HANDLERS = createHandlers();
run(${JSON.stringify(STEPS)});
})();
true;`;
