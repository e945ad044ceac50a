/*
 * Translates a card's control and form props into an accessibility role, a state and a press
 * action. It keeps no state: the form owns `selected` and must pass the new value back after a
 * press.
 */
import type { AccessibilityRole, AccessibilityState } from 'react-native';

/** The selection state and its handlers, as a form provides them. */
export interface CardFormProps {
  selected?: boolean | undefined;
  onPress?: (() => void) | undefined;
  onChange?: ((isSelected: boolean) => void) | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
}

export interface CardSelectionInput {
  /** The control on the card. With `none`, only the border shows the selection. */
  control: 'none' | 'radio' | 'checkbox';
  formProps: CardFormProps;
}

interface Behaviour {
  accessibilityRole: AccessibilityRole;
  accessibilityState: AccessibilityState;
  press: () => void;
}

export function getSelectionBehaviour({ control, formProps }: CardSelectionInput): Behaviour {
  // A missing `selected` counts as false, so the first press of such a checkbox reports true.
  const { selected = false, onPress, onChange } = formProps;
  switch (control) {
    case 'checkbox':
      return {
        accessibilityRole: 'checkbox',
        accessibilityState: { checked: selected },
        // Reports the value after the press, so a selected card passes false. `onPress` is not
        // called for a checkbox.
        press: () => onChange?.(!selected),
      };
    case 'radio':
      return {
        accessibilityRole: 'radio',
        accessibilityState: { checked: selected },
        press: () => onPress?.(),
      };
    // Handles `none`: the card is a plain button, so its state is `selected` instead of `checked`.
    default:
      return {
        accessibilityRole: 'button',
        accessibilityState: { selected },
        press: () => onPress?.(),
      };
  }
}
