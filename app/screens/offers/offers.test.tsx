import { fireEvent, screen } from '@testing-library/react-native';
import { URLS } from '~/config/URLS';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { CurrentDisclosureSheet } from './CurrentDisclosureSheet';
import { ArborWebviewScreen } from './energy/ArborWebviewScreen';

jest.mock('~/navigation/helpers/openExternalLink');
jest.mock('~/components/offers/usePartnerUserId', () => ({ usePartnerUserId: () => '7' }));

it('the overdraft disclosure opens the bank’s terms', async () => {
  await renderScreen(CurrentDisclosureSheet, { route: Route.AppModal_AdvertiserDisclosure });
  await fireEvent.press(screen.getByRole('button'));
  expect(openExternalLink).toHaveBeenCalledWith(
    `${URLS.CURRENT_WEBSITE}/overdraft_protection_terms_of_service/`,
  );
});

const CAMPAIGN = 'utm_campaign=velmormoneydashboard_instate&affiliate=velmormoney';

it.each([
  [undefined, `utm_source=velmormoney&utm_medium=partner&${CAMPAIGN}&external_partner_id=7`],
  [{ utm_medium: '', external_partner_id: '' }, `utm_source=velmormoney&utm_medium=&${CAMPAIGN}`],
])('the energy partner is told %j', async (queryParams, query) => {
  await renderScreen(
    () => <ArborWebviewScreen queryParams={queryParams} setNavigationOptions={jest.fn()} />,
    {
      route: Route.Arbor_Webview,
    },
  );
  expect(screen.getByLabelText('Arbor').props.source.uri).toBe(
    `${URLS.ARBOR_WEBVIEW_BASE_URL}?${query}`,
  );
});
