/*
 * Shows an emoji by its name as text; a missing or unknown name leaves the text empty.
 */
import type { TextStyle } from 'react-native';
import { Text } from '../text/Text';
import { type EmojiName, getEmojiByName } from './getEmojiByName';

interface Props {
  emoji?: EmojiName | (string & {}) | null | undefined;
  size?: number | undefined;
  align?: TextStyle['textAlign'] | undefined;
}

/**
 * A multiple of the font size: the default of 18 gives 24.12.
 */
const LINE_HEIGHT = 1.34;

export const EmojiIcon = ({ emoji, size = 18, align = 'left' }: Props) => (
  <Text.HeadingXXSmall size={size} lineHeight={LINE_HEIGHT * size} align={align}>
    {getEmojiByName(emoji)}
  </Text.HeadingXXSmall>
);
