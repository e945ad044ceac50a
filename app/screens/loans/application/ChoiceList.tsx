/*
 * Draws choices as a group of radio rows. It keeps no state: the caller passes `chosen` and
 * changes it in `onChoose`.
 */
import { Box, ContentRowSelectable, type IconName } from '~/component-library';

export interface Choice {
  icon: IconName;
  label: string;
  /**
   * Also the React key of the row, so it must be unique within the list.
   */
  value: string;
}

interface Props {
  choices: Choice[];
  /**
   * Null leaves every row unselected.
   */
  chosen: string | null;
  onChoose: (value: string) => void;
}

export const ChoiceList = ({ choices, chosen, onChoose }: Props) => (
  <Box accessibilityRole="radiogroup">
    {choices.map(({ icon, label, value }, index) => (
      <ContentRowSelectable
        key={value}
        input="radio"
        icon={icon}
        label={label}
        border={index < choices.length - 1}
        formProps={{ selected: value === chosen, onPress: () => onChoose(value) }}
      />
    ))}
  </Box>
);
