/*
 * Draws the settings menu as a column of sections, with the rows of both kinds of section going
 * through one shared row renderer. The section whose index equals `highlightSectionIndex` gets a
 * gradient border, and the others get a plain one. A tap on a row records an analytics event and
 * then runs the row's own action.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Badge, Box, ContentRow, GradientBorderAlwaysSunbeam } from '~/component-library';
import type { SettingsRow } from './useSettingsDrawerRowData';

interface Props {
  /**
   * The outer array holds the sections, and the inner arrays hold their rows in display order.
   */
  settingsRows: SettingsRow[][];
  /**
   * A value that is no index of the array, such as -1, highlights no section.
   */
  highlightSectionIndex: number;
}

const RADIUS = 'qz-dimension-border-radius-medium';
/**
 * The round background behind an icon that has a badge. `ContentRow` adds this background only to
 * icons without a badge.
 */
const ICON_BACKGROUND = {
  width: 36,
  height: 36,
  borderRadius: 'qz-dimension-border-radius-round',
  backgroundColor: 'qz-color-fill-iconContainer',
} as const;
const MARK_POSITION = { xAxis: -8, yAxis: -8 };

/**
 * Goes straight into `map`, whose index and array arguments decide the divider: of three rows,
 * indexes 0 and 1 get a border and index 2 does not. `text` is also the React key, so it must be
 * unique within a section.
 */
const drawRow = (
  { text, description, badge, icon, accessibilityLabel, eventName, onPress }: SettingsRow,
  index: number,
  rows: SettingsRow[],
) => (
  <ContentRow
    key={text}
    label={{ text, numberOfLines: 2 }}
    description={description}
    logo={
      badge && (
        <Badge
          {...badge}
          iconProps={{ ...badge.iconProps, ...ICON_BACKGROUND }}
          customPosition={MARK_POSITION}
        />
      )
    }
    icon={badge ? undefined : { name: icon, containerColor: 'qz-color-fill-iconContainer' }}
    border={index < rows.length - 1}
    accessibilityLabel={accessibilityLabel}
    accessibilityHint={`Press to navigate to ${accessibilityLabel}`}
    onPress={() => {
      trackEvent('Settings Button Clicked', { name: eventName });
      onPress();
    }}
  />
);

export const SettingsRows = ({ settingsRows, highlightSectionIndex }: Props) => (
  <Box gap={2}>
    {settingsRows.map((rows, index) =>
      index === highlightSectionIndex ? (
        <GradientBorderAlwaysSunbeam key={index} borderRadius={RADIUS}>
          {rows.map(drawRow)}
        </GradientBorderAlwaysSunbeam>
      ) : (
        <Box
          key={index}
          b={1}
          borderColor="qz-color-border-default"
          borderRadius={RADIUS}
          overflow="hidden"
        >
          {rows.map(drawRow)}
        </Box>
      ),
    )}
  </Box>
);
