/*
 * Tests which services an event reaches, what they receive and how failures and throttling behave.
 * The services are fakes that record their calls, and the flags are a mock that tests can change.
 * Before each test the fakes, the flags and the collected log entries are reset, so the tests
 * don't affect one another.
 */
import { appAnalytics } from '~/platform/appAnalytics/appAnalytics.fake';
import { attribution } from '~/platform/attribution/attribution.fake';
import { pipelineClient } from '~/platform/eventPipeline/eventPipeline.fake';
import { messaging } from '~/platform/messaging/messaging.fake';
import { monitoring } from '~/platform/monitoring/monitoring.fake';
import { addLogSink, type LogEntry } from '~/utilities/logger/logger';
import { throttledTrackEvent } from './throttledTrackEvent';
import { trackEvent } from './trackEvent';

jest.mock('~/config/flags', () => ({
  __esModule: true,
  DISABLE_ANALYTICS: false,
  ANALYTICS_LOG_ENABLED: false,
}));

/**
 * This is the same mocked module that the tested code reads, so setting a flag here takes effect
 * at the next call.
 */
const flags =
  jest.requireMock<Record<'DISABLE_ANALYTICS' | 'ANALYTICS_LOG_ENABLED', boolean>>(
    '~/config/flags',
  );

const SERVICES = { monitoring, messaging, attribution, pipelineClient, appAnalytics };
const logged: LogEntry[] = [];
// The sink stays connected to this one array, which is why the reset empties the array instead of
// replacing it.
addLogSink((entry) => logged.push(entry));

beforeEach(() => {
  for (const service of Object.values(SERVICES)) service.reset();
  flags.DISABLE_ANALYTICS = false;
  flags.ANALYTICS_LOG_ENABLED = false;
  logged.length = 0;
});

/**
 * Lists the services that received an event, and ignores calls of other methods. The names come in
 * the order of `SERVICES`, not in the order of the calls, and the expected lists must use that
 * order.
 */
const reached = () =>
  Object.entries(SERVICES)
    .filter(([, { calls }]) =>
      calls.some(({ method }) => /^(addAction|log\w*Event|eventWithArgs|track)$/.test(method)),
    )
    .map(([name]) => name);

// Monitoring appears even in the last row, because `trackEvent` reports to it before it checks
// `DISABLE_ANALYTICS`.
it.each([
  ['Anything', false, ['monitoring', 'messaging', 'pipelineClient']],
  ['Mobile Login', false, ['monitoring', 'messaging', 'attribution', 'pipelineClient']],
  ['Mobile Signup', false, Object.keys(SERVICES)],
  ['Mobile Signup', true, ['monitoring']],
])(
  'the event "%s", sent while `DISABLE_ANALYTICS` is %s, reaches only %j',
  (eventName, isDisabled, services) => {
    flags.DISABLE_ANALYTICS = isDisabled;
    trackEvent(eventName);
    expect(reached()).toEqual(services);
  },
);

it('an analytics service that fails is logged and does not stop the others', async () => {
  messaging.script({
    logCustomEvent() {
      throw new Error('no');
    },
  });
  trackEvent('Mobile Signup', { method: 'email' });
  // Lets pending promise callbacks run before the log is checked.
  await Promise.resolve();
  // Firebase is called after the messaging service, so its call shows that the failure didn't end
  // `trackEvent`.
  expect(reached()).toContain('appAnalytics');
  expect(logged.map(({ message }) => message)).toEqual(['error in braze event log']);
});

it('Firebase receives each conversion with its value in dollars', () => {
  trackEvent('Mobile Signup', { method: 'email' });
  trackEvent('Account Link First Time', { conversion_value: 3 });
  // The signup has no `conversion_value` and gets the value 7, while the account link takes its
  // value 3 from the property. Spaces in the names become underscores.
  expect(appAnalytics.calls.map(({ args }) => args)).toEqual([
    ['Mobile_Signup', { method: 'email', value: 7, currency: 'USD' }],
    ['Account_Link_First_Time', { conversion_value: 3, value: 3, currency: 'USD' }],
  ]);
});

it('the log contains no email addresses', () => {
  flags.ANALYTICS_LOG_ENABLED = true;
  trackEvent('Mobile Signup', { email: 'ada@velmor.test' });
  // Makes sure that the event was logged at all, since the next check would also pass with an
  // empty log.
  expect(JSON.stringify(logged)).toContain('Mobile Signup');
  expect(JSON.stringify(logged)).not.toContain('ada@');
});

it('a throttled event is sent at once, but sent again only after 30 seconds', () => {
  // The fake timers also control `performance.now()`, which the throttle reads.
  jest.useFakeTimers();
  const sent = () => pipelineClient.calls.map(({ args: [name] }) => name);
  throttledTrackEvent('Fault');
  jest.advanceTimersByTime(10_000);
  throttledTrackEvent('Fault');
  throttledTrackEvent('Other');
  // "Fault" was sent at 0 ms and dropped at 10,000 ms. The clock now shows 30,001 ms, just past
  // the limit, as exactly 30,000 ms would still be too early.
  jest.advanceTimersByTime(20_001);
  // "Other" was sent because each name has its own period. The dropped "Fault" isn't sent later by
  // itself.
  expect(sent()).toEqual(['Fault', 'Other']);
  throttledTrackEvent('Fault');
  expect(sent()).toEqual(['Fault', 'Other', 'Fault']);
  jest.useRealTimers();
});
