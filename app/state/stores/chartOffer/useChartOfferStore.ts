import { boolean, nullable, object } from 'zod/mini';

import { createStore } from '../createStore';

/** Which chart cards the user's variants bring. */
export interface ChartOffer {
  hasSpendLimit: boolean;
  hasCashManagement: boolean;
}

const CHART_OFFER_SCHEMA_SHAPE = {
  offer: nullable(object({ hasSpendLimit: boolean(), hasCashManagement: boolean() })),
};

/** As the service last told it, so that the next start needn't wait to hear of it. */
export const useChartOfferStore = createStore<{ offer: ChartOffer | null }>(
  { id: 'chartOffer', persistToDeviceStorage: true, schema: CHART_OFFER_SCHEMA_SHAPE },
  () => ({ offer: null }),
);
