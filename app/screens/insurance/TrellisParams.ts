import type { FragmentType } from '~/graphql/getFragment';
import type { TrellisQuotesScreen_TrellisQuotesFragmentDoc } from '~/mutations/insurance/TrellisQuotes.generated';
import type { QueryParams } from '~/utilities/links/QueryParams';

export interface TrellisParams {
  queryParams?: QueryParams | undefined;
  /** Shows the page for linking an insurance policy even if one is already linked. */
  forceTrellisLinkPane?: boolean | undefined;
  returnHomeOnClose?: boolean | undefined;
  onQuotesLoaded?: (() => void) | undefined;
  isPartialData?: boolean | undefined;
}

export interface TrellisQuotesParams extends TrellisParams {
  trellisQuotes: FragmentType<typeof TrellisQuotesScreen_TrellisQuotesFragmentDoc>;
}

/** Each function replaces the current screen, so the user cannot go back to it. */
export interface NavigateTo {
  loading: (params: TrellisParams) => void;
  quotes: (params: TrellisQuotesParams) => void;
}
