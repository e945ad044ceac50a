import { useQuery } from '~/graphql/useQuery';
import { DynamicExperimentsDocument } from './DynamicExperiments.generated';

/**
 * Returns the user's variants of the experiments that compare texts. The service also sends these
 * texts, such as the headline of a card.
 */
export const useDynamicExperiments = () =>
  useQuery({ query: DynamicExperimentsDocument })[0].data?.viewer;
