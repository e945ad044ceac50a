import { type ComponentProps, type Ref, useContext } from 'react';
import { TextInput, type TextInputInstance } from 'react-native';
import { getTextScale } from '../text/getTextScale';
import { scaleTextStyle } from '../text/scaleTextStyle';
import { SystemTextSizeContext } from '../text/SystemTextSizeContext';

export interface HostTextInputProps extends Omit<ComponentProps<typeof TextInput>, 'ref'> {
  ref?: Ref<TextInputInstance> | undefined;
  /** The ids of the views that show the field's label and its error message. */
  labelID?: string | undefined;
  messageID?: string | undefined;
  isRequired?: boolean | undefined;
}

/**
 * Replaces pasted line breaks with spaces. Otherwise, a field with one line would show spaces, but
 * still contain the line breaks.
 */
const joinLines = (text: string): string => text.replace(/[\r\n]+$/, '').replace(/[\r\n]/g, ' ');

/**
 * Android's text field. It scales its text itself, because Android applies the maximum text size to
 * the letters, but not to the line height.
 */
export function HostTextInput({
  labelID,
  messageID: _message,
  isRequired: _isRequired,
  maxFontSizeMultiplier,
  onChangeText,
  style,
  ...props
}: HostTextInputProps) {
  useContext(SystemTextSizeContext);
  return (
    <TextInput
      accessibilityLabelledBy={labelID}
      underlineColorAndroid="transparent"
      // Makes the selection handles opaque. By default, they are as translucent as the selection.
      selectionHandleColor={props.cursorColor}
      {...props}
      onChangeText={(text) => onChangeText?.(props.multiline ? text : joinLines(text))}
      allowFontScaling={false}
      style={scaleTextStyle(style, getTextScale(maxFontSizeMultiplier ?? undefined))}
    />
  );
}
