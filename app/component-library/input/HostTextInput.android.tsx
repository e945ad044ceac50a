import type { ComponentProps, Ref } from 'react';
import { TextInput, type TextInputInstance } from 'react-native';
import { getMaxFontSizeMultiplier } from '../text/maxFontSizeMultiplier';

export interface HostTextInputProps extends Omit<ComponentProps<typeof TextInput>, 'ref'> {
  ref?: Ref<TextInputInstance> | undefined;
  /** The ids of the texts that name the field and say what is wrong with it. */
  labelID?: string | undefined;
  messageID?: string | undefined;
  isRequired?: boolean | undefined;
}

/** The platform's text field. */
export const HostTextInput = ({
  labelID,
  messageID: _message,
  isRequired: _isRequired,
  ...props
}: HostTextInputProps) => (
  <TextInput
    maxFontSizeMultiplier={getMaxFontSizeMultiplier()}
    accessibilityLabelledBy={labelID}
    underlineColorAndroid="transparent"
    {...props}
  />
);
