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

/** In a field of one line, Android shows a pasted line break as a space, but keeps it in the text. */
const joinLines = (text: string): string => text.replace(/[\r\n]+$/, '').replace(/[\r\n]/g, ' ');

/**
 * The platform's text field. It scales its text itself, because Android applies the limit of the text size
 * to the letters, but not to the height of the lines.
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
      // By default, the handles are as translucent as the selection.
      selectionHandleColor={props.cursorColor}
      {...props}
      onChangeText={(text) => onChangeText?.(props.multiline ? text : joinLines(text))}
      allowFontScaling={false}
      style={scaleTextStyle(style, getTextScale(maxFontSizeMultiplier ?? undefined))}
    />
  );
}
