/*
 * Checks which page replaces a screen that throws, and what its buttons and the automatic retry
 * do. Most tests render a component that throws for as long as a local variable says so, then
 * change the variable and expect the content after a retry. Several platform modules are fakes
 * that record calls, so a test resets such a record before it relies on it.
 */
import { CombinedError } from '@urql/core';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { GraphQLError } from 'graphql';
import { Text } from 'react-native';
import { ThemeProvider } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { externalLinks } from '~/platform/externalLinks/externalLinks.fake';
import { changeNetwork } from '~/platform/network/network.fake';
import { splash } from '~/platform/splash/splash.fake';
import { supportChat } from '~/platform/supportChat/supportChat.fake';
import { updates } from '~/platform/updates/updates.fake';
import { renderScreen } from '~/testing/renderScreen';
import { ErrorBoundary } from './ErrorBoundary';

/**
 * Builds the error of a request that failed on the network. Without `status` it has no response at
 * all. With 403 the boundary picks the firewall page, with 502 the network page.
 */
const unreachable = (status?: number) =>
  new CombinedError({
    networkError: new Error('Failed to fetch'),
    response: status === undefined ? undefined : { status },
  });

/**
 * Builds an error that the service returned in its answer. It has no `networkError`, so the
 * boundary goes on to the parsed GraphQL error.
 */
const coded = (code: string, message: string) =>
  new CombinedError({ graphQLErrors: [new GraphQLError(message, { extensions: { code } })] });

/**
 * The name is what counts, because the boundary compares it to recognise screen code that wasn't
 * downloaded.
 */
const notFetched = Object.assign(new Error('Loading failed'), { name: 'AsyncRequireError' });

beforeEach(() => {
  // Silences `console.error`, because React logs each error that an error boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});

test.each([
  ['a lost connection', unreachable(), 'We can’t connect right now'],
  ['screen code that can’t be downloaded', notFetched, 'We can’t connect right now'],
  ['a failing service', unreachable(502), 'We can’t connect right now'],
  ['a firewall that refuses the request', unreachable(403), 'Your connection was blocked'],
  ['an error in the response', coded('EXTERNAL_SERVICE_ERROR', 'no'), 'This page didn’t load'],
  ['a bug in the screen', new TypeError('undefined'), 'This page didn’t load'],
  ['an outdated app', coded('APP_UPDATE_REQUIRED', 'Too old'), /Please update your/],
])('the heading of the error page fits the cause of the failure: %s', async (_, error, title) => {
  // `Page` reads this on each render, so once it is false the next mount succeeds.
  let isBroken = true;
  const Page = () => {
    if (isBroken) throw error;
    return <Text>content</Text>;
  };
  const Screen = () => (
    <ErrorBoundary>
      <Page />
    </ErrorBoundary>
  );
  await renderScreen(Screen, { route: Route.Home_Dashboard });
  expect(screen.getByRole('header', { name: title })).toBeTruthy();
  const retry = screen.queryByRole('button', { name: 'Try again' });
  // The page of an outdated app has no such button, so that case ends after the heading.
  if (!retry) return;
  isBroken = false;
  await fireEvent.press(retry);
  expect(screen.getByText('content')).toBeTruthy();
});

// Each row gives the expected number of restarts and the status that a request for the code
// receives, where null makes the request itself fail.
test.each([
  ['restarts the app if a newer version has replaced that code', 1, 404],
  ['only reloads the screen if the connection has returned', 0, 200],
  ['only reloads the screen if there is still no connection', 0, null],
])('when a screen’s code can’t be downloaded, “Try again” %s', async (_, restarts, status) => {
  updates.reset();
  // `Object.assign` adds `request` to the shared `notFetched` object, not to a copy, so it is
  // still there in the next rows.
  let error: Error | null = Object.assign(notFetched, { request: 'http://localhost/screen.js' });
  const Page = () => {
    if (error) throw error;
    return <Text>content</Text>;
  };
  const Screen = () => (
    <ErrorBoundary>
      <Page />
    </ErrorBoundary>
  );
  await renderScreen(Screen, { route: Route.Home_Dashboard });
  globalThis.fetch = jest.fn(async () => {
    if (status === null) throw new TypeError('Failed to fetch');
    return new Response('', { status });
  });
  error = null;
  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  // Either outcome ends the wait, because a restart adds one recorded call and a reload shows the
  // content once. The check after it tells the two apart.
  await waitFor(() =>
    expect(updates.calls.length + screen.queryAllByText('content').length).toBe(1),
  );
  expect(updates.calls).toHaveLength(restarts);
});

test('the error page of an outdated app has a button that opens the app’s page in the store', async () => {
  externalLinks.reset();
  const Page = () => {
    throw coded('APP_UPDATE_REQUIRED_GLOBAL', 'Too old');
  };
  const Screen = () => (
    <ErrorBoundary>
      <Page />
    </ErrorBoundary>
  );
  await renderScreen(Screen, { route: Route.Home_Dashboard });
  // `getByText` throws if the text is missing, so this line checks that the service's message
  // replaces the default description.
  screen.getByText('Too old');
  await fireEvent.press(screen.getByRole('button', { name: 'Update Now' }));
  const opened = externalLinks.calls.find(({ method }) => method === 'openUrl');
  // Checks only the end of the address, whatever comes before it.
  expect(opened?.args[0]).toMatch(/details\?id=com\.velmor\.money$/);
});

test('a page that failed because of a lost connection reloads by itself once the service responds', async () => {
  let isBroken = true;
  const Page = () => {
    if (isBroken) throw unreachable();
    return <Text>content</Text>;
  };
  const Screen = () => (
    <ErrorBoundary>
      <Page />
    </ErrorBoundary>
  );
  // The first ping fails, so the return of the network alone must not reload the page.
  const { service } = await renderScreen(Screen, {
    route: Route.Home_Dashboard,
    api: { Ping: new Error('DOWN') },
  });
  // From here on the page could render, so only the absence of a retry keeps the content away.
  isBroken = false;
  await act(async () => changeNetwork(true));
  await waitFor(() => expect(service.requestsOf('Ping')).toHaveLength(1));
  expect(screen.queryByText('content')).toBeNull();
  // Lets the next ping succeed, after which the screen is mounted again without a press.
  service.answer({ Ping: { __typename: 'Query' } });
  await act(async () => changeNetwork(true));
  expect(await screen.findByText('content')).toBeTruthy();
});

test('if the app fails during startup, an error page replaces the splash screen and offers support', async () => {
  splash.reset();
  const Broken = () => {
    throw new Error('A provider is broken');
  };
  // Doesn't use `renderScreen`, so that only the theme surrounds the boundary, as in a failure
  // before any screen exists.
  await render(
    <ThemeProvider theme={{ colorScheme: 'light' }}>
      <ErrorBoundary>
        <Broken />
      </ErrorBoundary>
    </ThemeProvider>,
  );
  expect(screen.getByRole('button', { name: 'Try again' })).toBeTruthy();
  expect(splash.calls).toEqual([{ method: 'hide', args: [] }]);

  // Nobody is signed in, so the chat opens for an unidentified user.
  supportChat.reset();
  await fireEvent.press(screen.getByText('Contact Support'));
  // The comparison also fixes the order: the login has to come before the chat is presented.
  expect(supportChat.calls.map(({ method }) => method)).toEqual([
    'loginUnidentifiedUser',
    'present',
  ]);
});
