/*
 * Draws one row of a single-choice list: an optional icon, a label with an optional description,
 * and a check mark on the chosen row. The row holds no state. The parent decides which option is
 * selected and reacts to onPress, and it can learn each row's position through onPlaced, for
 * example to scroll to it.
 */
import { Box, type ColorName, Icon, Pressable, Text } from '~/component-library';
import type { SelectOption } from '~/component-library/select/SelectOption';

interface Props {
  option: SelectOption;
  isSelected: boolean;
  /**
   * Colours the label and the check mark of a selected row only; other rows keep the default text
   * colour.
   */
  selectedColor?: ColorName | undefined;
  onPress: () => void;
  /** Receives the option's vertical position in the list, in px. */
  onPlaced?: ((y: number) => void) | undefined;
}

export function SelectSheetOption({
  option: { label, description, icon },
  isSelected,
  selectedColor = 'qz-color-text-default',
  onPress,
  onPlaced,
}: Props) {
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={onPress}
      onLayout={onPlaced && (({ nativeEvent }) => onPlaced(nativeEvent.layout.y))}
      flexDirection="row"
      alignItems="center"
      minHeight={56}
      ph={3}
      pv={1}
      bb={1}
      borderColor="qz-color-border-default"
    >
      {icon ? <Box mr={2}>{icon}</Box> : null}
      <Box flex={1}>
        <Text.ParagraphLarge
          weight={isSelected ? 'medium' : 'regular'}
          color={isSelected ? selectedColor : 'qz-color-text-default'}
        >
          {label}
        </Text.ParagraphLarge>
        {description ? (
          <Text.ParagraphRegular color="qz-color-text-subtle">{description}</Text.ParagraphRegular>
        ) : null}
      </Box>
      {isSelected && <Icon name="check" color={selectedColor} ml={2} />}
    </Pressable>
  );
}
