/*
 * Maps the links for offers, loans and quizzes to modals. The handlers differ mainly in their
 * treatment of the query: some pass it on whole, some adjust it first, and others ignore it.
 */
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { sanitizeArborQueryFromDeepLink } from '../arborQueryParams';
import type { DeepLinkAction, DeepLinkActions } from '../DeepLinkAction';
import { modal } from '../open';
import { getText } from '../readQuery';

/**
 * Insurify gets these as single values. They are spread after the query and so replace its
 * entries: a repeated `utm_source` becomes undefined, while a repeated `offer` stays a list.
 */
const CAMPAIGN_KEYS = ['utm_medium', 'utm_term', 'utm_source', 'utm_campaign', 'utm_content'];

/**
 * A `user_id` is also sent as `external_partner_id` and replaces the link's own value there;
 * without a `user_id`, that value stays.
 */
const openInsuranceIntro: DeepLinkAction = ({ query }) =>
  openModal(Route.AppModal_TrellisOfferIntro, {
    queryParams: { ...query, ...(query.user_id && { external_partner_id: query.user_id }) },
  });

const openArbor: DeepLinkAction = ({ query }) =>
  openModal(Route.AppModal_Arbor, { queryParams: sanitizeArborQueryFromDeepLink(query) });

/**
 * For '/link/fendwell' the presence of `history` counts and not its value, so `?history=0` shows
 * the history too.
 */
export const offerActions: DeepLinkActions = {
  '/link/fendwell?history=t': modal(Route.AppModal_FendWell, { showHistory: true }),
  '/link/fendwell': ({ query }) =>
    openModal(Route.AppModal_FendWell, { showHistory: 'history' in query }),
  '/link/velmorloans': () => {
    // The funnel event must precede the modal.
    trackFunnelStart({ entryPoint: 'Deeplink', feature: 'VelmorLoans' });
    return openModal(Route.AppModal_VelmorLoans, {});
  },
  '/link/velmorloans/intro': modal(Route.AppModal_VelmorLoans, {
    initialRouteName: Route.VelmorLoans_Introduction,
  }),
  '/link/trellis-intro': openInsuranceIntro,
  '/link/insurance': openInsuranceIntro,
  '/link/insurify': ({ query }) =>
    openModal(Route.AppModal_Insurify, {
      queryParams: {
        ...query,
        ...Object.fromEntries(CAMPAIGN_KEYS.map((key) => [key, getText(query, key)])),
      },
    }),
  '/link/trellis': ({ query }) => openModal(Route.AppModal_Trellis, { queryParams: query }),
  '/link/arbor': openArbor,
  '/link/arcadia': openArbor,
  '/link/partnerships': modal(Route.AppModal_PartnershipOffers),
  '/link/creditcardquiz': modal(Route.AppModal_CreditCardQuiz),
  '/link/mortgage-refinance': modal(Route.AppModal_KTVRefiType),
};
