/*
 * Shows an editor's centered title, marked as a header for screen readers, with an icon before it
 * if `iconKey` is given.
 */
import { type ColorName, Icon, Row, Text } from '~/component-library';

interface Props {
  label: string;
  iconKey?: string | undefined;
  color?: ColorName | undefined;
}

export const EditBudgetItemHeader = ({ label, iconKey, color }: Props) => (
  <Row mt={2} ph={3} gap={1} alignItems="center" justifyContent="center">
    {iconKey && <Icon name={iconKey} color={color} />}
    <Text.LabelRegular accessibilityRole="header">{label}</Text.LabelRegular>
  </Row>
);
