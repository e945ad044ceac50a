/*
 * A checkbox without state of its own: the parent holds `value` and must update it in `onChange`.
 */
import { Checkbox } from '~/component-library';

interface Props {
  value: boolean;
  onChange: (value: boolean) => void;
}

export const IncludeInNetWorthToggle = ({ value, onChange }: Props) => (
  <Checkbox
    title="Include in Net Worth"
    label="Toggle off to hide from net worth charts and calculations."
    isChecked={value}
    onChange={onChange}
  />
);
