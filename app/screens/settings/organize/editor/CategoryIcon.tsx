/*
 * Shows the current icon in a picker field and puts its key into the accessibility label, since
 * the picture itself has no text.
 */
import { Icon } from '~/component-library';
import { PickerField } from './PickerField';

interface Props {
  iconKey: string;
  openSetIconSheet: () => void;
}

export const CategoryIcon = ({ iconKey, openSetIconSheet }: Props) => (
  <PickerField
    caption="Icon"
    accessibilityLabel={`Icon, current icon is ${iconKey}`}
    onPress={openSetIconSheet}
  >
    <Icon name={iconKey} size={20} />
  </PickerField>
);
