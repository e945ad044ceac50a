import { Fragment, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { CVColor, Text } from '~/component-library';
import { Bold, Highlight, Italic, LinkTag } from './spans';

type SpanProps = Record<string, unknown> & { style?: StyleProp<TextStyle> };

interface Options {
  /** The style of `highlight` tags. To style other tags, use `tagProps`. */
  style?: StyleProp<TextStyle>;
  props?: SpanProps;
  /**
   * The props of individual tags. Each key is an opening tag without its angle brackets, such as
   * `highlight`.
   */
  tagProps?: Record<string, SpanProps>;
  /** The color of `em` and `h` tags. */
  highlightColor?: string;
  renderUnwrapped?: (text: string, position: number) => ReactNode;
}

const TAGS = new Map<string, unknown>([
  ['i', Italic],
  ['sub', Text.ParagraphRegular],
  ['a', LinkTag],
  ['highlight', Highlight],
]);

const SPAN = /(<[^/<>\n][^<>\n]*>.*?<\/[^<>\n]*>)/;
const PARTS = /^<([^>]*)>(.*)<\/[^>]*>$/;

function getStyle(
  opening: string,
  { style, highlightColor = 'gray600' }: Options,
): TextStyle | undefined {
  if (opening === 'highlight') return StyleSheet.flatten(style) ?? undefined;
  const isEmphasis = opening === 'em' || opening === 'h';
  return isEmphasis && highlightColor ? { color: CVColor.render(highlightColor) } : undefined;
}

function drawSpan(span: string, position: number, options: Options): ReactNode {
  const [, opening = '', content = ''] = PARTS.exec(span) ?? [];
  const [name = '', ...words] = opening.split(' ');
  const attributes = words
    .filter((word) => word.includes('='))
    .map((word) => word.split('=').slice(0, 2));
  const { style, ...props }: SpanProps = {
    ...Object.fromEntries(attributes),
    ...options.props,
    ...options.tagProps?.[opening],
  };
  const Tag = (TAGS.get(name) ?? Bold) as ComponentType<SpanProps>;
  // Ignores a `style` attribute that is written in the tag, because a string is not a valid style.
  const ownStyle = typeof style === 'object' ? style : undefined;
  return (
    <Tag key={position} {...props} style={[getStyle(opening, options), ownStyle]}>
      {content}
    </Tag>
  );
}

/**
 * Converts a text with simple tags, such as `<i>`, to children of a `Text` component. Tags cannot
 * be nested or contain line breaks.
 */
export function htmlToComponent(text: string | null | undefined, options: Options = {}): ReactNode {
  if (!text) return text;
  return text.split(SPAN).flatMap((piece, position): ReactNode[] => {
    if (!piece.trim()) return [];
    if (position % 2) return [drawSpan(piece, position, options)];
    return [
      <Fragment key={position}>{options.renderUnwrapped?.(piece, position) ?? piece}</Fragment>,
    ];
  });
}
