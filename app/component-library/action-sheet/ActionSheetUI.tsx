/*
 * Draws an action sheet: a scrim over the whole area, and at its bottom a panel with an optional
 * heading and a scrolling list of options. It keeps no state and does not close itself. Presses on
 * the backdrop and on the options all end in `onSelect`, and the parent decides what follows.
 */
import { StyleSheet } from 'react-native';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { SafeAreaBox } from '../primitives/SafeAreaBox';
import { ScrollBox } from '../primitives/ScrollBox';
import { Text } from '../text/Text';
import type { ActionSheetOptions } from './ActionSheetOptions';

interface Props extends ActionSheetOptions {
  /**
   * Receives a position in `options`, or `cancelButtonIndex` after a press on the backdrop, which
   * may be undefined.
   */
  onSelect: (index: number | undefined) => void;
}

/**
 * Accepts one index or a list of them. The type check, rather than a truthiness check, lets the
 * single index 0 match the first option. If `indices` is undefined, nothing matches.
 */
const includes = (indices: number | readonly number[] | undefined, index: number): boolean =>
  typeof indices === 'number' ? indices === index : Boolean(indices?.includes(index));

/**
 * Options are known by position, not by label, so two options named `Edit` at 0 and 1 get the keys
 * `0 Edit` and `1 Edit` and report different indexes.
 */
export function ActionSheetUI({
  options,
  title,
  message,
  cancelButtonIndex,
  destructiveButtonIndex,
  disabledButtonIndices,
  onSelect,
}: Props) {
  // The backdrop comes before the panel, so the panel lies on top and presses on it do not count
  // as closing the sheet. `flexGrow={0}` keeps a short list at its own height, and a long one
  // scrolls once the panel reaches 80%.
  return (
    <Box flex={1} justifyContent="flex-end" backgroundColor="qz-color-surface-scrim">
      <Pressable
        accessibilityLabel="Close menu"
        pressedStyle="none"
        style={StyleSheet.absoluteFill}
        onPress={() => onSelect(cancelButtonIndex)}
      />
      <SafeAreaBox
        edges={['bottom']}
        maxHeight="80%"
        overflow="hidden"
        backgroundColor="qz-color-fill-default"
        borderRadius={{
          topLeft: 'qz-dimension-border-radius-large',
          topRight: 'qz-dimension-border-radius-large',
        }}
      >
        {Boolean(title || message) && (
          <Box ph={3} pv={2} gap={0.5} backgroundColor="qz-color-fill-accent">
            {Boolean(title) && (
              <Text.LabelRegular accessibilityRole="header" align="center">
                {title}
              </Text.LabelRegular>
            )}
            {Boolean(message) && (
              <Text.ParagraphRegular color="qz-color-text-subtle" align="center">
                {message}
              </Text.ParagraphRegular>
            )}
          </Box>
        )}
        <ScrollBox pv={1} flexGrow={0} bounces={false}>
          {options.map((label, index) => (
            <Pressable
              key={`${index} ${label}`}

              isDisabled={includes(disabledButtonIndices, index)}
              opacity={
                includes(disabledButtonIndices, index)
                  ? 'qz-utility-opacity-state-disabled'
                  : undefined
              }
              minHeight={56}
              ph={3}
              pv={1}
              justifyContent="center"
              onPress={() => onSelect(index)}
            >
              <Text.ParagraphLarge
                color={
                  includes(destructiveButtonIndex, index)
                    ? 'qz-color-text-semantic-metricWarning'
                    : 'qz-color-text-default'
                }
              >
                {label}
              </Text.ParagraphLarge>
            </Pressable>
          ))}
        </ScrollBox>
      </SafeAreaBox>
    </Box>
  );
}
