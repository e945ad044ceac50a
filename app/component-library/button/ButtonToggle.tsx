/*
 * Draws options side by side on a rounded track and highlights the one whose value equals
 * `selectedOption`. It keeps no state: a press passes the option's value to `onPress`, and the
 * highlight moves only when the caller renders again with a new `selectedOption`. Colors come from
 * `buttonToggleConfig`.
 */
import { Pressable } from '../pressable/Pressable';
import { Row, type RowProps } from '../primitives/Row';
import { Text } from '../text/Text';
import { buttonToggleConfig } from './buttonToggleConfig';

/**
 * `Value` is inferred from the options, so `onPress` and `selectedOption` share the same type of
 * value.
 */
export interface ButtonToggleOption<Value extends string | number> {
  label: string;
  /**
   * Must be unique within the options, because it is also the React key and decides which option
   * is highlighted.
   */
  value: Value;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
}

/**
 * The row's own `onPress` is left out because the one below receives a value instead of an event.
 */
export interface ButtonToggleProps<Value extends string | number> extends Omit<
  RowProps,
  'children' | 'onPress'
> {
  options: readonly ButtonToggleOption<Value>[];
  /**
   * If this is undefined or matches no option, none is highlighted.
   */
  selectedOption?: Value | undefined;
  /** Receives the value of the pressed option, even if it is already selected. */
  onPress: (value: Value) => void;
  /**
   * When true, the options split the track evenly and each label stays on one line; when false,
   * each option is as wide as its label and padding.
   */
  isFullWidth?: boolean | undefined;
  size?: 'small' | 'large' | undefined;
  variant?: keyof typeof buttonToggleConfig | undefined;
}

/**
 * In the same units as the button padding: `large` is 1.25 × 8 = 10 px above and below, and 14 px
 * at the sides.
 */
const PADDING = { small: { pv: 0.75, ph: 1.5 }, large: { pv: 1.25, ph: 1.75 } } as const;

// Options that share the full width have no side padding, to leave more room for large text.
const SHARED = { ph: 0 } as const;

// Enlarges the touch area, because the options are too small for a finger.
const HIT_SLOP = { top: 6, bottom: 6, left: 0, right: 0 };

/** A row of options, of which one is selected. */
export function ButtonToggle<Value extends string | number>({
  options,
  selectedOption,
  onPress,
  isFullWidth = true,
  size = 'large',
  variant = 'primary',
  ...track
}: ButtonToggleProps<Value>) {
  // Returns before drawing the track, which would otherwise show as an empty pill with a border.
  if (options.length === 0) return null;
  const config = buttonToggleConfig[variant];

  // `track` is spread last, so callers can override the looks and layout of the track.
  return (
    <Row
      width={isFullWidth ? '100%' : 'auto'}
      alignSelf={isFullWidth ? undefined : 'flex-start'}
      backgroundColor={config.backgroundTrack}
      b={1}
      borderColor={config.trackBorderColor}
      borderRadius="qz-dimension-border-radius-round"
      p={0.5}
      overflow="visible"
      {...track}
    >
      {options.map(({ label, value, accessibilityLabel, accessibilityHint }) => {
        // A strict comparison, so the number 1 does not match the string "1".
        const isSelected = value === selectedOption;
        // Every option has a 1 px border, transparent unless selected, so that the label does not
        // shift when the selection moves. The higher `zIndex` draws the selected option and its
        // shadow above its neighbors. `SHARED` must come after `PADDING` to replace its `ph`; if
        // the options do not share the width, the spread of `false` adds nothing.
        return (
          <Pressable
            key={value}
            onPress={() => onPress(value)}
            accessibilityLabel={accessibilityLabel}
            accessibilityHint={accessibilityHint}
            accessibilityState={{ selected: isSelected }}
            hitSlop={HIT_SLOP}
            justifyContent="center"
            alignItems="center"
            flex={isFullWidth ? 1 : undefined}
            zIndex={isSelected ? 1 : 0}
            {...PADDING[size === 'small' ? 'small' : 'large']}
            {...(isFullWidth && SHARED)}
            b={1}
            borderColor={isSelected ? config.optionBorderColor : 'transparent'}
            borderRadius="qz-dimension-border-radius-round"
            backgroundColor={isSelected ? config.optionBackgroundSelected : 'transparent'}
            shadow={isSelected ? config.optionShadow : undefined}
          >
            <Text.LabelSmall
              align="center"
              whiteSpace="nowrap"
              numberOfLines={isFullWidth ? 1 : undefined}
              color={isSelected ? config.optionTextColorSelected : config.optionTextColor}
            >
              {label}
            </Text.LabelSmall>
          </Pressable>
        );
      })}
    </Row>
  );
}
