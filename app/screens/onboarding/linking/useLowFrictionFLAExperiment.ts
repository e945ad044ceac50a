/*
 * Maps the slug of an experiment to a layout name, with "off" for a missing or unknown slug.
 */
import { useEffect } from 'react';
import { useSelectBankQuery } from '~/components/linking/useSelectBankQuery';
import { useQuery } from '~/graphql/useQuery';
import { LowerFrictionFlaDocument } from './Linking.generated';

const VARIANTS = ['types', 'shortcut', 'search', 'image'] as const;

export const PURPOSE = 'onboarding_transactions';

/**
 * Returns the layout of the step for linking accounts. Also preloads the banks for the layouts with
 * tiles.
 */
export function useLowFrictionFLAExperiment() {
  const [{ data, fetching }] = useQuery({ query: LowerFrictionFlaDocument });
  const slug = data?.viewer?.experiment.slug;
  const variant =
    VARIANTS.find((name) => slug === `lower-friction-fla_${name}`) ?? ('off' as const);
  // Paused, so that mounting loads no banks; the effect below does so for layouts with tiles.
  const { execute } = useSelectBankQuery({ institutionConnectPurpose: PURPOSE, pause: true });
  const showsTiles = variant === 'shortcut' || variant === 'search';
  useEffect(() => {
    if (showsTiles) execute();
  }, [showsTiles, execute]);
  // A failed query has no data but has stopped fetching, so loading ends with "off".
  return { variant, loading: !data && fetching };
}
