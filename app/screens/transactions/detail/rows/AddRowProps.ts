import type { ColorName } from '~/component-library';

/** Props of every row that adds something to a transaction. */
export interface AddRowProps {
  color: ColorName;
  shortenedNames: boolean;
  showAddSectionIcons: boolean;
  onPress: () => void;
}
