import type { ColorName } from '~/component-library';

/** What the rows for additions have in common. */
export interface AddRowProps {
  color: ColorName;
  shortenedNames: boolean;
  showAddSectionIcons: boolean;
  onPress: () => void;
}
