/*
 * Renders a category's icon and name for a screen header; the icon needs both its key and its
 * colors, while the label is enough on its own.
 */
import { CVColor, Icon, Row, Text, useTheme } from '~/component-library';

interface Props {
  label: string;
  iconKey?: string | undefined;
  colors?: { base: string } | undefined;
}

/**
 * These icons get no color, even if the category has one.
 */
const UNTINTED = ['moneyBag', 'billUtilities', 'wallet'];

function HeaderIcon({ iconKey, colors }: Omit<Props, 'label'>) {
  const theme = useTheme();
  if (!iconKey || !colors) return null;
  return (
    <Icon
      name={iconKey}
      color={UNTINTED.includes(iconKey) ? null : CVColor.render(colors.base, theme)}
    />
  );
}

/** A category as the title of a screen. */
export const HeaderTitle = ({ label, ...icon }: Props) => (
  <Row alignItems="center" gap={1} maxWidth={200}>
    <HeaderIcon {...icon} />
    <Text.LabelRegular accessibilityRole="header" numberOfLines={1} style={SHRINK}>
      {label}
    </Text.LabelRegular>
  </Row>
);

/**
 * Lets a long label shrink to the space beside the icon, so that it is cut off within the row's
 * maximum width.
 */
const SHRINK = { flexShrink: 1 };
