import type { FragmentType } from '~/graphql/getFragment';
import type { TrellisQuotesScreen_TrellisQuotesFragmentDoc } from '~/mutations/insurance/TrellisQuotes.generated';
import type { QueryParams } from '~/utilities/links/QueryParams';

export interface TrellisParams {
  queryParams?: QueryParams | undefined;
  /** Asks for a policy although one is linked. */
  forceTrellisLinkPane?: boolean | undefined;
  returnHomeOnClose?: boolean | undefined;
  onQuotesLoaded?: (() => void) | undefined;
  isPartialData?: boolean | undefined;
}

export interface TrellisQuotesParams extends TrellisParams {
  trellisQuotes: FragmentType<typeof TrellisQuotesScreen_TrellisQuotesFragmentDoc>;
}

/** Each takes the place of the route in front. */
export interface NavigateTo {
  loading: (params: TrellisParams) => void;
  quotes: (params: TrellisQuotesParams) => void;
}
