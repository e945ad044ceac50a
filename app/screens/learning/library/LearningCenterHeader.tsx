/*
 * Draws a small section heading with an icon before the text, using the `plant` icon by default,
 * and marks the text as a header for screen readers.
 */
import { Icon, Row, Text, type ColorName, type IconName } from '~/component-library';

interface Props {
  headerText: string;
  color?: ColorName;
  iconColor?: ColorName;
  icon?: IconName;
}

export const LearningCenterHeader = ({ headerText, color, iconColor, icon = 'plant' }: Props) => (
  <Row alignItems="center" gap={1}>
    <Icon name={icon} size={24} color={iconColor} />
    <Text.LabelRegular color={color} accessibilityRole="header">
      {headerText}
    </Text.LabelRegular>
  </Row>
);
