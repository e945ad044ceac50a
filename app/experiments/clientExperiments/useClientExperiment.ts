import { useEffect } from 'react';
import { trackExperimentCohort } from '~/analytics/trackExperimentCohort';
import { monitoring } from '~/platform/monitoring/monitoring';
import { setClientExperiment } from '~/state/slices/abtests/setClientExperiment';
import { useRedux } from '~/state/store/useRedux';
import { useReduxDispatch } from '~/state/store/useReduxDispatch';
import { logger } from '~/utilities/logger/logger';
import { allocations } from './allocations';
import {
  createClientExperiment,
  toResult,
  type ClientExperimentResult,
} from './createClientExperiment';

/** The device's variants, chosen once, so that none changes while the app is running. */
const evaluatedExperiments: Partial<Record<string, ClientExperimentResult>> = Object.fromEntries(
  Object.entries(allocations).map(([slug, allocation]) => [
    slug,
    createClientExperiment(slug, allocation)(),
  ]),
);

/**
 * Returns the variant that the app itself has chosen for this device. If the experiment was removed
 * from the app, the device keeps its last variant.
 */
export function useClientExperiment(slug: string): ClientExperimentResult {
  const dispatch = useReduxDispatch();
  const stored = useRedux((state) => state.abtests.clientExperiments[slug]);
  const evaluated = evaluatedExperiments[slug];

  useEffect(() => {
    if (!evaluated) {
      logger.error(`Could not find valid allocation for experiment slug "${slug}"`);
      return;
    }
    trackExperimentCohort(slug, evaluated.slug);
    dispatch(setClientExperiment({ [slug]: evaluated.variant }));
    monitoring.addFeatureFlagEvaluation(slug, evaluated.variant);
  }, [slug, evaluated, dispatch]);

  return evaluated ?? toResult(slug, stored ?? 'off');
}
