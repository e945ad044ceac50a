import { openAuthSessionAsync } from 'expo-web-browser';
import { openKitWindow } from './openKitWindow.android';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));

type GetLaunchAnswer = typeof import('./getLaunchAnswer.android');

const RETURN_URL = 'velmormoney://kit-window';
const PAGE = 'https://service.example/link?token=t1';

test.each([
  [
    'its result and its reports',
    { type: 'success', url: `${RETURN_URL}?data={"publicToken":"p1"}&reports=["opened"]` },
    { publicToken: 'p1' },
    ['opened'],
  ],
  ['nothing if the user closes it', { type: 'dismiss' }, null, []],
])('a page that `openKitWindow` has opened returns %s', async (_, result, answer, reports) => {
  jest.mocked(openAuthSessionAsync).mockResolvedValue(result as never);
  const onReport = jest.fn();
  expect(await openKitWindow({ url: PAGE, title: 'Link', onReport })).toEqual(answer);
  expect(onReport.mock.calls.flat()).toEqual(reports);
  // `createTask: false` makes the browser part of the app. A separate browser would stay open and
  // show the old page when the app opens a new one.
  expect(openAuthSessionAsync).toHaveBeenCalledWith(
    `${PAGE}&returnTo=${encodeURIComponent(RETURN_URL)}`,
    RETURN_URL,
    { createTask: false },
  );
});

test.each([
  [
    'the result in a page’s return link, if that link has launched the app',
    `${RETURN_URL}?data={"publicToken":"p1"}`,
    { publicToken: 'p1' },
  ],
  ['null, if any other link has launched the app', 'velmormoney://budget?data={}', null],
])('`getLaunchAnswer` returns %s', async (_, url, answer) => {
  const getInitialURL = jest.fn(async () => url);
  jest.resetModules();
  jest.doMock('react-native', () => ({ Linking: { getInitialURL } }));
  const { getLaunchAnswer } = jest.requireActual<GetLaunchAnswer>('./getLaunchAnswer.android');
  expect(await getLaunchAnswer()).toEqual(answer);
  // Simulates a newer link from another page. `getLaunchAnswer` must still return the first result.
  getInitialURL.mockResolvedValue(`${RETURN_URL}?data={"publicToken":"p2"}`);
  expect(await getLaunchAnswer()).toEqual(answer);
});
