import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { Pressable, type PressableProps } from '../pressable/Pressable';
import { TextConfig, type TextType } from '../text/TextConfig';
import type { ColorName } from '../tokens/ColorName';
import { LinkPressedProvider } from './LinkPressedContext';

export interface LinkInlineProps extends Omit<PressableProps, 'children' | 'color'> {
  textType?: TextType | undefined;
  /** The color of the text outside `Text.WithLinkInline`. */
  color?: ColorName | undefined;
  align?: TextStyle['textAlign'] | undefined;
  children?: ReactNode;
}

// Enlarges the touch area only a little, because it must not cover the lines above and below.
const HIT_SLOP = { top: 2, bottom: 2 };

/**
 * A text that can be pressed anywhere. To make some of its words look like a link, put them in
 * `Text.WithLinkInline`.
 */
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
