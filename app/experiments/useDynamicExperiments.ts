import { useQuery } from '~/graphql/useQuery';
import { DynamicExperimentsDocument } from './DynamicExperiments.generated';

/** The experiments whose texts the service writes. */
export const useDynamicExperiments = () =>
  useQuery({ query: DynamicExperimentsDocument })[0].data?.viewer;
