import { type ComponentProps, type Ref, useContext } from 'react';
import { TextInput, type TextInputInstance } from 'react-native';
import { getTextScale } from '../text/getTextScale';
import { scaleTextStyle } from '../text/scaleTextStyle';
import { SystemTextSizeContext } from '../text/SystemTextSizeContext';

export interface HostTextInputProps extends Omit<ComponentProps<typeof TextInput>, 'ref'> {
  ref?: Ref<TextInputInstance> | undefined;
  /** The ids of the texts that name the field and say what is wrong with it. */
  labelID?: string | undefined;
  messageID?: string | undefined;
  isRequired?: boolean | undefined;
}

/**
 * The platform's text field. It scales its own text, because Android enlarges the letters only up to the
 * limit, but the lines by the user's whole text size.
 */
export function HostTextInput({
  labelID,
  messageID: _message,
  isRequired: _isRequired,
  maxFontSizeMultiplier,
  style,
  ...props
}: HostTextInputProps) {
  useContext(SystemTextSizeContext);
  return (
    <TextInput
      accessibilityLabelledBy={labelID}
      underlineColorAndroid="transparent"
      // Otherwise they would be as translucent as the selection itself.
      selectionHandleColor={props.cursorColor}
      {...props}
      allowFontScaling={false}
      style={scaleTextStyle(style, getTextScale(maxFontSizeMultiplier ?? undefined))}
    />
  );
}
