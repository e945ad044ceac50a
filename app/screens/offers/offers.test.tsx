/*
 * Tests the offer screens, some on their own and some inside their navigator, with a fake API
 * where data is needed. They check where the user is led: the address handed to a link helper, the
 * callback that ran or the text on the screen. The link helpers are mocked, so nothing leaves the
 * app.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { URLS } from '~/config/URLS';
import { Route } from '~/navigation/helpers/Route';
import { ArborNavigator } from '~/navigation/navigators/offers/ArborNavigator';
import { MortgageRefinanceNavigator } from '~/navigation/navigators/offers/MortgageRefinanceNavigator';
import { renderScreen } from '~/testing/renderScreen';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { openLink } from '~/navigation/helpers/openLink';
import { setContentCards } from '~/state/slices/contentCards/contentCardsReducer';
import { getStore } from '~/state/store/getStore';
import { CurrentDisclosureSheet } from './CurrentDisclosureSheet';
import { ArborWebviewScreen } from './energy/ArborWebviewScreen';
import { MortgageRate } from './mortgage/MortgageRate';
import { PartnershipOffersScreen } from './partnerships/PartnershipOffersScreen';

jest.mock('~/navigation/helpers/openExternalLink');
jest.mock('~/navigation/helpers/openLink');
// Jest moves these mocks above the imports, so the screens already receive them. The fixed ID
// makes the expected addresses exact.
jest.mock('~/components/offers/usePartnerUserId', () => ({ usePartnerUserId: () => '7' }));

it('the overdraft disclosure opens the bank’s terms', async () => {
  await renderScreen(CurrentDisclosureSheet, { route: Route.AppModal_AdvertiserDisclosure });
  await fireEvent.press(screen.getByRole('button'));
  expect(openExternalLink).toHaveBeenCalledWith(
    `${URLS.CURRENT_WEBSITE}/overdraft_protection_terms_of_service/`,
  );
});

/**
 * The addresses are compared as whole strings, so the order of the parameters matters too.
 */
const CAMPAIGN = 'utm_campaign=velmormoneydashboard_instate&affiliate=velmormoney';

// In the second case the empty medium stays in the address, while the empty ID removes its
// parameter.
it.each([
  [undefined, `utm_source=velmormoney&utm_medium=partner&${CAMPAIGN}&external_partner_id=7`],
  [{ utm_medium: '', external_partner_id: '' }, `utm_source=velmormoney&utm_medium=&${CAMPAIGN}`],
])(
  'the parameters of a link replace the default ones in the URL of the energy partner’s page (case %#)',
  async (queryParams, query) => {
    // The page can be reached directly or through the information screen, and both ways must give
    // the same address.
    for (const openStraightToWebview of [true, false]) {
      const { unmount } = await renderScreen(ArborNavigator, {
        route: Route.AppModal_Arbor,
        params: { openStraightToWebview, queryParams },
      });
      if (!openStraightToWebview) await fireEvent.press(screen.getByText('Take me to Arbor'));
      expect(screen.getByLabelText('Arbor').props.source.uri).toBe(
        `${URLS.ARBOR_WEBVIEW_BASE_URL}?${query}`,
      );
      // Without this, the second round would start with the first navigator still mounted.
      await unmount();
    }
  },
);

it('the offers page groups its offers and highlights the button of the group that is visible', async () => {
  const offer = (placement: string, title: string) => ({
    id: title,
    title,
    type: 'Classic' as const,
    isControl: false,
    domain: 'See it',
    url: `https://velmor.test/${title}`,
    extras: { placement },
  });
  // Filled before rendering, so the page starts with its offers.
  getStore().dispatch(
    setContentCards([
      offer('Offer_Bills', 'Phone'),
      offer('Offer_Velmor', 'Mortgage'),
      offer('Offer_Bills', 'Energy'),
    ]),
  );
  await renderScreen(() => <PartnershipOffersScreen setNavigationOptions={jest.fn()} />, {
    route: Route.AppModal_PartnershipOffers,
  });
  // Mortgage comes first although it was added second, because its group precedes the bills.
  // Energy also comes before Phone, unlike in the store.
  expect(screen.getAllByLabelText(/^See it/).map(({ props }) => props.accessibilityLabel)).toEqual([
    'See it, Mortgage',
    'See it, Energy',
    'See it, Phone',
  ]);
  await fireEvent.press(screen.getByLabelText('See it, Energy'));
  expect(openLink).toHaveBeenCalledWith('https://velmor.test/Energy');

  const group = (name: string) => screen.getByRole('header', { name });
  const chosen = () => screen.getByRole('button', { selected: true });
  // The event is fired on a header and passed up to the nearest ancestor that handles scrolling.
  const scrollTo = (y: number) =>
    fireEvent.scroll(group('Bills'), { nativeEvent: { contentOffset: { x: 0, y } } });
  // Tests have no real layout, so the positions are set by hand: Velmor covers 24 to 384 and Bills
  // 400 to 760.
  for (const [name, y] of [
    ['Velmor', 24],
    ['Bills', 400],
  ] as const) {
    await fireEvent(group(name), 'layout', { nativeEvent: { layout: { y, height: 360 } } });
  }
  expect(chosen()).toHaveTextContent('All');
  // Bills starts at 400 but must be highlighted at 380 already, shortly before its header reaches
  // the top.
  await scrollTo(380);
  expect(chosen()).toHaveTextContent('Bills');
  await scrollTo(90);
  expect(chosen()).toHaveTextContent('Velmor');
  await fireEvent.press(screen.getByRole('button', { name: 'Bills' }));
  // This position lies within Velmor, yet the button just pressed has to stay highlighted.
  await scrollTo(200);
  expect(chosen()).toHaveTextContent('Bills');
  await scrollTo(0);
  expect(chosen()).toHaveTextContent('All');
  await act(
    async () => void getStore().dispatch(setContentCards([offer('Offer_Velmor', 'Mortgage')])),
  );
  // At 380 Bills was highlighted before. Now that the group is gone, its old position must no
  // longer count.
  await fireEvent.scroll(group('Velmor'), { nativeEvent: { contentOffset: { x: 0, y: 380 } } });
  expect(chosen()).toHaveTextContent('Velmor');
  await act(async () => void getStore().dispatch(setContentCards([])));
  expect(screen.getByText('No offers available at this time.')).toBeTruthy();
  expect(screen.queryByText('All')).toBeNull();
});

it('refinancing is offered only if the user’s mortgage rate is valid and above the market rate', async () => {
  // One mock serves both callbacks, so its calls also record their order.
  const led = jest.fn();
  const { service } = await renderScreen(
    () => (
      <MortgageRate
        navigateQualified={() => led('refinance')}
        navigateUnqualified={() => led('stay')}
      />
    ),
    {
      route: Route.MortgageRefinance_MortgageRate,
      api: {
        CurrentMortgageRate: { viewer: { publicMortgageRate: 6.4 } },
        UpdateUserAttributes: {},
      },
    },
  );
  const enter = async (rate: string) => {
    await fireEvent.changeText(screen.getByLabelText('Mortgage Rate'), rate);
    await fireEvent.press(screen.getByText('Continue'));
  };
  // Just above the limit of 20.99, so it must give an error and no navigation.
  await enter('21');
  await screen.findByText('Rate must be between .01%—20.99%.');
  expect(led).not.toHaveBeenCalled();
  const ways: string[][] = [];
  // The market rate is 6.4, so 7.25 qualifies and 5.5 does not. The repeated 5.5 checks that the
  // same rate can be submitted twice.
  for (const [rate, way] of [
    ['7.25', 'refinance'],
    ['5.5', 'stay'],
    ['5.5', 'stay'],
  ] as const) {
    await enter(rate);
    ways.push([way]);
    // Compares the full list of calls, so an extra navigation would fail as well as a missing one.
    await waitFor(() => expect(led.mock.calls).toEqual(ways));
  }
  // Three updates for four entries: the rejected 21 was not saved.
  expect(
    service.requestsOf('UpdateUserAttributes').map(({ variables }) => variables.input),
  ).toEqual([7.25, 5.5, 5.5].map((declaredMortgageRate) => ({ declaredMortgageRate })));
});

it('refinancing a mortgage first asks for the current rate, but taking cash out does not', async () => {
  await renderScreen(MortgageRefinanceNavigator, {
    route: Route.AppModal_KTVRefiType,
    api: {
      CurrentMortgageRate: { viewer: { publicMortgageRate: 6.4 } },
      UpdateUserAttributes: {},
    },
  });
  // A function, because the last opened address changes during the test.
  const leftFor = () => jest.mocked(openExternalLink).mock.lastCall?.[0];
  await fireEvent.press(screen.getByText('Take cash out on my home'));
  // Opened right after the tap, with no question about the rate in between.
  expect(leftFor()).toMatch(/loanpurpose=cashOut&qls=VMA_cashout$/);
  await fireEvent.press(screen.getByText('Refinance my home'));
  await fireEvent.changeText(await screen.findByLabelText('Mortgage Rate'), '7.25');
  await fireEvent.press(screen.getByText('Continue'));
  await fireEvent.press(await screen.findByText('Get Your Rates'));
  expect(leftFor()).toMatch(/loanpurpose=refinance&qls=VMA_refinance$/);
});

it('if the user enters a mortgage rate before the market rate has loaded, the page waits for it', async () => {
  const [stay, refinance] = [jest.fn(), jest.fn()];
  // Lets the test decide when the market rate arrives.
  const market = Promise.withResolvers<object>();
  await renderScreen(
    () => <MortgageRate navigateQualified={refinance} navigateUnqualified={stay} />,
    {
      route: Route.MortgageRefinance_MortgageRate,
      api: { CurrentMortgageRate: () => market.promise, UpdateUserAttributes: {} },
    },
  );
  await fireEvent.changeText(screen.getByLabelText('Mortgage Rate'), '7.25');
  await fireEvent.press(screen.getByText('Continue'));
  // The disabled button shows that the rate was accepted and the page is waiting.
  await waitFor(() => expect(screen.getByLabelText('Continue')).toBeDisabled());
  await act(async () => market.resolve({ viewer: { publicMortgageRate: 6.4 } }));
  // The arrival of the market rate is enough to lead the user on, without a second press.
  await waitFor(() => expect(refinance).toHaveBeenCalledTimes(1));
  expect(stay).not.toHaveBeenCalled();
});

it('a partner’s page that fails to load shows an error and can be loaded again', async () => {
  const setNavigationOptions = jest.fn();
  await renderScreen(() => <ArborWebviewScreen {...{ setNavigationOptions }} />, {
    route: Route.Arbor_Webview,
  });
  // Looks the page up anew each time and returns null if it is absent, which is expected after the
  // failure.
  const page = () => screen.queryByLabelText('Arbor');
  // Calls the handler directly to simulate a failed load, as no real page is loaded here.
  await act(async () => page()!.props.onError({ code: -2, description: 'offline' }));
  expect(screen.getByText('This page didn’t load')).toBeTruthy();
  expect(page()).toBeNull();
  await fireEvent.press(screen.getByText('Try again'));
  // Finds the page again after the retry and reports a finished load, which must set the header
  // title.
  await act(async () => page()!.props.onLoadEnd({ nativeEvent: {} }));
  expect(setNavigationOptions).toHaveBeenCalledWith({ headerTitle: 'Arbor' });
});
