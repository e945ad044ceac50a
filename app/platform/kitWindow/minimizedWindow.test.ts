/*
 * Checks what happens to a page's result that arrives after `openKitWindow` has already returned
 * null. The listeners of `AppState` and `Linking` are kept in sets, so that the tests can send app
 * states and links by hand.
 */
import { AppState, Linking } from 'react-native';
import { endCurrentSession } from '~/utilities/session/currentSession';
import { openKitWindow } from './openKitWindow.android';

// Replaces only the native part of `expo-web-browser`. These tests need its JavaScript, which
// decides when a browser window counts as closed.
jest.mock('../../../node_modules/expo-web-browser/build/ExpoWebBrowser', () => ({
  __esModule: true,
  default: { openBrowserAsync: async () => ({ type: 'opened' }) },
}));

type Listener<Value> = (value: Value) => void;

const RETURN_URL = 'velmormoney://kit-window';

const states = new Set<Listener<string>>();
const links = new Set<Listener<{ url: string }>>();

/**
 * Replaces `addEventListener`. The event's name is ignored, because each module has its own set.
 */
const listenIn =
  <Value>(listeners: Set<Listener<Value>>) =>
  (_: string, listener: unknown) => {
    listeners.add(listener as Listener<Value>);
    return { remove: () => listeners.delete(listener as Listener<Value>) } as never;
  };

/**
 * The timer lets the promise callbacks that are already queued run first, so the tested code has
 * reacted before the next event is sent.
 */
async function tell<Value>(listeners: Set<Listener<Value>>, value: Value): Promise<void> {
  for (const listener of listeners) listener(value);
  await new Promise((resolve) => setTimeout(resolve));
}

const arrive = (url: string) => tell(links, { url });

const open = (onLateAnswer?: (answer: unknown) => void) =>
  openKitWindow({ url: 'https://bank.test/', title: 'Link', onLateAnswer });

/** Opens a page, then returns to the app while the page stays open in a small window. */
async function minimize(onLateAnswer: (answer: unknown) => void): Promise<unknown> {
  // Not awaited yet, because the promise settles only after the app states below have been sent.
  // Awaiting it here would block the test.
  const opening = open(onLateAnswer);
  await tell(states, 'background');
  await tell(states, 'active');
  return opening;
}

beforeEach(() => {
  jest.spyOn(AppState, 'addEventListener').mockImplementation(listenIn(states));
  jest.spyOn(Linking, 'addEventListener').mockImplementation(listenIn(links));
});

// `happen` runs after the window was minimized and before any link arrives. The last value lists
// what `onLateAnswer` must have received in total.
test.each<[string, () => unknown, unknown[]]>([
  ['still returns its result, once', () => undefined, [{ publicToken: 'p1' }]],
  ['returns nothing once the user has logged out', endCurrentSession, []],
  ['returns nothing once another window has opened', () => void open(), []],
])('a bank’s page in a minimized window %s', async (_, happen, expected) => {
  const onLateAnswer = jest.fn();
  expect(await minimize(onLateAnswer)).toBeNull();
  await happen();
  // This is not a return link, so it must neither count as an answer nor end the wait.
  await arrive('velmormoney://budget');
  await arrive(`${RETURN_URL}?data={"publicToken":"p1"}`);
  // A second return link must not be passed on, so the first case expects `p1` alone.
  await arrive(`${RETURN_URL}?data={"publicToken":"p2"}`);
  expect(onLateAnswer.mock.calls.flat()).toEqual(expected);
});
