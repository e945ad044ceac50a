/*
 * Checks the Android links: which launch links the app gets to see, that a restart of its code
 * does not repeat a link, and which addresses must open in a browser tab because the system would
 * lead them back here.
 */
import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage.fake';
import { externalLinks } from './externalLinks.android';

type Reload = typeof import('../updates/reloadApp.android');

jest.mock('expo', () => ({ reloadAppAsync: async () => undefined }));

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn() }));

test.each([
  ['velmormoney://kit-window?data=%7B%22publicToken%22%3A%22secret%22%7D', null],
  ['velmormoney://budget', 'velmormoney://budget'],
  [null, null],
])('for the launch link %s, `getInitialUrl` returns %s', async (url, told) => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(url);
  expect(await externalLinks.getInitialUrl()).toBe(told);
});

test('the link that opened the app is followed only once, even if the app’s code restarts', async () => {
  const link = 'velmormoney://dashboard/recurring';
  const getInitialURL = jest.fn(async () => link);
  /**
   * Starts the app's code, which reads the link twice: to prepare the first screen, and to follow
   * it.
   */
  const launch = async () => {
    // Gives each launch fresh modules, so that the answer which `followedLink` keeps in memory is
    // lost, as in a real restart. The storage is the same object each time, so the stored digest
    // survives.
    jest.resetModules();
    jest.doMock('react-native', () => ({ Linking: { getInitialURL } }));
    jest.doMock('~/platform/keyValueStorage/keyValueStorage', () => ({ keyValueStorage }));
    const code =
      jest.requireActual<typeof import('./externalLinks.android')>('./externalLinks.android');
    const told = [
      await code.externalLinks.getInitialUrl(),
      await code.externalLinks.getInitialUrl(),
    ];
    return { told, ...jest.requireActual<Reload>('../updates/reloadApp.android') };
  };
  const first = await launch();
  expect(first.told).toEqual([link, link]);
  await first.reloadApp();
  // The first read removes the stored digest, but both reads share its promise, so both recognize
  // the link.
  expect((await launch()).told).toEqual([null, null]);
  // Simulates that the user opens the same link again later. This time, the app must follow it.
  const later = await launch();
  // The digest was used up by the previous launch, so nothing matches any more.
  expect(later.told).toEqual([link, link]);
  await later.reloadApp();
  // A digest of the old link is stored now, and it must not hide a different one.
  getInitialURL.mockResolvedValue('velmormoney://budget');
  expect((await launch()).told).toEqual(['velmormoney://budget', 'velmormoney://budget']);
});

test.each([
  ['https://example.com/', 'the system'],
  ['https://velmormoney.com/terms', 'the system'],
  ['mailto:help@example.com', 'the system'],
  ['https://velmormoney.com/activate?x=1', 'a browser'],
  ['https://click.email.velmormoney.com/x', 'a browser'],
  ['https://app.velmormoney.com/file?filename=a.csv', 'a browser'],
])('the link %s is opened by %s instead of this app', async (url, opener) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await externalLinks.openUrl(url);
  const openers = { 'the system': openURL, 'a browser': jest.mocked(openBrowserAsync) };
  for (const [name, { mock }] of Object.entries(openers)) {
    // The expected opener gets the address exactly once, and the other one gets no call.
    expect(mock.calls.map(([opened]) => opened)).toEqual(name === opener ? [url] : []);
    // Empties the recorded calls, so that they do not count for the next address.
    mock.calls.length = 0;
  }
});
