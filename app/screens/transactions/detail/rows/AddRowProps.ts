/*
 * Holds the props that the rows of `AddSection` have in common.
 */
import type { ColorName } from '~/component-library';

export interface AddRowProps {
  color: ColorName;
  shortenedNames: boolean;
  showAddSectionIcons: boolean;
  onPress: () => void;
}
