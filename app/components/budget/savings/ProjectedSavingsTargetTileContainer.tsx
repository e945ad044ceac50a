/*
 * Reads the savings fragment, lets `useSavingsTargetTile` project the current month from it and
 * spreads the result onto the shared `SavingsTile`.
 */
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { SavingsTile } from './SavingsTile';
import { SavingsTargetTileFragmentFragmentDoc as Document } from './savingsTiles.generated';
import { useSavingsTargetTile } from './useSavingsTargetTile';

export const ProjectedSavingsTargetTileContainer = ({
  fragment,
}: {
  fragment: FragmentType<typeof Document>;
}) => <SavingsTile {...useSavingsTargetTile(getFragment(Document, fragment))} />;
