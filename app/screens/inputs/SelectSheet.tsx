/*
 * Renders a titled list of options as a radio group, with optional content above and below it. A
 * tap reports the value, then the submit, and finally asks the owner to close the sheet, which
 * does not hide itself. The selected option is scrolled into view once its position is known.
 */
import { type ReactNode, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type ColorName, Text } from '~/component-library';
import { ScrollView } from 'react-native';
import type { OptionValue, SelectOption } from '~/component-library/select/SelectOption';
import { useOnce } from '~/utilities/react/useOnce';
import { SelectSheetOption } from './SelectSheetOption';

interface Props {
  title?: string;
  options: readonly SelectOption[];
  selected?: SelectOption;
  selectedColor?: ColorName;
  onChange: (value: OptionValue) => void;
  onSubmitEditing?: () => void;
  onRequestClose: () => void;
  header?: ReactNode;
  footer?: ReactNode;
}

const MIN_INSET = 16;

/** Shows the options of a select field. Choosing one closes the sheet. */
export function SelectSheet(props: Props) {
  const { title, options, selected, onChange, onSubmitEditing, onRequestClose } = props;
  const { bottom } = useSafeAreaInsets();
  const scroller = useRef<React.ComponentRef<typeof ScrollView>>(null);

  // Ignores a tap on a second option while the sheet is closing.
  const once = useOnce();
  const pick = (value: OptionValue) =>
    once(() => {
      // The value goes first, so that the submit handler and the closing come after the change has
      // been reported.
      onChange(value);
      onSubmitEditing?.();
      onRequestClose();
    });

  // The sheet may shrink, so a long list scrolls between the title and the footer instead of
  // pushing them out.
  return (
    <Box flexShrink={1}>
      {title ? (
        <Box pt={1} pb={2} ph={3} bb={1} borderColor="qz-color-border-default">
          <Text.LabelRegular accessibilityRole="header" align="center">
            {title}
          </Text.LabelRegular>
        </Box>
      ) : null}
      {props.header}
      <ScrollView ref={scroller} bounces={false} keyboardShouldPersistTaps="handled">
        <Box accessibilityRole="radiogroup" accessibilityLabel={title}>
          {options.map((option) => {
            const isSelected = option.value === selected?.value;
            // Only the selected option reports its position. The list then jumps there without
            // animation and leaves 112 above the option for context: a y of 300 scrolls to 188,
            // while a y of 80 gives 0 instead of a negative offset. The spacer at the end is at
            // least 16 high, and with a bottom inset of 48 it is 48 high.
            return (
              <SelectSheetOption
                key={option.value}
                option={option}
                isSelected={isSelected}
                selectedColor={props.selectedColor}
                onPress={() => pick(option.value)}
                onPlaced={
                  isSelected
                    ? (y) =>
                        scroller.current?.scrollTo({ y: Math.max(0, y - 112), animated: false })
                    : undefined
                }
              />
            );
          })}
        </Box>
      </ScrollView>
      {props.footer}
      <Box style={{ height: Math.max(bottom, MIN_INSET) }} />
    </Box>
  );
}
