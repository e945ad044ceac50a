import { useQuery } from '~/graphql/useQuery';
import { DynamicExperimentsDocument } from './DynamicExperiments.generated';

/**
 * Returns the user's variants of the experiments that compare texts, such as two headlines of a
 * card. Each variant contains its texts.
 */
export const useDynamicExperiments = () =>
  useQuery({ query: DynamicExperimentsDocument })[0].data?.viewer;
