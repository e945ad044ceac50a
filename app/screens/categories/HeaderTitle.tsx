/*
 * Draws the title of a category screen: an optional icon followed by a label that shrinks to one
 * line, so a long name does not push the icon out.
 */
import { CVColor, Icon, Text, useTheme } from '~/component-library';
import { HeaderTitleRow } from './HeaderTitleRow';

interface Props {
  label: string;
  iconKey?: string | undefined;
  colors?: { base: string } | undefined;
}

/**
 * These icons are drawn without a tint, whatever the category's color.
 */
const UNTINTED = ['moneyBag', 'billUtilities', 'wallet'];

function HeaderIcon({ iconKey, colors }: Omit<Props, 'label'>) {
  const theme = useTheme();
  // The icon needs both a key and colors, otherwise the label stands alone.
  if (!iconKey || !colors) return null;
  return (
    <Icon
      name={iconKey}
      color={UNTINTED.includes(iconKey) ? null : CVColor.render(colors.base, theme)}
    />
  );
}

export const HeaderTitle = ({ label, ...icon }: Props) => (
  <HeaderTitleRow>
    <HeaderIcon {...icon} />
    <Text.LabelRegular accessibilityRole="header" numberOfLines={1} style={SHRINK}>
      {label}
    </Text.LabelRegular>
  </HeaderTitleRow>
);

const SHRINK = { flexShrink: 1 };
