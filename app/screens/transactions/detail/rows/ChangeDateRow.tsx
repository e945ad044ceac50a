/*
 * Shows the row for changing the date, without a border because `MarkAsSection` puts it last.
 */
import { type ColorName, ContentRow } from '~/component-library';

interface Props {
  color: ColorName;
  onPressChangeDateRow: () => void;
}

export const ChangeDateRow = ({ color, onPressChangeDateRow }: Props) => (
  <ContentRow icon={{ name: 'event', color }} label="Change Date" onPress={onPressChangeDateRow} />
);
