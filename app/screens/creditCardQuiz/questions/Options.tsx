/*
 * Draws a bordered list of selectable rows, as a radio group or as checkboxes. It keeps no
 * selection itself: the caller answers `isSelected` for an option and updates its own state in
 * `onPress`.
 */
import { Box, ContentRowSelectable, type ContentRowSelectableProps } from '~/component-library';

interface Props<Option> {
  input: 'radio' | 'checkbox';
  /**
   * Labels must be unique within the list, because each label is also the React key of its row.
   */
  options: readonly Option[];
  isSelected: (option: Option) => boolean;
  onPress: (option: Option) => void;
}

export const Options = <
  Option extends { label: string; icon?: ContentRowSelectableProps['icon'] },
>({
  input,
  options,
  isSelected,
  onPress,
}: Props<Option>) => (
  <Box
    accessibilityRole={input === 'radio' ? 'radiogroup' : undefined}
    mt={1}
    borderWidth={1}
    borderColor="qz-color-border-default"
    borderRadius="qz-dimension-border-radius-large"
    overflow="hidden"
  >
    {options.map((option, index) => (
      <ContentRowSelectable
        key={option.label}
        input={input}
        label={{ text: option.label, numberOfLines: 2 }}
        icon={option.icon}
        border={index < options.length - 1}
        formProps={{
          selected: isSelected(option),
          // Radio rows get their handler as `onPress` and checkbox rows as `onChange`. Either way,
          // the caller receives the option and not the row's event.
          [input === 'radio' ? 'onPress' : 'onChange']: () => onPress(option),
        }}
      />
    ))}
  </Box>
);
