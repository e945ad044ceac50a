import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { endCurrentSession } from '~/utilities/session/currentSession';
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
    'of the page that started the app',
    `${RETURN_URL}?data={"publicToken":"p1"}`,
    { publicToken: 'p1' },
  ],
  ['of no other link', 'velmormoney://budget?data={}', null],
])('the answer is told %s', async (_, url, answer) => {
  const getInitialURL = jest.fn(async () => url);
  jest.resetModules();
  jest.doMock('react-native', () => ({ Linking: { getInitialURL } }));
  const { getLaunchAnswer } = jest.requireActual<GetLaunchAnswer>('./getLaunchAnswer.android');
  expect(await getLaunchAnswer()).toEqual(answer);
  // Android tells the latest link, and a window that this launch opens has its own way to answer.
  getInitialURL.mockResolvedValue(`${RETURN_URL}?data={"publicToken":"p2"}`);
  expect(await getLaunchAnswer()).toEqual(answer);
});

describe('a window that was only minimized', () => {
  let links: Set<(event: { url: string }) => void>;
  const arrive = async (url: string) => {
    for (const listener of links) listener({ url });
    await new Promise((resolve) => setTimeout(resolve));
  };
  const onLateAnswer = jest.fn();
  let isLeft = false;
  const open = () => openKitWindow({ url: PAGE, title: 'Link', onLateAnswer });

  beforeEach(async () => {
    links = new Set();
    jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
      links.add(listener);
      return { remove: () => links.delete(listener) } as never;
    });
    // The kit resolves as soon as the app is in front again.
    jest.mocked(openAuthSessionAsync).mockResolvedValue({ type: 'dismiss' } as never);
    onLateAnswer.mockClear();
    isLeft = (await open()) === null;
  });

  test('still hands back its answer, once', async () => {
    expect(isLeft).toBe(true);
    await arrive('velmormoney://budget');
    await arrive(`${RETURN_URL}?data={"publicToken":"p1"}`);
    await arrive(`${RETURN_URL}?data={"publicToken":"p1"}`);
    expect(onLateAnswer.mock.calls).toEqual([[{ publicToken: 'p1' }]]);
  });

  test.each([
    ['another window has opened', () => openKitWindow({ url: PAGE, title: 'Other' })],
    ['the user has logged out', async () => endCurrentSession()],
  ])('hands back nothing once %s', async (_, happen) => {
    await happen();
    await arrive(`${RETURN_URL}?data={"publicToken":"p1"}`);
    expect(onLateAnswer).not.toHaveBeenCalled();
  });
});
