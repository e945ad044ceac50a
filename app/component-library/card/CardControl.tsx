import { Checkbox } from '../control/Checkbox';
import { Radio } from '../control/Radio';
import type { CardVariant } from './containerVariantConfig';
import type { CardSelectionInput } from './getSelectionBehaviour';
import { isDarkVariant } from './isDarkVariant';

interface Props {
  input: CardSelectionInput;
  variant: CardVariant;
  press: () => void;
}

/**
 * The radio button or checkbox on a card. Screen readers ignore it, because the card already
 * announces the choice.
 */
export function CardControl({ input: { control, formProps }, variant, press }: Props) {
  const shared = {
    variant: isDarkVariant(variant) ? 'primaryOnDark' : 'primary',
    accessibilityRole: 'none',
    mr: 2.5,
  } as const;
  const { selected = false } = formProps;
  if (control === 'radio') return <Radio isSelected={selected} onPress={press} {...shared} />;
  if (control === 'checkbox') return <Checkbox isChecked={selected} onChange={press} {...shared} />;
  return null;
}
