import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { Pressable, type PressableProps } from '../pressable/Pressable';
import { TextConfig, type TextType } from '../text/TextConfig';
import type { ColorName } from '../tokens/ColorName';
import { LinkPressedProvider } from './LinkPressedContext';

export interface LinkInlineProps extends Omit<PressableProps, 'children' | 'color'> {
  textType?: TextType | undefined;
  /** Of the text outside the link spans. */
  color?: ColorName | undefined;
  align?: TextStyle['textAlign'] | undefined;
  children?: ReactNode;
}

// As much as a line can take from those above and below it.
const HIT_SLOP = { top: 2, bottom: 2 };

/** A text that can be pressed, with the words that look like links in `Text.WithLinkInline`. */
export function LinkInline({
  textType = 'LabelSmall',
  color = 'qz-color-text-default',
  align = 'left',
  hitSlop = HIT_SLOP,
  children,
  ...pressable
}: LinkInlineProps) {
  const Style = TextConfig[textType];
  return (
    <Pressable {...pressable} hitSlop={hitSlop} pressedStyle="custom">
      {({ isPressed }) => (
        <LinkPressedProvider value={isPressed}>
          <Style color={color} align={align}>
            {children}
          </Style>
        </LinkPressedProvider>
      )}
    </Pressable>
  );
}
