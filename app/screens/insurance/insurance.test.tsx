/*
 * Tests the insurance screens through rendered output, with analytics and link opening mocked.
 * Some tests render a single screen, others a whole navigator with canned answers for its queries.
 * The list named opened records the routes and alerts that a test causes, in order, and service
 * lets a test change an answer midway and inspect the requests sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { trackOfferEvent } from '~/analytics/trackOfferEvent';
import { trackRevenue } from '~/analytics/trackRevenue';
import { openLink } from '~/navigation/helpers/openLink';
import { Route } from '~/navigation/helpers/Route';
import { InsurifyNavigator } from '~/navigation/navigators/insurance/InsurifyNavigator';
import { TrellisNavigator } from '~/navigation/navigators/insurance/TrellisNavigator';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { URLS } from '~/config/URLS';
import { TrellisLinkPane } from './flow/TrellisLinkPane';
import { TrellisProgress } from './flow/TrellisProgress';
import { TrellisWebviewScreen } from './flow/TrellisWebviewScreen';
import { OfferScreenV3 } from './offer/OfferScreenV3';
import { TrellisOfferIntroScreen } from './offer/TrellisOfferIntroScreen';

// Jest hoists these calls above the imports, so the screens already receive the mocks when they
// load.
jest.mock('~/analytics/trackEvent');
jest.mock('~/analytics/trackOfferEvent');
jest.mock('~/analytics/trackRevenue');
jest.mock('~/navigation/helpers/openLink');
// Resolves at once, so that code waiting for the modal to close can go on.
jest.mock('~/navigation/helpers/closeAppModal', () => ({ closeAppModal: async () => {} }));
jest.mock('~/navigation/helpers/openExternalLink');
// A fixed ID lets the tests compare whole addresses.
jest.mock('~/components/offers/usePartnerUserId', () => ({ usePartnerUserId: () => '7' }));

// Clears recorded calls but keeps the mocked implementations, so call counts start at zero in each
// test.
beforeEach(() => jest.clearAllMocks());

const action = (title: string, url: string) => ({ title, url, isSolid: true });
/**
 * The second action's link already has a query, which shows that further parameters are joined
 * with "&" rather than a second "?".
 */
const offer = {
  _id: '1',
  name: 'ARBOR',
  type: 'offer',
  title: '',
  message: '',
  backgroundImageUrl: '',
  screen: {
    title: 'Power',
    description: '',
    actions: [action('One', '/a'), action('Two', '/b?x=1')],
  },
};

it('pressing an offer’s button opens its link and reports the press', async () => {
  await renderScreen(() => <OfferScreenV3 offer={offer} />, {
    route: Route.AppModal_TrellisOfferIntro,
  });
  await fireEvent.press(screen.getByText('Two'));
  expect(openLink).toHaveBeenCalledWith('/b?x=1&utm_campaign=unknown');
  // The event carries the link as the offer defines it, without the added campaign.
  expect(trackEvent).toHaveBeenCalledWith('OfferV3 Screen Button Clicked', {
    offerName: 'ARBOR',
    url: '/b?x=1',
  });
  // The impression comes from showing the screen, before any press.
  expect(jest.mocked(trackOfferEvent).mock.calls.map(([{ type }]) => type)).toEqual([
    'impression',
    'click',
  ]);
  expect(trackRevenue).toHaveBeenCalledWith({ type: 'arbor' });
});

// ARBOR does not count as an introduction to insurance: it is passed over even when it comes
// first, and on its own it leads to the built-in title and button.
it.each([
  [['ARBOR', 'Gabi', 'TrellisCarInsurance'], 'Gabi’s screen', 'Two'],
  [['ARBOR'], 'Quickly see if we can lower your insurance rates.', 'Get a quote'],
])(
  'with the offers %j, the introduction to insurance quotes has the title “%s”',
  async (names, title, button) => {
    const alerts = names.map((name) => ({
      ...offer,
      name,
      screen: { ...offer.screen, title: `${name}’s screen` },
    }));
    const queryParams = { utm_medium: 'mail' };
    const { opened } = await renderScreen(
      () => <TrellisOfferIntroScreen queryParams={queryParams} />,
      { route: Route.AppModal_TrellisOfferIntro, api: { UseMobileAlerts: { viewer: { alerts } } } },
    );
    await screen.findByText(title);
    await fireEvent.press(screen.getByText(button));
    await waitFor(() =>
      expect(opened).toEqual([{ name: Route.AppModal_Trellis, params: { queryParams } }]),
    );
    // The offer's button has a link of its own, "/b?x=1", but here the press must open the Trellis
    // modal instead.
    expect(openLink).not.toHaveBeenCalled();
  },
);

it('the insurance page always receives the signed-in user’s ID, whatever a link contains', async () => {
  const queryParams = { external_partner_id: '8', ao: '0', utm_content: 'mail' };
  await renderScreen(TrellisWebviewScreen, {
    route: Route.Trellis_TrellisWebview,
    params: { queryParams },
  });
  // The ID is 7 and ao is 1 despite the link's 8 and 0. Both come in the link's order, because
  // overwriting a key in an object keeps its first position.
  expect(screen.getByLabelText('Savvy').props.source.uri).toBe(
    `${URLS.SAVVY_WEBVIEW_URL}?utm_source=carvolin&utm_content=mail&external_partner_id=7&ao=1`,
  );
});

// Without parameters, only the medium and the source have defaults, and the others are left out of
// the address entirely.
it.each([
  [undefined, 'utm_medium=auto&utm_source=velmormoney&click_id=7'],
  [
    { utm_medium: 'm', utm_source: 's', utm_term: 't', utm_campaign: 'c', utm_content: 'o' },
    'utm_medium=m&utm_source=s&utm_term=t&utm_campaign=c&utm_content=o&click_id=7',
  ],
])(
  'the page that compares insurers receives the link’s parameters, or default ones (%j)',
  async (queryParams, query) => {
    await renderScreen(InsurifyNavigator, {
      route: Route.AppModal_Insurify,
      params: { queryParams },
    });
    await fireEvent.press(screen.getByText('Take me to Insurify'));
    expect((await screen.findByLabelText('Insurify')).props.source.uri).toBe(
      `${URLS.INSURIFY_WEBVIEW}?${query}`,
    );
  },
);

it('links on the page for linking an insurance policy open outside this page', async () => {
  const setNavigationOptions = jest.fn();
  await renderScreen(
    () => (
      <TrellisLinkPane
        navigateTo={{ loading: jest.fn(), quotes: jest.fn() }}
        queryParams={undefined}
        setNavigationOptions={setNavigationOptions}
        removeNavigationX
        isForced={false}
        onIsPartialDataChange={jest.fn()}
      />
    ),
    { route: Route.Trellis_Offer },
  );
  // With removeNavigationX set, the header must render no close button.
  expect(setNavigationOptions.mock.lastCall[0].headerRight()).toBeNull();
  const { onShouldStartLoadWithRequest } = screen.getByLabelText('Link your car insurance').props;
  // One link into the app and one to a foreign site, since each takes a different way out of the
  // pane.
  const [own, foreign] = ['https://app.velmormoney.com/link/fendwell', 'https://example.org/'];
  const answers = [URLS.TRELLIS_LINK_PANE, own, foreign].map((url) =>
    onShouldStartLoadWithRequest({ url }),
  );
  expect(answers).toEqual([true, false, false]);
  // Needs waiting, because the link opens only after the promise for closing the modal has
  // resolved.
  await waitFor(() => expect(jest.mocked(openLink).mock.calls).toEqual([[own]]));
  expect(jest.mocked(openExternalLink).mock.calls).toEqual([[foreign]]);
});

it('the user can leave the search for insurance quotes after one minute', async () => {
  // Must be in place before rendering, to catch the interval that the view starts.
  const timers = jest.spyOn(globalThis, 'setInterval');
  const setNavigationOptions = jest.fn();
  await renderScreen(
    () => <TrellisProgress returnHomeOnClose setNavigationOptions={setNavigationOptions} />,
    { route: Route.Trellis_Loading },
  );
  // Picks the view's own interval by its period, so this number must match TICK_MS. The callbacks
  // are then called directly, without a real wait.
  const ticks = timers.mock.calls.flatMap(([tick, ms]) =>
    ms === 1000 ? [tick as () => void] : [],
  );
  const now = Date.now();
  // The view noted its start slightly before now was read, so the times keep a margin around the
  // limit of 60 seconds.
  for (const [seconds, calls] of [
    [58, 0],
    [61, 1],
  ] as const) {
    const clock = jest.spyOn(Date, 'now').mockReturnValue(now + seconds * 1000);
    await act(async () => ticks.forEach((tick) => tick()));
    clock.mockRestore();
    // One number serves both checks: the header is set and the notice shown together, or neither
    // is.
    expect(setNavigationOptions).toHaveBeenCalledTimes(calls);
    expect(screen.queryAllByText(/^This is taking longer/)).toHaveLength(calls);
  }
});

// Runs the whole flow twice: case 0 forces the pane, which then opens the loading screen itself,
// and case 1 relies on the parent to switch screens once the account is connected.
it.each([true, false])(
  'if linking an insurance policy fails, the user can try again and then sees quotes (case %#)',
  async (forceTrellisLinkPane) => {
    const offer = (companyName: string, type = 'ad') => ({
      companyName,
      type,
      buttonText: 'See rates',
      clickUrl: `https://quotes.test/${companyName}`,
    });
    const quotes = {
      quotesLoaded: true,
      shouldRelink: true,
      currentPlan: { issuerName: 'Acorn', totalPremiumCents: 61_250, termLengthMonths: 6 },
      quotesAndAds: [offer('Beech', 'quote'), offer('Cedar'), offer('Dogwood')],
    };
    // The first search answers with shouldRetry and the second with quotes, so the test passes
    // only if the screen asks again.
    let searches = 0;
    const { service, opened } = await renderScreen(TrellisNavigator, {
      route: Route.AppModal_Trellis,
      params: { forceTrellisLinkPane, queryParams: { utm_medium: 'mail' } },
      api: {
        TrellisOffer: { viewer: { id: 'me', trellisQuotes: { accountConnected: false } } },
        TrellisNativeFlow: {
          viewer: { trellisNativeIntro: { slug: 'trellis-native-flow-intro-screen_on' } },
        },
        GetSearchResultsForTrellisAccount: new Error('Not now'),
        TrellisLoadingScreen: () => {
          searches += 1;
          return { viewer: { trellisQuotes: searches > 1 ? quotes : { shouldRetry: true } } };
        },
      },
    });
    await fireEvent.press(await screen.findByText('Take me to Savvy'));
    const pane = await screen.findByLabelText('Link your car insurance');
    const tell = (message: string) => act(async () => pane.props.onMessage(message));
    // The failed attempt carries the opposite partial flag to the one that succeeds. If forced,
    // policy-6 sends false and policy-7 true, so a stale flag would show up in the last check.
    await tell(`trellis-linked:policy-6:${!forceTrellisLinkPane}`);
    // The failure adds the first entry, the question about changes the second and the reopened
    // modal the third.
    await waitFor(() => expect(opened).toHaveLength(1));

    // From now on the mutation succeeds. Its accountConnected value is what moves the unforced
    // flow on to the loading screen.
    service.answer({
      GetSearchResultsForTrellisAccount: {
        getSearchResultsForTrellisAccount: {
          viewer: { id: 'me', trellisQuotes: { accountConnected: true } },
        },
      },
    });
    await tell(`trellis-linked:policy-7:${forceTrellisLinkPane}`);
    // The price is 61,250 cents, shown in dollars.
    await screen.findByText('$612.50');
    expect(screen.getByText('for 6 months')).toBeTruthy();
    // Cedar and Dogwood are ads, whereas Beech is a quote and gets no such label.
    expect(screen.getAllByText('Ad')).toHaveLength(2);
    await waitFor(() => expect(opened).toHaveLength(2));
    expect(opened[1]!.params).toMatchObject({ title: 'Has anything changed?' });
    await answerAlert(opened, 'Update my information');
    // Updating the information forces the pane even if the first visit did not, and keeps the
    // link's parameters.
    await waitFor(() =>
      expect(opened[2]).toMatchObject({
        name: Route.AppModal_Trellis,
        params: { forceTrellisLinkPane: true, queryParams: { utm_medium: 'mail' } },
      }),
    );
    await fireEvent.press(screen.getByLabelText('See rates, Cedar'));
    expect(openExternalLink).toHaveBeenCalledWith('https://quotes.test/Cedar');
    // Index 1 is the second attempt, the one that succeeded.
    expect(
      service.requestsOf('GetSearchResultsForTrellisAccount')[1]!.variables.input,
    ).toMatchObject({ accountReference: 'policy-7', didAuthenticate: false });
    expect(service.requestsOf('TrellisLoadingScreen')[1]!.variables).toMatchObject({
      isPartialData: forceTrellisLinkPane,
    });
  },
);

// If the search is over, the flow goes directly to the quotes screen; if not, it passes through
// the loading screen, whose first answer already says that quotes are loaded.
it.each([true, false])(
  'if no better insurance is found, the app praises the current plan (search already over: %s)',
  async (isOver) => {
    await renderScreen(TrellisNavigator, {
      route: Route.AppModal_Trellis,
      api: {
        TrellisOffer: {
          viewer: { trellisQuotes: { accountConnected: true, quotesLoaded: isOver } },
        },
        TrellisNativeFlow: { viewer: {} },
        // The policy is already linked, so the user is not asked for it.
        TrellisLoadingScreen: { viewer: { trellisQuotes: { quotesLoaded: true } } },
      },
    });
    await screen.findByText("You're on a great plan!");
  },
);
