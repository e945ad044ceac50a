import { Box, Checkbox } from '~/component-library';

interface Props {
  isSelected_experiment: boolean;
  onChange: () => void;
}

/**
 * The checkbox of a selectable row. Screen readers ignore it, because the row itself acts as a
 * checkbox.
 */
export const TransactionRowSelectableExperiment = ({ isSelected_experiment, onChange }: Props) => (
  <Box width={24} ml={2}>
    <Checkbox isChecked={isSelected_experiment} onChange={onChange} accessibilityRole="none" />
  </Box>
);
