/*
 * Combines the protected percentage and the savings total with an optional toggle between settings
 * and history. The selected view belongs to the parent, which receives each press through
 * `changeView`. The hint about the switches needs both a percentage of zero or less and the
 * settings view.
 */
import { Box, ButtonToggle, Text } from '~/component-library';
import { FendWellStats } from './FendWellStats';

export type FendWellView = 'protect' | 'history';

const VIEWS = [
  {
    label: 'Settings',
    value: 'protect',
    accessibilityLabel: 'Press to view the protection settings',
  },
  {
    label: 'History',
    value: 'history',
    accessibilityLabel: 'Press to view the protection history',
  },
] as const;

interface Props {
  /**
   * An undefined percentage counts as 0, so the hint shows on the settings view in that case too.
   */
  percentProtected?: number;
  saved?: number;
  hasHistory: boolean;
  currentView: FendWellView;
  changeView: (view: FendWellView) => void;
}

export const FendWellHeader = ({
  percentProtected = 0,
  saved = 0,
  hasHistory,
  currentView,
  changeView,
}: Props) => (
  <Box ph={3} pv={2} gap={2} color="qz-color-fill-default">
    <FendWellStats percentProtected={percentProtected} saved={saved} isLarge showCents={false} />
    {hasHistory && (
      <ButtonToggle
        variant="primary"
        isFullWidth
        options={VIEWS}
        selectedOption={currentView}
        onPress={changeView}
      />
    )}
    {percentProtected <= 0 && currentView === 'protect' && (
      <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
        Turn on protection for your services and accounts using the switches below.
      </Text.ParagraphRegular>
    )}
  </Box>
);
