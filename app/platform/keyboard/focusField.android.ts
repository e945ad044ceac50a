import { codegenNativeCommands, type HostInstance, type TextInputInstance } from 'react-native';

interface Commands {
  focus: (field: HostInstance) => void;
}

const commands = codegenNativeCommands<Commands>({ supportedCommands: ['focus'] });

/**
 * Opens the keyboard for a field. After the Back button has closed the keyboard, the field still
 * has the focus, and React Native's own `focus` would do nothing.
 */
export function focusField(field: TextInputInstance): void {
  if (field.isFocused()) commands.focus(field);
  else field.focus();
}
