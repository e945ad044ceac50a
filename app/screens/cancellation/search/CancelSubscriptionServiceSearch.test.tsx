/*
 * Checks that the service search holds back the typed name until the server has answered, then
 * leads a known service and an unknown one to different screens. The fake API keeps each search
 * pending, so the test can look at the screen before it releases the answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { CancelSubscriptionServiceSearch } from './CancelSubscriptionServiceSearch';

/**
 * Builds a query answer with one service per name. Called without names, it gives an empty result.
 */
const answerWith = (...names: string[]) => ({
  viewer: {
    __typename: 'User',
    id: 'me',
    allServices: {
      __typename: 'ServiceConnection',
      edges: names.map((name) => ({
        __typename: 'ServiceEdge',
        node: {
          __typename: 'Service',
          id: name,
          _id: 7,
          name,
          slug: name.toLowerCase(),
          square_logo: null,
          cancellable: true,
          cancel_method: null,
          cancel_instructions_html: null,
          phone_number: null,
          support_email: null,
          cancel_url: null,
        },
      })),
    },
  },
});

test('the service search does not offer the typed name as an unknown service while it is loading', async () => {
  // Resolvers of the pending searches, keyed by the search text.
  const answers: Record<string, (data: object) => void> = {};
  const [toIntro, toTypes] = [jest.fn(), jest.fn()];
  const Search = () => (
    <CancelSubscriptionServiceSearch
      subscription={{ _id: 3 } as never}
      sanitizedCohorts={undefined as never}
      navigateToCancelIntro={toIntro}
      navigateToCancelSubscriptionChooseType={toTypes}
    />
  );
  await renderScreen(Search, {
    route: Route.CancelSubscription_ServiceSearch,
    api: {
      // The first request has no text and is answered at once with no services. Any later one
      // stays open until the test calls its stored resolver.
      CancelSubscriptionServiceSearch: ({ query }) =>
        query ? new Promise((resolve) => (answers[query as string] = resolve)) : answerWith(),
    },
  });
  const type = async (text: string, found: string[]) => {
    await fireEvent.changeText(screen.getByPlaceholderText('Enter service name...'), text);
    // The resolver exists only once the component has sent the request for this text.
    await waitFor(() => expect(answers[text]).toBeDefined());
    // The answer is still pending here, so a visible row with the typed name would be the
    // premature offer this test guards against.
    expect(screen.queryByText(text)).toBeNull();
    await act(async () => answers[text]!(answerWith(...found)));
    const row = await screen.findByText(text);
    // For Spotify the found service and the typed name share one label, yet only a single row may
    // be left.
    expect(screen.getAllByLabelText(/^Tap to select /)).toHaveLength(1);
    await fireEvent.press(row);
  };
  await type('Spotify', ['Spotify']);
  expect(toIntro).toHaveBeenCalledTimes(1);
  expect(toTypes).not.toHaveBeenCalled();
  await type('Knitting Club', []);
  // The id 3 comes from the _id of the subscription passed to the component.
  expect(toTypes).toHaveBeenCalledWith({ subscriptionId: 3, customServiceName: 'Knitting Club' });
});
