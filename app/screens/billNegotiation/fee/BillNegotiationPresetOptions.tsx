/*
 * Shows preset values as a group of radio buttons, with an optional link for a custom value. It
 * keeps no selection of its own: the parent passes `selected` and gets the pressed option back as
 * a number. Text for display comes from `formatOption`, so the component doesn't depend on the
 * unit.
 */
import { Box, Link, Pressable, Row, Text, useMediaQueries } from '~/component-library';

function PresetOption({
  option,
  footer,
  selected,
  onPress,
}: {
  option: string;
  footer: string;
  selected: boolean;
  onPress: () => void;
}) {
  // This is a minimum for both sides, so a tile can still grow if its text needs more room.
  const side = useMediaQueries().mediaWidth === 'small' ? 75 : 80;
  const color = selected ? 'qz-color-text-default' : 'qz-color-text-subtle';
  return (
    <Pressable
      minWidth={side}
      minHeight={side}
      alignItems="center"
      justifyContent="center"
      borderRadius="qz-dimension-border-radius-medium"
      borderWidth={2}
      borderColor={selected ? 'qz-color-border-bold' : 'qz-color-fill-subtle'}
      backgroundColor={selected ? 'qz-color-fill-default' : 'qz-color-fill-subtle'}
      accessibilityRole="radio"
      accessibilityState={{ checked: selected }}
      accessibilityLabel={`${option} ${footer}`}
      onPress={onPress}
    >
      <Text.HeadingSmall weight="medium" color={color}>
        {option}
      </Text.HeadingSmall>
      <Text.CaptionRegular weight="medium" color={color}>
        {footer}
      </Text.CaptionRegular>
    </Pressable>
  );
}

interface Props {
  /**
   * The values also serve as React keys, so they must be distinct.
   */
  options: readonly number[];
  /**
   * Compared with `===`. If it matches no option, no tile is checked.
   */
  selected: number;
  formatOption: (option: number) => string;
  optionFooter: string;
  /**
   * If false, the link is left out and `onClickCustom` is never called.
   */
  showCustomOption: boolean;
  onClickOption: (option: number) => void;
  onClickCustom: () => void;
}

export const BillNegotiationPresetOptions = ({
  options,
  selected,
  formatOption,
  optionFooter,
  showCustomOption,
  onClickOption,
  onClickCustom,
}: Props) => (
  <Box alignItems="center" gap={3}>
    <Row wrap gap={1} justifyContent="center" accessibilityRole="radiogroup">
      {options.map((option) => (
        <PresetOption
          key={option}
          option={formatOption(option)}
          footer={optionFooter}
          selected={option === selected}
          onPress={() => onClickOption(option)}
        />
      ))}
    </Row>
    {showCustomOption && (
      <Link variant="primary" label="Choose custom amount" onPress={onClickCustom} />
    )}
  </Box>
);
