/*
 * Saves a new chart offer only if its content differs from the current one. An equal offer in a
 * new object would otherwise notify every subscriber for nothing.
 */
import { equalByValue } from '~/utilities/values/equalByValue';
import { useChartOfferStore, type ChartOffer } from './useChartOfferStore';

export function setChartOffer(offer: ChartOffer): void {
  if (!equalByValue(useChartOfferStore.getState().offer, offer)) {
    useChartOfferStore.setState({ offer });
  }
}
