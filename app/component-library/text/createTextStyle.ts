/*
 * Builds a text component from a short definition of its size, line height and weight. On each
 * render, the component's properties are turned into a style in which a property that is set wins
 * over the definition. `HostText` receives that style and scales it to the user's text size.
 */
import type { TextStyle } from 'react-native';
import { fontStyles } from '../fonts/fontStyles';
import { createStyledMaker } from '../styling/createStyledMaker';
import type { StyleRecord } from '../styling/cssToStyle';
import { HostText } from './HostText';
import type { TextStyleProps, TextWeight } from './TextStyleProps';

/**
 * `satisfies` rejects a name that `TextStyleProps` does not have, but it does not notice a missing
 * one. A new style property therefore has to be added in both places.
 */
const STYLE_PROPS = [
  'color',
  'align',
  'weight',
  'italic',
  'decoration',
  'uppercase',
  'titlecase',
  'size',
  'lineHeight',
  'letterSpacing',
  'flex',
  'opacity',
  'whiteSpace',
] as const satisfies readonly (keyof TextStyleProps)[];

// Makes all digits equally wide, so that the digits of amounts below each other line up.
const FIGURES = { fontVariant: ['tabular-nums'] } satisfies TextStyle;

// Does not use `Styled`, which would add lists, gradients and more to the first bundle that a
// browser downloads.
const styledText = createStyledMaker(HostText);

type Extras = Pick<TextStyle, 'letterSpacing' | 'textTransform'>;
/**
 * React Native's `TextStyle` has no `whiteSpace`, so it is added here.
 */
type WebTextStyle = StyleRecord & { whiteSpace?: string | undefined };

export interface TextStyleDefinition {
  size: number;
  lineHeight: number;
  weight: TextWeight;
  extras: Extras;
}

/**
 * Lets a style be written as a row of values. Without `extras` it uses an empty object.
 */
export const componentProperties = (
  size: number,
  lineHeight: number,
  weight: TextWeight,
  extras: Extras = {},
): TextStyleDefinition => ({ size, lineHeight, weight, extras });

export function createTextStyle(
  name: string,
  { size, lineHeight, weight, extras }: TextStyleDefinition,
) {
  // The fixed styles come first and the computed ones go over them, where undefined leaves the
  // fixed value in place. `HeadingLarge` thus keeps its letter spacing of -1, but
  // `letterSpacing={0}` changes it to 0.
  return styledText<TextStyleProps>(
    { ...FIGURES, ...extras },
    (props, theme) => {
      // `??` replaces only a missing value, so a size of 0 counts as set. The line height does not
      // follow `size`: `LabelSmall` with a size of 20 still has a line height of 20. The font's
      // properties are spread last and win over equal keys above.
      const style: WebTextStyle = {
        color: theme.color(props.color ?? 'qz-color-text-default'),
        textAlign: props.align,
        textDecorationLine: props.decoration,
        textTransform: props.uppercase ? 'uppercase' : props.titlecase ? 'capitalize' : undefined,
        fontSize: props.size ?? size,
        letterSpacing: props.letterSpacing,
        flex: props.flex,
        lineHeight: props.lineHeight ?? lineHeight,
        opacity: props.opacity ? theme.opacity(props.opacity) : undefined,
        whiteSpace: props.whiteSpace,
        ...fontStyles.getFontStyle({
          family: 'ZUDO Text',
          weight: props.weight ?? weight,
          style: props.italic ? 'italic' : 'normal',
        }),
      };
      return style;
    },
    { displayName: `Text.${name}`, styleProps: STYLE_PROPS },
  );
}
