/*
 * Reads an institution's logo, color and name from GraphQL data and passes them to
 * `InstitutionLogoUI`, which does the drawing.
 */
import type { FragmentType } from '~/graphql/getFragment';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import {
  InstitutionLogo_InstitutionFragmentDoc,
  type InstitutionLogo_InstitutionFragment,
} from './InstitutionLogo.generated';
import { InstitutionLogoUI, type InstitutionLogoUIProps } from './InstitutionLogoUI';

export interface InstitutionLogoProps extends Omit<
  InstitutionLogoUIProps,
  'logoURL' | 'institutionColor'
> {
  institution:
    | FragmentType<typeof InstitutionLogo_InstitutionFragmentDoc>
    | InstitutionLogo_InstitutionFragment
    | null
    | undefined;
}

export function InstitutionLogo({ institution, ...logo }: InstitutionLogoProps) {
  const data = getFragmentOrLegacyType<InstitutionLogo_InstitutionFragment, null | undefined>(
    InstitutionLogo_InstitutionFragmentDoc,
    institution,
  );
  // A missing institution gives the label "institution logo" and no URL, which leads to the bank
  // icon. `logo` comes last, so a caller's own label wins.
  return (
    <InstitutionLogoUI
      logoURL={data?.icon_url}
      institutionColor={data?.light_color ?? data?.primary_color}
      accessibilityLabel={`${data?.short_name ?? 'institution'} logo`}
      {...logo}
    />
  );
}
