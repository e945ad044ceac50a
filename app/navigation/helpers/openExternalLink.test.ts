/*
 * Checks what `openExternalLink` does when a link opens, fails or is missing. A scripted fake
 * replaces the platform's link opener, and a log sink collects the URLs that reach the log. The
 * mocked store decides whether a user is signed in, which in turn decides which of the two mocked
 * alerts appears.
 */
import { showAuthenticationAlert } from '~/navigation/helpers/authenticationModal';
import { showAlert } from '~/navigation/helpers/showAlert';
import { externalLinks } from '~/platform/externalLinks/externalLinks.fake';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { addLogSink } from '~/utilities/logger/logger';

import { openExternalLink } from './openExternalLink';

jest.mock('~/navigation/helpers/showAlert', () => ({ showAlert: jest.fn(async () => {}) }));
jest.mock('~/navigation/helpers/authenticationModal', () => ({
  showAuthenticationAlert: jest.fn(async () => {}),
}));
jest.mock('~/state/store/getState_UNSAFE', () => ({ getState_UNSAFE: jest.fn() }));

const signIn = (sessionId: string | null) =>
  jest.mocked(getState_UNSAFE).mockReturnValue({ session: { sessionId } } as never);

beforeEach(() => signIn('a session'));

/**
 * A function, so that the rejected promise is created only when the fake calls it.
 */
const reject = () => Promise.reject(new Error('no'));

test.each<[string | null, Parameters<typeof externalLinks.script>[0], boolean, string[], unknown]>([
  ['https://example.com/a', {}, true, ['openUrl'], null],
  ['sms:5551234', {}, true, ['openUrl'], null],
  ['maps:here', { openUrl: reject }, false, ['openUrl'], 'maps:here'],
  ['tel:5551234', { openUrl: reject }, false, ['openUrl'], 'tel:'],
  ['https://a.b/c?token=1', { openUrl: reject }, false, ['openUrl'], 'https://a.b/c'],
  [null, {}, false, [], ''],
])(
  'the link %p opens, or an alert says that the phone can’t open it',
  async (url, kit, isOpened, calls, logged) => {
    // Calls to the mock add up across rows, so an earlier row's alert would break the exact
    // comparison below.
    jest.mocked(showAlert).mockClear();
    externalLinks.reset();
    externalLinks.script(kit);
    const urls: unknown[] = [];
    const removeSink = addLogSink(({ context }) => urls.push(context.url));
    const onOpened = jest.fn();

    await openExternalLink(url, onOpened);
    removeSink();

    expect(externalLinks.calls.map(({ method }) => method)).toEqual(calls);
    expect(onOpened).toHaveBeenCalledTimes(isOpened ? 1 : 0);
    expect(urls).toEqual(isOpened ? [] : [logged]);
    expect(jest.mocked(showAlert).mock.calls).toEqual(
      isOpened ? [] : [[{ title: 'Oops', message: 'Unable to open that link' }]],
    );
  },
);

test('if a link fails to open, a signed-out user sees the alert over the sign-in screens', async () => {
  // Overrides the session that `beforeEach` sets.
  signIn(null);
  externalLinks.script({ openUrl: reject });
  await openExternalLink('https://example.com');
  expect(showAuthenticationAlert).toHaveBeenCalledWith({
    title: 'Oops',
    message: 'Unable to open that link',
  });
});
