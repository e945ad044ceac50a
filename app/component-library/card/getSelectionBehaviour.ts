import type { AccessibilityRole, AccessibilityState } from 'react-native';

/** The state and its handlers, as the form library hands them out. */
export interface CardFormProps {
  selected?: boolean | undefined;
  onPress?: (() => void) | undefined;
  onChange?: ((isSelected: boolean) => void) | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
}

export interface CardSelectionInput {
  /** What is drawn on the card; without a control only the border shows the choice. */
  control: 'none' | 'radio' | 'checkbox';
  formProps: CardFormProps;
}

interface Behaviour {
  accessibilityRole: AccessibilityRole;
  accessibilityState: AccessibilityState;
  press: () => void;
}

export function getSelectionBehaviour({ control, formProps }: CardSelectionInput): Behaviour {
  const { selected = false, onPress, onChange } = formProps;
  switch (control) {
    case 'checkbox':
      return {
        accessibilityRole: 'checkbox',
        accessibilityState: { checked: selected },
        press: () => onChange?.(!selected),
      };
    case 'radio':
      return {
        accessibilityRole: 'radio',
        accessibilityState: { checked: selected },
        press: () => onPress?.(),
      };
    default:
      return {
        accessibilityRole: 'button',
        accessibilityState: { selected },
        press: () => onPress?.(),
      };
  }
}
