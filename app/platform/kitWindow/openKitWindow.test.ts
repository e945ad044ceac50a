import { openAuthSessionAsync } from 'expo-web-browser';
import { openKitWindow } from './openKitWindow.android';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));

type GetLaunchAnswer = typeof import('./getLaunchAnswer.android');

const RETURN_URL = 'velmormoney://kit-window';
const PAGE = 'https://service.example/link?token=t1';

test.each([
  [
    'its answer and reports',
    { type: 'success', url: `${RETURN_URL}?data={"publicToken":"p1"}&reports=["opened"]` },
    { publicToken: 'p1' },
    ['opened'],
  ],
  ['nothing when the user left it', { type: 'dismiss' }, null, []],
])('a kit’s page hands back %s', async (_, result, answer, reports) => {
  jest.mocked(openAuthSessionAsync).mockResolvedValue(result as never);
  const onReport = jest.fn();
  expect(await openKitWindow({ url: PAGE, title: 'Link', onReport })).toEqual(answer);
  expect(onReport.mock.calls.flat()).toEqual(reports);
  // With a task of its own, a page that was left would come back in place of the next one.
  expect(openAuthSessionAsync).toHaveBeenCalledWith(
    `${PAGE}&returnTo=${encodeURIComponent(RETURN_URL)}`,
    RETURN_URL,
    { createTask: false },
  );
});

test.each([
  [
    'of a page that has started the app',
    `${RETURN_URL}?data={"publicToken":"p1"}`,
    { publicToken: 'p1' },
  ],
  ['from no other link', 'velmormoney://budget?data={}', null],
])('the app reads the result %s', async (_, url, answer) => {
  const getInitialURL = jest.fn(async () => url);
  jest.resetModules();
  jest.doMock('react-native', () => ({ Linking: { getInitialURL } }));
  const { getLaunchAnswer } = jest.requireActual<GetLaunchAnswer>('./getLaunchAnswer.android');
  expect(await getLaunchAnswer()).toEqual(answer);
  // Android returns the latest link, which may belong to a window that was opened since the start.
  getInitialURL.mockResolvedValue(`${RETURN_URL}?data={"publicToken":"p2"}`);
  expect(await getLaunchAnswer()).toEqual(answer);
});
