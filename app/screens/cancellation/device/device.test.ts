import { createHash } from 'node:crypto';
import { renderHook } from '@testing-library/react-native';
import { getWwwUrl } from '~/config/getWwwUrl';
import { isSameOrigin } from '~/platform/webView/isSameOrigin';
import { logger } from '~/utilities/logger/logger';
import { useOnMessage } from './useOnMessage';
import { verifyScript } from './verifyScript';

beforeEach(() => {
  for (const level of ['error', 'warn', 'info'] as const) {
    jest.spyOn(logger, level).mockReset().mockImplementation();
  }
});

const body = 'run();';
const checksum = createHash('sha256').update(body).digest('hex');

test.each([
  [{}, {}, true],
  [{}, { startUri: getWwwUrl('stream/start') }, true],
  [{ body: `${body} ` }, {}, false],
  [{ checksum: checksum.toUpperCase() }, {}, false],
  [{ checksum: null }, {}, false],
  [{}, { startUri: null }, false],
  [{}, { startUri: 'http://site.example/start' }, false],
  [{}, { loginSuccessUrlFragments: [] }, false],
])(
  'a cancellation script runs only if the script (%j) and its settings (%j) are valid',
  async (script, config, isTrusted) => {
    const service = {
      id: 'service',
      deviceAssistedCancellationScript: { body, checksum, ...script },
      deviceAssistedCancellationConfig: {
        startUri: 'https://site.example/start',
        loginSuccessUrlFragments: ['watch'],
        ...config,
      },
    };
    expect((await verifyScript(service as never, 1))?.script).toBe(isTrusted ? body : undefined);
  },
);

test.each([
  ['https://site.example/other?x', true],
  ['https://site.example.evil.example/', false],
  ['https://site.example@evil.example/', false],
  ['http://site.example/', false],
  ['javascript:1', false],
])('the app recognizes whether %s is on the provider’s site', (url, isSame) =>
  expect(isSameOrigin(url, 'https://site.example/start')).toBe(isSame),
);

async function listen() {
  const injected: string[] = [];
  const callback = () => jest.fn().mockResolvedValue(undefined);
  const on = {
    onLoginSuccess: callback(),
    onLoginFailure: callback(),
    onLoginRedirected: callback(),
    onLoginResetPassword: callback(),
    onCancelSuccess: callback(),
    onCancelFailure: callback(),
    onCancelFreeAccount: callback(),
    onCancelThirdPartyBilling: callback(),
    onCancelAlreadyCancelled: callback(),
    onFailure: callback(),
  };
  const webviewRef = { current: { injectJavaScript: (text: string) => void injected.push(text) } };
  const { result } = await renderHook(() =>
    useOnMessage({ ...on, webviewRef, startUri: 'https://site.example/start' }),
  );
  const post = (message: object) => result.current(JSON.stringify(message));
  const step = (name: string, status: string) => post({ type: 'stepResult', step: name, status });
  return { on, injected, post, step };
}

const CCS = 'window.ccs();true;';
const action = (id: string, type = 'click') => ({ id, type, completedAt: 'now' });
const performed = (...actionsPerformed: object[]) => ({
  type: 'logActionsPerformed',
  actionsPerformed,
});

test('after a login result, further login results are ignored until the login is reset', async () => {
  const { on, injected, post, step } = await listen();
  await post(performed(action('a')));
  await step('login', 'failure');
  await step('login', 'success');
  expect(on.onLoginSuccess).not.toHaveBeenCalled();
  on.onLoginFailure.mock.calls[0][0].resetLoginFlow();
  await step('login', 'success');
  await post(performed(action('b')));
  await step('cancel', 'success');

  expect(injected).toEqual([
    CCS,
    CCS,
    'window.location.href="https://site.example/start";true;',
    CCS,
  ]);
  expect(on.onLoginSuccess).toHaveBeenCalledWith({ actionsPerformed: [action('a')] });
  expect(on.onCancelSuccess).toHaveBeenCalledWith({ actionsPerformed: [action('a'), action('b')] });
});

test('if the cancellation ticket cannot be created, the app stops the cancellation script', async () => {
  const { on, injected, step } = await listen();
  on.onLoginSuccess.mockRejectedValue(new Error('offline'));
  await step('login', 'success');
  expect(injected).toEqual(['window.ccf(new Error("CXLN_CREATION_FAILED"));true;', CCS]);
});

test('invalid messages from the provider’s page have no effect, and their secrets are not logged', async () => {
  const { on, post, step } = await listen();
  await step('cancel', 'redirected');
  await post(performed(action('a', 'type')));
  await post({ type: 'logMessage', message: 'at https://site.example/a?token=secret' });
  await post({ type: 'newer', url: 'https://site.example/a#secret' });
  expect(Object.values(on).flatMap(({ mock }) => mock.calls)).toEqual([]);
  expect(logger.warn).toHaveBeenCalledTimes(3);
  expect(logger.info).toHaveBeenCalledTimes(1);
  const logged = [logger.warn, logger.info].map((log) => jest.mocked(log).mock.calls);
  expect(JSON.stringify(logged)).not.toContain('secret');
});
