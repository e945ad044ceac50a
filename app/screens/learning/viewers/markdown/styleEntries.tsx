/*
 * Turns parts of a Markdown text into React elements in one visual style. Plain elements are
 * looked up by name in STYLES or HEADINGS, while list items, links and pictures need details such
 * as a marker or a target, so their functions take these first and return a Draw. Paragraphs and
 * headings without children give false, which React renders as nothing.
 */
import type { ReactNode } from 'react';
import { Box, Image, Row, Text } from '~/component-library';
import { logger } from '~/utilities/logger/logger';

/**
 * Renders an element of a Markdown text. Its `children` are already rendered, and `text` is their
 * plain text.
 */
export type Draw = (children: ReactNode[], text: string) => ReactNode;

const LINE_HEIGHT = 26;
const MIN_IMAGE_HEIGHT = 200;

// Leaves out empty paragraphs, which occur before or after a picture.
export const paragraph: Draw = (children) =>
  children.length > 0 && (
    <Text.ParagraphLarge lineHeight={LINE_HEIGHT} color="qz-color-text-subtle" accessible>
      {children}
    </Text.ParagraphLarge>
  );

const list: Draw = (children) => (
  <Box gap={0.5} mt={1} accessibilityRole="list">
    {children}
  </Box>
);

/**
 * Sets on one element the two traits that strong_open and em_open set separately. It has no entry
 * in STYLES, so a caller must pick it itself.
 */
export const strongEmphasis: Draw = (children) => (
  <Text.Decoration weight="demibold" italic>
    {children}
  </Text.Decoration>
);

export const STYLES: Partial<Record<string, Draw>> = {
  paragraph_open: paragraph,
  bullet_list_open: list,
  ordered_list_open: list,
  blockquote_open: (children) => (
    <Box p={2} backgroundColor="qz-color-fill-subtle">
      {children}
    </Box>
  ),
  strong_open: (children) => <Text.Decoration weight="demibold">{children}</Text.Decoration>,
  em_open: (children) => <Text.Decoration italic>{children}</Text.Decoration>,
};

/**
 * The plain text becomes the label, so a screen reader gets the heading as one phrase even when
 * its children are nested elements.
 */
const heading =
  (Style: typeof Text.HeadingRegular, margins = {}, weight?: 'medium'): Draw =>
  (children, text) =>
    children.length > 0 && (
      <Box {...margins}>
        <Style weight={weight} accessible accessibilityRole="header" accessibilityLabel={text}>
          {children}
        </Style>
      </Box>
    );

/**
 * Partial, because a lookup can miss: `h6`, for example, gives undefined.
 */
export const HEADINGS: Partial<Record<string, Draw>> = {
  h1: heading(Text.HeadingRegular, { mb: 2 }),
  h2: heading(Text.HeadingXSmall, { mt: 2 }),
  h3: heading(Text.ParagraphLarge, {}, 'medium'),
  h4: heading(Text.HeadingXXSmall),
  h5: heading(Text.ParagraphRegular),
};

export const rule: Draw = () => <Row bt={2} mv={2} borderColor="qz-color-border-default" />;

export const listItem =
  (marker: string): Draw =>
  (children) => (
    <Row gap={1}>
      <Box minWidth={20}>
        <Text.ParagraphLarge align="right" lineHeight={LINE_HEIGHT}>
          {marker}
        </Text.ParagraphLarge>
      </Box>
      <Box flex={1}>{children}</Box>
    </Row>
  );

export const link =
  (target: string, title: string | null): Draw =>
  (children) => (
    <Text.ParagraphLarge
      lineHeight={LINE_HEIGHT}
      decoration="underline"
      accessibilityRole="link"
      accessibilityLabel={title || undefined}
      onPress={() => logger.info('Going to', { target, title })}
    >
      {children}
    </Text.ParagraphLarge>
  );

/**
 * Settings after a `#` in the source control how the picture is shown, for example
 * `#height=300&full`.
 */
export function image(source: string, title: string | null, caption: string): Draw {
  const [uri, settings = ''] = source.split('#');
  // A missing height counts as 0 and small ones are raised, so both no setting and `height=50`
  // give 200, while `height=300` gives 300. The name must start the settings or follow an `&`, so
  // `maxheight=300` does not match.
  const height = Math.max(MIN_IMAGE_HEIGHT, Number(/(?:^|&)height=(\d+)/.exec(settings)?.[1] ?? 0));
  // The name alone decides: `full` and `full=1` match, `fullscreen` does not.
  const isFull = /(?:^|&)full(?:$|[=&])/.test(settings);
  return () => (
    <Box width="100%" gap={0.5}>
      <Image
        source={{ uri }}
        resizeMode={isFull ? 'cover' : 'contain'}
        style={{ width: '100%', height }}
        accessibilityRole="image"
        accessibilityLabel={title ?? undefined}
      />
      {caption ? <Text.CaptionSmall align="center">{caption}</Text.CaptionSmall> : null}
    </Box>
  );
}
