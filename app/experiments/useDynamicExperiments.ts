import { useQuery } from '~/graphql/useQuery';
import { DynamicExperimentsDocument } from './DynamicExperiments.generated';

/** Returns the experiments whose texts come from the service. */
export const useDynamicExperiments = () =>
  useQuery({ query: DynamicExperimentsDocument })[0].data?.viewer;
